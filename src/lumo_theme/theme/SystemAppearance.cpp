#include "SystemAppearance.h"

#include <QDBusConnection>
#include <QDBusMessage>
#include <QDBusPendingCallWatcher>
#include <QDBusPendingReply>
#include <QEvent>
#include <QFile>
#include <QGuiApplication>
#include <QPalette>

#include <private/qguiapplication_p.h>
#include <qpa/qplatformtheme.h>

namespace {

const QString service = QStringLiteral("org.freedesktop.portal.Desktop");
const QString path = QStringLiteral("/org/freedesktop/portal/desktop");
const QString interface = QStringLiteral("org.freedesktop.portal.Settings");
const QString appearance = QStringLiteral("org.freedesktop.appearance");
const QString colorScheme = QStringLiteral("color-scheme");

bool hasDarkColours()
{
    const QPlatformTheme *theme = QGuiApplicationPrivate::platformTheme();
    if (!theme)
        return false;
    if (theme->appearance() != QPlatformTheme::Appearance::Unknown)
        return theme->appearance() == QPlatformTheme::Appearance::Dark;
    const QPalette *colours = theme->palette();
    return colours && colours->window().color().lightness() < colours->windowText().color().lightness();
}

// Without this, asking for the bus would start one.
bool hasSessionBus()
{
    return qEnvironmentVariableIsSet("DBUS_SESSION_BUS_ADDRESS")
        || QFile::exists(qEnvironmentVariable("XDG_RUNTIME_DIR") + QStringLiteral("/bus"));
}

} // namespace

SystemAppearance::SystemAppearance(QObject *parent) : QObject(parent), m_dark(hasDarkColours())
{
    qGuiApp->installEventFilter(this);
    if (hasSessionBus())
        askDesktop();
}

void SystemAppearance::askDesktop()
{
    QDBusConnection bus = QDBusConnection::sessionBus();
    bus.connect(service, path, interface, QStringLiteral("SettingChanged"), this,
                SLOT(takeSetting(QString, QString, QDBusVariant)));
    QDBusMessage question = QDBusMessage::createMethodCall(service, path, interface, QStringLiteral("Read"));
    question << appearance << colorScheme;
    auto *answer = new QDBusPendingCallWatcher(bus.asyncCall(question), this);
    connect(answer, &QDBusPendingCallWatcher::finished, this, [this, answer] {
        answer->deleteLater();
        const QDBusPendingReply<QDBusVariant> reply = *answer;
        if (reply.isValid())
            takeSetting(appearance, colorScheme, reply.value());
    });
}

void SystemAppearance::takeSetting(const QString &group, const QString &key, const QDBusVariant &value)
{
    if (group != appearance || key != colorScheme)
        return;
    // An answer to a question wraps the value once more than an announcement does.
    QVariant plain = value.variant();
    if (plain.canConvert<QDBusVariant>())
        plain = plain.value<QDBusVariant>().variant();
    const uint choice = plain.toUInt();
    m_choice = choice <= uint(Choice::Light) ? Choice(choice) : Choice::None;
    update();
}

bool SystemAppearance::eventFilter(QObject *watched, QEvent *event)
{
    if (watched == qGuiApp
        && (event->type() == QEvent::ApplicationPaletteChange || event->type() == QEvent::ThemeChange))
        update();
    return QObject::eventFilter(watched, event);
}

void SystemAppearance::update()
{
    const bool dark = m_choice == Choice::None ? hasDarkColours() : m_choice == Choice::Dark;
    if (dark == m_dark)
        return;
    m_dark = dark;
    emit changed();
}
