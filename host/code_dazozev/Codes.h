#pragma once

#include "CodeMeeting.h"

#include "host/windows/Feature.h"

#include <QTimer>

#include <chrono>

class MessageBox;
class Server;

// Connecting by code, in both directions.
class Codes : public Feature
{
    Q_OBJECT

public:
    Codes(FeatureWindow &window, Server &server, MessageBox &messages);

    void start() override;

    // The other person, played from the console: they type this computer's code, think better of it, or read out one of
    // their own.
    void ask(const QString &who);
    void withdraw();
    QString invite();

signals:
    // Somebody has let this window's user in. The session ends with the visit, and the other way round.
    void invited(QObject *visit);

private:
    bool isEnabled() const;
    void tellWhetherEnabled();
    void makeCode();
    void showCode();
    void endCode();
    void endIfForbidden();
    void withdraw(HostChannel &channel, QLatin1StringView method);
    void answer(bool accepted);
    void connectBy(const QString &code);

    Server &m_server;
    MessageBox &m_messages;
    HostChannel m_application;
    HostChannel m_codes;
    HostChannel m_availability;
    HostChannel m_requests;
    HostChannel m_fromWindow;
    HostChannel m_toWindow;

    CodeMeeting::Host m_door;
    QString m_code;
    QTimer m_lifetime;
    // While somebody waits at the door the time stands still.
    std::chrono::milliseconds m_timeLeft{};
    // The window wants another code when this one has ended.
    bool m_makesCodes = false;
    // The window answers each of these with a no that is meant for nobody who comes later.
    int m_withdrawals = 0;

    QPointer<CodeMeeting::Guest> m_played;
    CodeMeeting::Host m_playedDoor;
};
