#pragma once

#include "BinaryMessenger.h"
#include "MethodCall.h"
#include "MethodReply.h"

#include "platform/messages/MessageWriter.h"
#include "platform/messages/ReadAs.h"

#include <QPointer>
#include <QVariant>

#include <functional>
#include <tuple>
#include <vector>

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
    // For what nobody has asked for: the reply, a failure too, is dropped.
    void call(QLatin1StringView method, const QVariant &argument = {});
    // `answer` runs once, unless `context` has gone by then. A result of another type than it reads is told on the
    // console, and what follows the reading doesn't happen.
    void call(QLatin1StringView method, const QVariant &argument, QObject *context, Waiting answer);
    // What a person asks for. When the host refuses, the window says so, whatever is open by then: `name` is what people
    // call that which stays as it was. `answer` is for whoever has to know the outcome too.
    void order(QLatin1StringView method, const QVariant &argument, const QString &name, QObject *context = nullptr,
               Waiting answer = {});
    // For calls that come many times a second: `write` puts the argument straight into a kept buffer.
    template <typename Write> void callWith(QLatin1StringView method, Write write)
    {
        write(begin(method));
        send({});
    }

    // For answers that come later: it may be kept, and answers exactly once.
    class Respond
    {
    public:
        Respond(const MessageCodec &codec, BinaryMessenger::Answer answer)
            : m_codec(&codec), m_answer(std::move(answer))
        {
        }
        void operator()(const QVariant &result) const;
        void refuse(const QString &reason) const;

    private:
        const MessageCodec *m_codec;
        BinaryMessenger::Answer m_answer;
    };

    // Carries out one method that the host calls. `function` gets the argument as exactly the types that it takes, each
    // as readAs() reads it: one parameter is the whole argument, several are the items of a list of that length, none
    // leaves it unread. Another argument is answered with an error, and `function` isn't called. What it returns is the
    // result; with a last parameter of the type Respond it answers when it likes.
    //
    //     m_channel.on("paramChanged", [this](bool enabled) { setEnabled(enabled); });
    //
    // The name is a literal: it isn't copied.
    template <typename Function> void on(const char *method, Function function)
    {
        add(method, taking(std::function(std::move(function))));
    }
    // Whatever has no function of its own. Without this, such a call is answered with null and changes nothing.
    using Handler = std::function<QVariant(const MethodCall &)>;
    using DeferringHandler = std::function<void(const MethodCall &, const Respond &respond)>;
    void onOther(Handler handler);
    void onOther(DeferringHandler handler) { handlers().other = std::move(handler); }

private:
    // There are dozens of channels with a few methods each, for which hash tables would be mostly empty room.
    struct Method
    {
        QLatin1StringView name;
        DeferringHandler handler;
    };
    struct Handlers
    {
        std::vector<Method> methods;
        DeferringHandler other = [](const MethodCall &, const Respond &respond) { respond({}); };
    };

    template <typename Result, typename... Parameters>
    static DeferringHandler taking(std::function<Result(Parameters...)> function)
    {
        using All = std::tuple<std::remove_cvref_t<Parameters>...>;
        constexpr std::size_t count = sizeof...(Parameters);
        constexpr bool defers = [] {
            if constexpr (count == 0)
                return false;
            else
                return std::same_as<std::tuple_element_t<count - 1, All>, Respond>;
        }();
        return [function = std::move(function)](const MethodCall &call, const Respond &respond) {
            [&]<std::size_t... Index>(std::index_sequence<Index...>)
            {
                MessageReader reader = call.reader();
                constexpr bool isList = sizeof...(Index) > 1;
                if (isList && reader.beginList() != sizeof...(Index))
                    throw MessageError(QStringLiteral("Expected a list of %1 values").arg(sizeof...(Index)));
                // Braces keep the order of reading; a call's arguments have none.
                std::tuple<std::tuple_element_t<Index, All>...> values{
                    readAs<std::tuple_element_t<Index, All>>(reader)...};
                if constexpr (defers)
                    function(std::move(std::get<Index>(values))..., respond);
                else if constexpr (std::is_void_v<Result>)
                    function(std::move(std::get<Index>(values))...), respond({});
                else
                    respond(QVariant::fromValue(function(std::move(std::get<Index>(values))...)));
            }
            (std::make_index_sequence<count - defers>());
        };
    }
    void add(const char *method, DeferringHandler handler);
    void ask(QLatin1StringView method, const QVariant &argument, Waiting answer);
    Handlers &handlers();

    MessageWriter &begin(QLatin1StringView method);
    void send(BinaryMessenger::Answer answer);

    BinaryMessenger &m_messenger;
    QString m_name;
    const MessageCodec &m_codec;
    MessageWriter m_written;
    // Kept by a running call too: a handler may end its channel.
    std::shared_ptr<Handlers> m_handlers;
};

// Replies as they cross the link, for whoever answers without a channel.
QByteArray successReply(const MessageCodec &codec, const QVariant &result);
QByteArray errorReply(const QString &text);

// A list argument: values(1.0, "x").
template <typename... Items> QVariantList values(const Items &...items)
{
    return {QVariant::fromValue(items)...};
}
