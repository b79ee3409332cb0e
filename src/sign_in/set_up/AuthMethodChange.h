#pragma once

#include <QObject>

#include <functional>
#include <memory>
#include <optional>

class InboundUsersAndPermsModel;
class SettingsRepository;

// Changes how people prove who they are to this computer, together with its password where that is the way. Either both
// are changed or neither is.
class AuthMethodChange : public QObject
{
public:
    AuthMethodChange(SettingsRepository &settings, InboundUsersAndPermsModel &people);

    // `done` gets whether it was changed, and otherwise what the host says about it, if anything. It takes the place of an
    // earlier change that still runs.
    using Done = std::function<void(bool isChanged, const QString &reason)>;
    void change(const QString &method, const QString &password, Done done);
    // Nobody waits any more. Nothing happens then, unless the host has been told already: that is completed, or taken back.
    void abandon();

private:
    void askForEarlierMethod();
    void writeMethod();
    void setPassword();
    void finish(bool isChanged, const QString &reason = {});

    SettingsRepository &m_settings;
    InboundUsersAndPermsModel &m_people;
    // While a change runs. What it waits for goes with it.
    std::unique_ptr<QObject> m_running;
    QString m_method;
    QString m_password;
    Done m_done;
    // From the moment that another one is written until it's known to hold.
    std::optional<QString> m_earlierMethod;
};
