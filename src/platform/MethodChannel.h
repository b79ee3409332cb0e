#pragma once

#include "platform/BinaryMessenger.h"
#include "platform/MessageWriter.h"
#include "platform/MethodCall.h"
#include "platform/MethodReply.h"

#include <QPointer>
#include <QVariant>

#include <functional>

class MessageCodec;

// Calls methods of the host by name and takes its calls, on one named channel.
class MethodChannel
{
public:
    MethodChannel(BinaryMessenger &messenger, QString name);
    MethodChannel(BinaryMessenger &messenger, QString name, const MessageCodec &codec);
    ~MethodChannel();
    Q_DISABLE_COPY_MOVE(MethodChannel)

    const QString &name() const { return m_name; }

    using Waiting = std::function<void(const MethodReply &)>;
    // Nobody waits: the reply, a failure too, is dropped.
    void call(QLatin1StringView method, const QVariant &argument = {});
    // `answer` runs once, unless `context` has gone by then. A result of another type than it reads is told on the
    // console, and what follows the reading doesn't happen.
    void call(QLatin1StringView method, const QVariant &argument, QObject *context, Waiting answer);
    // For calls that come many times a second: `write` puts the argument straight into a kept buffer.
    template <typename Write> void callWith(QLatin1StringView method, Write write)
    {
        write(begin(method));
        m_messenger.send(m_name, m_written.bytes(), {});
    }

    // What a handler returns is the result. A MessageError that it throws becomes an error reply with the code "error".
    using Handler = std::function<QVariant(const MethodCall &)>;
    void setMethodCallHandler(Handler handler);

    // For answers that come later: `respond` may be kept, and is called exactly once.
    using Respond = std::function<void(const QVariant &result)>;
    using DeferringHandler = std::function<void(const MethodCall &, Respond respond)>;
    void setDeferringHandler(DeferringHandler handler);

private:
    MessageWriter &begin(QLatin1StringView method);

    BinaryMessenger &m_messenger;
    QString m_name;
    const MessageCodec &m_codec;
    MessageWriter m_written;
};

// Replies as they cross the link, for whoever answers without a channel.
QByteArray successReply(const MessageCodec &codec, const QVariant &result);
QByteArray errorReply(const QString &text);

// A list argument: values(1.0, "x").
template <typename... Items> QVariantList values(const Items &...items)
{
    return {QVariant::fromValue(items)...};
}
