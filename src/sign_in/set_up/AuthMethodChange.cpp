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
    if (m_running)
        return done(false, {});
    m_running = std::make_unique<QObject>();
    m_method = method;
    m_password = password;
    m_done = std::move(done);
    connect(
        &m_settings, &SettingsRepository::configReady, m_running.get(),
        [this](bool isReady) {
            if (isReady)
                askForEarlierMethod();
            else
                finish(false);
        },
        Qt::SingleShotConnection);
    m_settings.initConfig();
}

void AuthMethodChange::askForEarlierMethod()
{
    const auto waiting = std::make_shared<QMetaObject::Connection>();
    *waiting = connect(&m_settings, &SettingsRepository::paramsReceived, m_running.get(),
                       [this, waiting](const QStringList &names, const SettingsParameters &parameters) {
                           if (names != QStringList{parameter})
                               return;
                           disconnect(*waiting);
                           writeMethod(parameters.value(parameter));
                       });
    m_settings.requestParams({parameter});
}

void AuthMethodChange::writeMethod(const QString &earlierMethod)
{
    m_settings.setParamValue(parameter, m_method, false, m_running.get(), [this, earlierMethod](bool isAccepted) {
        if (isAccepted && m_method == u"LumoAuth")
            setPassword(earlierMethod);
        else
            finish(isAccepted);
    });
}

void AuthMethodChange::setPassword(const QString &earlierMethod)
{
    m_people.init();
    m_people.setPassword(firstUser, m_password, m_password, m_running.get(),
                         [this, earlierMethod](const std::optional<QString> &error) {
                             if (!error)
                                 return finish(true);
                             // Otherwise nobody could get in any more, or anybody.
                             m_settings.setParamValue(parameter, earlierMethod, false, m_running.get(),
                                                      [this, reason = *error](bool) { finish(false, reason); });
                         });
    m_password.fill(u'\0');
    m_password.clear();
}

void AuthMethodChange::finish(bool isChanged, const QString &reason)
{
    m_password.clear();
    // The answer may come from what is to go.
    m_running.release()->deleteLater();
    if (const Done done = std::exchange(m_done, {}))
        done(isChanged, reason);
}
