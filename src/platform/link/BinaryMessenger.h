#pragma once

#include <QByteArray>
#include <QString>

#include <functional>
#include <optional>

// Carries encoded messages by channel name, both ways. The window's is the HostLink; tests have one of their own.
class BinaryMessenger
{
public:
    virtual ~BinaryMessenger() = default;

    // Gets nothing when nobody listens on the channel. The bytes are valid only during the call.
    using Answer = std::function<void(std::optional<QByteArrayView> reply)>;
    // Answers exactly once, now or later. The message is valid only until the handler returns.
    using Handler = std::function<void(QByteArrayView message, Answer answer)>;

    // Without an answer function the reply is dropped.
    virtual void send(const QString &channel, QByteArrayView message, Answer answer) = 0;
    // One handler a channel: the last one set counts. Its owner can remove it, not one that has replaced it.
    virtual void setMessageHandler(const QString &channel, const void *owner, Handler handler) = 0;
    virtual void removeMessageHandler(const QString &channel, const void *owner) = 0;

    // Gets what people asked for and the host refused. The window tells them; `reason` is the host's, if it gave one.
    std::function<void(const QString &name, const QString &reason)> orderRefused = [](const QString &,
                                                                                      const QString &) {};
};
