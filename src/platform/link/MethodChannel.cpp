/*
 * Packs method calls into bytes for a messenger, and turns the bytes that come back or arrive into
 * replies and handler calls. Outgoing calls share one kept buffer: begin() writes the method's
 * name, the argument follows, and send() hands it over and empties it. In the other direction
 * handlers() registers a single function with the messenger, which finds the method by name and
 * runs its handler. A MessageError from reading is caught here in both directions.
 */
#include "MethodChannel.h"

#include "platform/messages/MessageCodec.h"
#include "platform/messages/MessageError.h"
#include "platform/messages/MessageWriter.h"

#include <algorithm>

namespace {

enum Envelope : quint8 { Success = 0, Error = 1 };

// The reader is a copy, so the caller's own still stands at the start of the value after the
// check.
void checkWhole(MessageReader value)
{
    value.skip();
    value.expectEnd();
}

MethodReply readEnvelope(QByteArrayView bytes, const MessageCodec &codec)
{
    MessageReader reader(bytes, &codec);
    const quint8 envelope = reader.readByte();
    if (envelope == Success) {
        // Now, so that whoever waits gets either a whole result or an error.
        checkWhole(reader);
        return MethodReply::success(reader);
    }
    if (envelope != Error)
        throw MessageError(QStringLiteral("Message corrupted: a reply is neither a result nor an error"));
    // Of the error's code, message and details only the message is of use here.
    reader.skip();
    return MethodReply::error(reader.nextIsNull() ? QString() : reader.readString());
}

// Whoever waits gets a reply in each case: no bytes become NotHandled, and a corrupt envelope
// becomes an Error with the reason as its text.
MethodReply readReply(std::optional<QByteArrayView> bytes, const MessageCodec &codec)
{
    try {
        return bytes ? readEnvelope(*bytes, codec) : MethodReply::notHandled();
    } catch (const MessageError &error) {
        return MethodReply::error(error.text());
    }
}

// A null context counts as gone, so order() without one never calls its empty answer.
MethodChannel::Waiting whileThere(QObject *context, MethodChannel::Waiting answer)
{
    return [context = QPointer(context), answer = std::move(answer)](const MethodReply &reply) {
        if (context)
            answer(reply);
    };
}

} // namespace

QByteArray successReply(const MessageCodec &codec, const QVariant &result)
{
    MessageWriter reply(&codec);
    reply.writeByte(Success);
    reply.writeValue(result);
    return reply.bytes();
}

QByteArray errorReply(const QString &text)
{
    MessageWriter reply;
    reply.writeByte(Error);
    reply.writeString(QLatin1StringView("error"));
    reply.writeString(text);
    reply.writeNull();
    return reply.bytes();
}

void MethodChannel::Respond::operator()(const QVariant &result) const
{
    // A result that can't be encoded throws before m_answer is used, so while the handler still
    // runs, the catch in handlers() can answer with an error.
    QByteArray reply = successReply(*m_codec, result);
    m_answer(reply);
    wipe(reply);
}

void MethodChannel::Respond::refuse(const QString &reason) const
{
    m_answer(errorReply(reason));
}

MethodChannel::MethodChannel(BinaryMessenger &messenger, QString name)
    : MethodChannel(messenger, std::move(name), MessageCodec::standard())
{
}

MethodChannel::MethodChannel(BinaryMessenger &messenger, QString name, const MessageCodec &codec)
    : m_messenger(messenger), m_name(std::move(name)), m_codec(codec), m_written(&codec)
{
}

MethodChannel::~MethodChannel()
{
    m_messenger.removeMessageHandler(m_name, this);
}

// The argument must be written and sent before the next begin(), which empties the buffer. So the
// function given to callWith() mustn't call on this same channel.
MessageWriter &MethodChannel::begin(QLatin1StringView method)
{
    m_written.clear();
    m_written.writeString(method);
    return m_written;
}

void MethodChannel::send(BinaryMessenger::Answer answer)
{
    m_messenger.send(m_name, m_written.bytes(), std::move(answer));
    m_written.clear();
}

void MethodChannel::call(QLatin1StringView method, const QVariant &argument)
{
    begin(method).writeValue(argument);
    send({});
}

void MethodChannel::call(QLatin1StringView method, const QVariant &argument, QObject *context, Waiting answer)
{
    ask(method, argument, whileThere(context, std::move(answer)));
}

void MethodChannel::order(QLatin1StringView method, const QVariant &argument, const QString &name, QObject *context,
                          Waiting answer)
{
    // Only the answer depends on the context; a refusal is told even when that has gone.
    // NotHandled counts as one too, with an empty reason.
    const auto tell = [&messenger = m_messenger, name,
                       answer = whileThere(context, std::move(answer))](const MethodReply &reply) {
        if (!reply.isSuccess())
            messenger.orderRefused(name, reply.reason());
        answer(reply);
    };
    ask(method, argument, tell);
}

void MethodChannel::ask(QLatin1StringView method, const QVariant &argument, Waiting answer)
{
    begin(method).writeValue(argument);
    // Nothing here refers to the channel, since the reply may come after its end. The try spans
    // the waiting function too, whose own reading of the result can throw.
    send([&codec = m_codec, name = m_name, answer = std::move(answer)](std::optional<QByteArrayView> bytes) {
        try {
            answer(readReply(bytes, codec));
        } catch (const MessageError &error) {
            qWarning("The host's answer on %s can't be used: %s", qPrintable(name), error.what());
        }
    });
}

void MethodChannel::onOther(Handler handler)
{
    onOther([handler = std::move(handler)](const MethodCall &call, const Respond &respond) { respond(handler(call)); });
}

void MethodChannel::add(const char *method, DeferringHandler handler)
{
    // The lookup takes the first match, so a second function for the same name never runs.
    handlers().methods.push_back({QLatin1StringView(method), std::move(handler)});
}

MethodChannel::Handlers &MethodChannel::handlers()
{
    if (m_handlers)
        return *m_handlers;
    m_handlers = std::make_shared<Handlers>();
    // Set at the first on() or onOther(), so a channel that only calls never listens. Later
    // methods go into the shared Handlers and are found without registering again.
    m_messenger.setMessageHandler(
        m_name, this,
        [&codec = m_codec, handlers = m_handlers, name = m_name](QByteArrayView message,
                                                                 const BinaryMessenger::Answer &answer) {
            QString method;
            try {
                MessageReader reader(message, &codec);
                method = reader.readString();
                const auto known = std::find_if(handlers->methods.cbegin(), handlers->methods.cend(),
                                                [&](const Method &one) { return one.name == method; });
                // Before any handler runs, so a call with a damaged end is refused and has changed
                // nothing.
                checkWhole(reader);
                // A copy, since it may add further ones.
                const DeferringHandler handler = known == handlers->methods.cend() ? handlers->other : known->handler;
                handler(MethodCall(method, reader), Respond(codec, answer));
            } catch (const MessageError &error) {
                qWarning("The call \"%s\" on %s is refused: %s", qPrintable(method), qPrintable(name), error.what());
                answer(errorReply(error.text()));
            }
        });
    return *m_handlers;
}
