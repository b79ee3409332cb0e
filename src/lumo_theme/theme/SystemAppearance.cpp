/*
 * Keeps one answer, dark or not, from two sources: the desktop's colour-scheme setting and, where
 * that names no choice, the platform theme. Both the setting's signal and the application's
 * palette and theme events end in update(), which announces only a real change.
 */
#include "SystemAppearance.h"

#include "DesktopSetting.h"

#include <QEvent>
#include <QGuiApplication>
#include <QPalette>

// Whether the desktop is dark: Qt has no public way to ask before 6.5.
#include <private/qguiapplication_p.h>
#include <qpa/qplatformtheme.h>

namespace {

bool hasDarkColours()
{
    const QPlatformTheme *theme = QGuiApplicationPrivate::platformTheme();
    if (!theme)
        return false;
    if (theme->appearance() != QPlatformTheme::Appearance::Unknown)
        return theme->appearance() == QPlatformTheme::Appearance::Dark;
    const QPalette *colours = theme->palette();
    // A window darker than its text counts as dark.
    return colours && colours->window().color().lightness() < colours->windowText().color().lightness();
}

} // namespace

// The setting is not known yet, so the first answer comes from the platform theme.
SystemAppearance::SystemAppearance(QObject *parent) : QObject(parent), m_dark(hasDarkColours())
{
    qGuiApp->installEventFilter(this);
    const auto *scheme =
        new DesktopSetting(QStringLiteral("org.freedesktop.appearance"), QStringLiteral("color-scheme"), this);
    connect(scheme, &DesktopSetting::told, this, [this](const QVariant &value) {
        const uint choice = value.toUInt();
        // Numbers above 2 count as no choice, and so does a value that isn't a number, which
        // toUInt() turns into 0.
        m_choice = choice <= uint(Choice::Light) ? Choice(choice) : Choice::None;
        update();
    });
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
    // An explicit choice outweighs the colours, so a palette event changes nothing then.
    const bool dark = m_choice == Choice::None ? hasDarkColours() : m_choice == Choice::Dark;
    if (dark == m_dark)
        return;
    m_dark = dark;
    emit changed();
}
