#pragma once

#include "BinaryMessenger.h"
#include "MessageHandlers.h"

#include <QObject>
#include <QSocketNotifier>
#include <QTimer>

#include <deque>

// One end of the private byte stream between the host and a window. Both sides use it: the window for what it gets and
// sends, the bundled host for each window that it has open.
class HostLink : public QObject, public BinaryMessenger
{
    Q_OBJECT

public:
    // Takes over the socket.
    explicit HostLink(int socket, QObject *parent = nullptr);
    ~HostLink() override;

    void send(const QString &channel, QByteArrayView message, Answer answer) override;
    void setMessageHandler(const QString &channel, const void *owner, Handler handler) override;
    void removeMessageHandler(const QString &channel, const void *owner) override;

    struct Picture
    {
        qint64 texture = 0;
        quint32 width = 0;
        quint32 height = 0;
        quint32 bytesPerRow = 0;
        quint64 offset = 0;
        QString path;
        // The rows that differ from the texture's last picture. With none, all may; on the link both are left out then.
        quint32 firstChangedRow = 0;
        quint32 changedRows = 0;
    };
    void sendPicture(const Picture &picture);
    void sendPictureGone(qint64 texture);
    void sendPictureReleased(qint64 texture, quint64 offset);
    void sendKey(bool pressed, quint32 key, quint32 modifiers, const QString &text);

    // Frames that arrive before this are kept. Nothing else is read from the socket until then.
    void start();
    // Closes this end, which the other side is told. Calls that wait for an answer are forgotten.
    void stop();

signals:
    void pictureArrived(const HostLink::Picture &picture);
    void pictureGone(qint64 texture);
    void pictureReleased(qint64 texture, quint64 offset);
    void keyArrived(bool pressed, quint32 key, quint32 modifiers, const QString &text);
    // The other side has gone. Nothing is read or sent any more.
    void closed();
    // A frame broke the rules; the link is of no use any more.
    void broken(const QString &reason);

protected:
    // A call from the other side. It gets exactly one answer.
    virtual void receive(const QString &channel, QByteArrayView message, const Answer &answer);

private:
    void readAvailable();
    void readFrames();
    void readFrame(quint8 kind, QByteArrayView body);
    void readCall(QByteArrayView body);
    void readReply(QByteArrayView body);

    void beginFrame(quint8 kind);
    void endFrame();
    void writeWaiting();

    int m_socket;
    QSocketNotifier m_readable;
    QSocketNotifier m_writable;
    MessageHandlers m_handlers;

    // What has been read but not handled lies between m_handled and m_filled.
    QByteArray m_in;
    qsizetype m_handled = 0;
    qsizetype m_filled = 0;
    QTimer m_giveBack;

    QByteArray m_frame;
    QByteArray m_waiting;
    qsizetype m_sent = 0;

    quint32 m_nextCall = 0;
    QHash<quint32, Answer> m_answers;
};
