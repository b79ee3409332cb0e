#include "support/FakeHost.h"

#include "platform/link/MethodChannel.h"
#include "platform/messages/MessageReader.h"
#include "platform/messages/MessageWriter.h"
#include "platform/messages/NativeTypes.h"

FakeHost::FakeHost()
{
    static const bool once = (NativeMessageCodec::initialise(nativeTypeReaders(), nativeTypeWriters()), true);
    Q_UNUSED(once);
}

QList<FakeHost::Call> FakeHost::take(const QString &channel)
{
    QList<Call> taken;
    calls.removeIf([&](const Call &call) {
        if (call.channel != channel)
            return false;
        taken.append(call);
        return true;
    });
    return taken;
}

QStringList FakeHost::methods(const QString &channel) const
{
    QStringList names;
    for (const Call &call : calls) {
        if (call.channel == channel)
            names.append(call.method);
    }
    return names;
}

void FakeHost::answer(const QString &channel, const QString &method, Answering answering)
{
    m_answers.insert({channel, method}, {std::move(answering), {}, false});
}

void FakeHost::answer(const QString &channel, const QString &method, const QVariant &result)
{
    answer(channel, method, [result](const QVariant &) { return result; });
}

void FakeHost::refuse(const QString &channel, const QString &method, const QString &error)
{
    m_answers.insert({channel, method}, {{}, error, false});
}

void FakeHost::hold(const QString &channel, const QString &method)
{
    m_answers[{channel, method}].held = true;
}

void FakeHost::release()
{
    for (Answers &answers : m_answers)
        answers.held = false;
    for (const auto &answer : std::exchange(m_held, {}))
        answer();
}

void FakeHost::send(const QString &channel, QByteArrayView message, Answer answer)
{
    const NativeMessageCodec &codec = NativeMessageCodec::nativeCodec();
    MessageReader reader(message, &codec);
    const QString method = reader.readString();
    const QVariant argument = reader.readValue();
    reader.expectEnd();
    calls.append({channel, method, argument});

    const auto respond = [this, &codec, key = std::pair(channel, method), argument, answer] {
        const Answers answers = m_answers.value(key);
        QByteArray reply;
        if (answers.result)
            reply = successReply(codec, answers.result(argument));
        else if (!answers.error.isEmpty())
            reply = errorReply(answers.error);
        if (answer)
            answer(reply.isEmpty() ? std::nullopt : std::optional<QByteArrayView>(reply));
    };
    if (m_answers.value({channel, method}).held)
        m_held.append(respond);
    else
        respond();
}

FakeHost::Reply FakeHost::push(const QString &channel, const QString &method, const QVariant &argument)
{
    MessageWriter call(&NativeMessageCodec::nativeCodec());
    call.writeString(method);
    call.writeValue(argument);
    return pushBytes(channel, call.bytes());
}

FakeHost::Reply FakeHost::pushBytes(const QString &channel, QByteArrayView message)
{
    const auto reply = std::make_shared<Reply>();
    const auto isLate = std::make_shared<bool>(false);
    const bool handled = m_handlers.handle(channel, message, [=, this](std::optional<QByteArrayView> bytes) {
        Q_ASSERT(!reply->answered && bytes);
        *reply = readReply(bytes);
        if (*isLate)
            lateReplies.append(*reply);
    });
    *isLate = true;
    reply->handled = handled;
    return *reply;
}

FakeHost::Reply FakeHost::readReply(std::optional<QByteArrayView> bytes)
{
    Reply reply;
    reply.answered = true;
    reply.handled = bytes.has_value();
    if (!bytes)
        return reply;
    MessageReader reader(*bytes, &NativeMessageCodec::nativeCodec());
    if (reader.readByte() == 0) {
        reply.result = reader.readValue();
    } else {
        reader.readString();
        reply.error = reader.readString();
    }
    return reply;
}

void FakeHost::setMessageHandler(const QString &channel, const void *owner, Handler handler)
{
    m_handlers.set(channel, owner, std::move(handler));
}

void FakeHost::removeMessageHandler(const QString &channel, const void *owner)
{
    m_handlers.remove(channel, owner);
}
