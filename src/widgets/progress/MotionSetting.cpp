#include "MotionSetting.h"

#include <QCoreApplication>
#include <QDBusConnection>
#include <QDBusMessage>
#include <QDBusPendingCallWatcher>
#include <QDBusPendingReply>

using namespace Qt::StringLiterals;

namespace {

const QString service = u"org.freedesktop.portal.Desktop"_s;
const QString path = u"/org/freedesktop/portal/desktop"_s;
const QString settings = u"org.freedesktop.portal.Settings"_s;
const QString group = u"org.gnome.desktop.interface"_s;
const QString animations = u"enable-animations"_s;

} // namespace

MotionSetting::MotionSetting(QDBusConnection bus, QObject *parent) : QObject(parent)
{
    if (!bus.isConnected())
        return;
    bus.connect(service, path, settings, u"SettingChanged"_s, this, SLOT(take(QString, QString, QDBusVariant)));
    QDBusMessage question = QDBusMessage::createMethodCall(service, path, settings, u"Read"_s);
    question << group << animations;
    auto *answer = new QDBusPendingCallWatcher(bus.asyncCall(question), this);
    connect(answer, &QDBusPendingCallWatcher::finished, this, [this, answer] {
        answer->deleteLater();
        // A desktop without the setting answers with an error, and lets things move.
        const QDBusPendingReply<QDBusVariant> reply = *answer;
        if (reply.isValid())
            take(group, animations, reply.value());
    });
}

MotionSetting &MotionSetting::instance()
{
    static auto *setting = new MotionSetting(QDBusConnection::sessionBus(), qApp);
    return *setting;
}

void MotionSetting::take(const QString &ofGroup, const QString &name, const QDBusVariant &value)
{
    if (ofGroup != group || name != animations)
        return;
    // An answer comes wrapped once more than a change.
    QVariant plain = value.variant();
    if (plain.canConvert<QDBusVariant>())
        plain = plain.value<QDBusVariant>().variant();
    if (plain.toBool() == m_allowed)
        return;
    m_allowed = plain.toBool();
    emit changed();
}
