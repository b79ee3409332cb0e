#pragma once

#include "platform/link/BinaryMessenger.h"
#include "platform/link/MessageHandlers.h"
#include "platform/messages/NativeMessageCodec.h"

#include <QList>
#include <QVariant>

#include <functional>
#include <optional>

// Stands in for the host in a test: remembers every call, answers as told, and makes calls of its own.
class FakeHost : public BinaryMessenger
{
public:
    // Also registers the typed records, which a window does at its start.
    FakeHost();

    struct Call
    {
        QString channel;
        QString method;
        QVariant argument;

        friend bool operator==(const Call &, const Call &) = default;
    };
    QList<Call> calls;
    // Those on one channel, and forgets them.
    QList<Call> take(const QString &channel);
    QStringList methods(const QString &channel) const;

    // What the window gets back for a method. Without one, nobody listens there.
    using Answering = std::function<QVariant(const QVariant &argument)>;
    void answer(const QString &channel, const QString &method, Answering answering);
    void answer(const QString &channel, const QString &method, const QVariant &result = {});
    void refuse(const QString &channel, const QString &method, const QString &error);
    // Answers to this method wait until release().
    void hold(const QString &channel, const QString &method);
    void release();

    // The host calls the window.
    struct Reply
    {
        bool handled = false;
        bool answered = false;
        QVariant result;
        QString error;
    };
    Reply push(const QString &channel, const QString &method, const QVariant &argument = {});
    // The same with bytes as they are.
    virtual Reply pushBytes(const QString &channel, QByteArrayView message);
    // Those that came only after their push had returned.
    QList<Reply> lateReplies;

    void send(const QString &channel, QByteArrayView message, Answer answer) override;
    void setMessageHandler(const QString &channel, const void *owner, Handler handler) override;
    void removeMessageHandler(const QString &channel, const void *owner) override;

protected:
    // Nothing when nobody listened.
    static Reply readReply(std::optional<QByteArrayView> bytes);

private:
    struct Answers
    {
        Answering result;
        QString error;
        bool held = false;
    };
    QHash<std::pair<QString, QString>, Answers> m_answers;
    QList<std::function<void()>> m_held;
    MessageHandlers m_handlers;
};
