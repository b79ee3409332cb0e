/*
 * Changes the authentication method in asynchronous steps: open the settings, ask for the earlier
 * method, write the new one and, for LumoAuth, set the password. Each step waits with m_running as
 * its context, so resetting that object ends the chain. m_earlierMethod is set just before the
 * first write and tells from then on that the host may hold a new method. Both outcomes end in
 * finish().
 */
#include "AuthMethodChange.h"

#include "settings/parameters/SettingsRepository.h"
#include "settings/users/InboundUsersAndPermsModel.h"

namespace {

const QString parameter = QStringLiteral("Authentication");
// As the host counts those who have a password of this computer.
constexpr int firstUser = 0;

} // namespace

AuthMethodChange::AuthMethodChange(SettingsRepository &settings, InboundUsersAndPermsModel &people)
    : m_settings(settings), m_people(people)
{
}

void AuthMethodChange::change(const QString &method, const QString &password, Done done)
{
    // Replaces the context of a change that still runs, but leaves m_earlierMethod alone: it is
    // still the method to go back to.
    m_running = std::make_unique<QObject>();
    m_method = method;
    m_password = password;
    m_done = std::move(done);
    m_settings.open(m_running.get(), [this](bool isReady, const QString &reason) {
        if (isReady)
            askForEarlierMethod();
        else
            finish(false, reason);
    });
}

void AuthMethodChange::abandon()
{
    m_done = {};
    // After a write the chain runs on without `done`, so that the method doesn't change without
    // its password.
    if (m_earlierMethod)
        return;
    m_password.clear();
    m_running.reset();
}

void AuthMethodChange::askForEarlierMethod()
{
    // An earlier change that hasn't ended may have written another one since.
    if (m_earlierMethod)
        return writeMethod();
    connect(&m_settings, &SettingsRepository::paramsReceived, m_running.get(),
            [this](const QStringList &names, const SettingsParameters &parameters) {
                // Takes the first answer for this parameter alone. A later one may already carry
                // the method written here, which would be no way back.
                if (m_earlierMethod || names != QStringList{parameter})
                    return;
                m_earlierMethod = parameters.value(parameter);
                writeMethod();
            });
    connect(&m_settings, &SettingsRepository::paramsRefused, m_running.get(),
            [this](const QStringList &names, const QString &reason) {
                if (!m_earlierMethod && names == QStringList{parameter})
                    finish(false, reason);
            });
    m_settings.requestParams({parameter});
}

void AuthMethodChange::writeMethod()
{
    // Any method but LumoAuth is complete with this write.
    m_settings.setParamValue(parameter, m_method, false, m_running.get(), [this](const WriteOutcome &outcome) {
        if (outcome.accepted && m_method == u"LumoAuth")
            setPassword();
        else
            finish(outcome.accepted, outcome.reason);
    });
}

void AuthMethodChange::setPassword()
{
    m_people.init();
    // Suppose SystemAuth was set before: LumoAuth is written, the password is refused, SystemAuth
    // is written back, and `done` gets false with the password's error, however that last write
    // ends.
    m_people.setPassword(firstUser, m_password, m_password, m_running.get(),
                         [this](const std::optional<QString> &error) {
                             if (!error)
                                 return finish(true);
                             // Otherwise nobody could get in any more, or anybody.
                             m_settings.setParamValue(parameter, *m_earlierMethod, false, m_running.get(),
                                                      [this, reason = *error](bool) { finish(false, reason); });
                         });
    m_password.fill(u'\0');
    m_password.clear();
}

void AuthMethodChange::finish(bool isChanged, const QString &reason)
{
    // All state is emptied and `done` taken out before it is called, so it may call abandon() or
    // begin another change.
    m_earlierMethod.reset();
    m_password.clear();
    m_running.reset();
    if (const Done done = std::exchange(m_done, {}))
        done(isChanged, reason);
}
