#pragma once

#include <QObject>

#include <functional>
#include <memory>

class InboundUsersAndPermsModel;
class SettingsRepository;

// Changes how people prove who they are to this computer, together with its password where that is the way. Either both
// are changed or neither is.
class AuthMethodChange : public QObject
{
public:
    AuthMethodChange(SettingsRepository &settings, InboundUsersAndPermsModel &people);

    // `done` gets whether it was changed, and otherwise what the host says about it, if anything. Nothing happens while an
    // earlier change runs.
    using Done = std::function<void(bool isChanged, const QString &reason)>;
    void change(const QString &method, const QString &password, Done done);
    // Nobody waits any more. A change that was begun is still completed, or taken back.
    void abandon() { m_done = {}; }

private:
    void askForEarlierMethod();
    void writeMethod(const QString &earlierMethod);
    void setPassword(const QString &earlierMethod);
    void finish(bool isChanged, const QString &reason = {});

    SettingsRepository &m_settings;
    InboundUsersAndPermsModel &m_people;
    // While a change runs. What it waits for goes with it.
    std::unique_ptr<QObject> m_running;
    QString m_method;
    QString m_password;
    Done m_done;
};
