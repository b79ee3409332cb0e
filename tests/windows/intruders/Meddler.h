#pragma once

#include <QHash>
#include <QList>
#include <QObject>
#include <QRandomGenerator>
#include <QVariant>

#include <thread>

// Stands between the host and the window, and repeats the host's own calls to the window with something changed in them.
// The host never learns of it. Says on the console when it's done.
class Meddler : public QObject
{
    Q_OBJECT

public:
    // Puts itself in the place of the link, which the window hasn't used yet.
    Meddler(int link, quint32 seed, int calls);
    ~Meddler() override;

private:
    void run();
    void fromHost(const QByteArray &frame);
    void fromWindow(const QByteArray &frame);
    void meddle();
    QByteArray changedMessage(const QByteArray &message);
    QVariant changed(const QVariant &value);
    QVariant somethingElse();

    template <typename Value> Value oneOf(std::initializer_list<Value> values)
    {
        return values.begin()[m_random.bounded(int(values.size()))];
    }

    QRandomGenerator m_random;
    int m_left;
    int m_host = -1;
    int m_window = -1;
    std::thread m_thread;

    // What the host has called so far, by channel.
    struct Call
    {
        QByteArray channel;
        QByteArray message;
    };
    QList<Call> m_calls;
    quint32 m_nextCall;
    int m_unanswered = 0;
};
