/*
 * Asks the desktop portal for one setting over the session bus and listens for its changes. The
 * constructor subscribes first and then sends the question without waiting. The answer and the
 * announcements both end in take(), which drops other settings, unwraps the value and emits
 * told().
 */
#include "DesktopSetting.h"

#include <QDBusConnection>
#include <QDBusMessage>
#include <QDBusPendingCallWatcher>
#include <QDBusPendingReply>
#include <QFile>

namespace {

const QString service = QStringLiteral("org.freedesktop.portal.Desktop");
const QString path = QStringLiteral("/org/freedesktop/portal/desktop");
const QString interface = QStringLiteral("org.freedesktop.portal.Settings");

// Without this, asking for the bus would start one.
bool hasSessionBus()
{
    // The variable counts even when it is empty. Otherwise the socket in the runtime directory
    // tells that a bus is there.
    return qEnvironmentVariableIsSet("DBUS_SESSION_BUS_ADDRESS")
        || QFile::exists(qEnvironmentVariable("XDG_RUNTIME_DIR") + QStringLiteral("/bus"));
}

} // namespace

DesktopSetting::DesktopSetting(const QString &group, const QString &name, QObject *parent)
    : QObject(parent), m_group(group), m_name(name)
{
    // The object then stays silent for its whole life.
    if (!hasSessionBus())
        return;
    QDBusConnection bus = QDBusConnection::sessionBus();
    // Subscribed before asking, so a change between the two isn't missed.
    bus.connect(service, path, interface, QStringLiteral("SettingChanged"), this,
                SLOT(take(QString, QString, QDBusVariant)));
    QDBusMessage question = QDBusMessage::createMethodCall(service, path, interface, QStringLiteral("Read"));
    question << group << name;
    // A child of this object, so it goes too if the setting is deleted before the answer.
    auto *answer = new QDBusPendingCallWatcher(bus.asyncCall(question), this);
    connect(answer, &QDBusPendingCallWatcher::finished, this, [this, answer] {
        answer->deleteLater();
        const QDBusPendingReply<QDBusVariant> reply = *answer;
        // An error, such as a missing portal or an unknown setting, ends here without told().
        if (reply.isValid())
            take(m_group, m_name, reply.value());
    });
}

void DesktopSetting::take(const QString &group, const QString &name, const QDBusVariant &value)
{
    // The signal announces every setting of the desktop, not just this one.
    if (group != m_group || name != m_name)
        return;
    // An answer to a question wraps the value once more than an announcement does.
    QVariant plain = value.variant();
    // An answer holding a variant in a variant and an announcement holding one both end as the
    // bare value.
    if (plain.canConvert<QDBusVariant>())
        plain = plain.value<QDBusVariant>().variant();
    // Not compared with the last value, so the same one can be told twice.
    emit told(plain);
}
