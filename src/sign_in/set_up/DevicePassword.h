#pragma once

#include <QObject>
#include <QPointer>

#include <functional>

class ServerUiChannel;

// Sets the password by which people get into this computer.
class DevicePassword : public QObject
{
public:
    explicit DevicePassword(ServerUiChannel &server);

    // `answered` gets whether the host took it, and what it says otherwise. A later attempt takes the place of one that is
    // still unanswered.
    using Answered = std::function<void(bool isSet, const QString &reason)>;
    void set(const QString &password, QObject *context, Answered answered);

private:
    void answer(bool isSet, const QString &reason = {});

    ServerUiChannel &m_server;
    QPointer<QObject> m_context;
    Answered m_answered;
};
