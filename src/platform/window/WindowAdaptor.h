#pragma once

#include "platform/link/BinaryMessenger.h"
#include "platform/link/MessageHandlers.h"

#include <QObject>
#include <QPointF>
#include <QRect>
#include <QTimer>

class MessageReader;
class QQuickWindow;

// Stands between the program and the host on the window's own channel and carries the commands there out on the real
// window, once the host has let them pass. What happens to the window reaches the channel's handler as if the host had
// called. All other channels go straight through.
class WindowAdaptor : public QObject, public BinaryMessenger
{
    Q_OBJECT

public:
    static const QString channel;

    WindowAdaptor(BinaryMessenger &host, QQuickWindow &window);

    void send(const QString &channel, QByteArrayView message, Answer answer) override;
    void setMessageHandler(const QString &channel, const void *owner, Handler handler) override;
    void removeMessageHandler(const QString &channel, const void *owner) override;

protected:
    // Closing is left to the host, which learns of it through the listeners. So QCoreApplication::quit() doesn't end
    // the program as long as the window stands; exit() does.
    bool eventFilter(QObject *window, QEvent *event) override;

private:
    // What has been told of the window.
    struct Snapshot
    {
        QRect geometry;
        bool fullScreen = false;
        bool minimised = false;
    };

    QVariant carryOut(QByteArrayView command);
    QVariant geometry(double ratio) const;
    void setMinimumSize(QSize size);
    QSize largestSize() const;
    void setSize(QSize size);
    void setPosition(QPoint position);
    void setAlignment(QPointF alignment);
    QSize readSize(MessageReader &arguments) const;

    bool isFree() const;
    Snapshot snapshot() const;
    void settled();
    void tell(const char *event);

    BinaryMessenger &m_host;
    QQuickWindow &m_window;
    MessageHandlers m_handlers;

    QTimer m_settling;
    Snapshot m_told;
    bool m_active = false;

    // What the window is becoming; until it has been told, it still gives its old size.
    QSize m_size;
    // How the window was last aligned, until it is shown or put elsewhere.
    std::optional<QPointF> m_alignment;
    // Geometry that was asked for while the window filled the screen or was minimised.
    std::function<void()> m_laterSize;
    std::function<void()> m_laterPlace;
};
