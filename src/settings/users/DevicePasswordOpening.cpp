/*
 * Answers a request for the password page in steps: open the settings, ask for the people, then
 * show the page or tell why not. Each step hangs on m_attempt, so that finishing, or asking again,
 * drops the callbacks and the timer of the attempt before.
 */
#include "DevicePasswordOpening.h"

#include "InboundUsersAndPermsModel.h"

#include "my_device/identity/MyDeviceAccess.h"
#include "settings/parameters/SettingsRepository.h"

#include <QTimer>

using namespace std::chrono_literals;

DevicePasswordOpening::DevicePasswordOpening(MyDeviceAccess &access, SettingsRepository &settings,
                                             InboundUsersAndPermsModel &people)
    : m_access(access), m_settings(settings), m_people(people)
{
    connect(&access, &MyDeviceAccess::passwordAsked, this, &DevicePasswordOpening::open);
}

void DevicePasswordOpening::open()
{
    m_attempt = std::make_unique<QObject>();
    m_settings.open(m_attempt.get(), [this](bool isReady, const QString &reason) {
        if (isReady)
            askForPeople();
        else
            finish(false, reason);
    });
}

void DevicePasswordOpening::askForPeople()
{
    // Connected before init(), whose own signal comes with emptied lists and therefore doesn't
    // finish anything. Users without an active password don't count either.
    connect(&m_people, &InboundUsersAndPermsModel::changed, m_attempt.get(), [this] {
        if (!m_people.principals(Principal::DevicePassword).isEmpty())
            finish(true);
    });
    // Without an answer in ten seconds the attempt fails with no reason given.
    QTimer::singleShot(10s, m_attempt.get(), [this] { finish(false); });
    m_people.init();
}

void DevicePasswordOpening::finish(bool isReady, const QString &reason)
{
    // The host tells several lists at once, and the first may have been enough.
    m_attempt.reset();
    m_access.showPassword(isReady);
    if (!isReady)
        m_settings.tellRefused(AppLocalizations::current().manage_reset_device_password(), {false, reason});
}
