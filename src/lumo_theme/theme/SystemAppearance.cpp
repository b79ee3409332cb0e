#include "SystemAppearance.h"

#include <QEvent>
#include <QGuiApplication>
#include <QPalette>

#include <private/qguiapplication_p.h>
#include <qpa/qplatformtheme.h>

namespace {

bool darkNow()
{
    if (const QPlatformTheme *theme = QGuiApplicationPrivate::platformTheme()) {
        if (theme->appearance() != QPlatformTheme::Appearance::Unknown)
            return theme->appearance() == QPlatformTheme::Appearance::Dark;
        // Desktops that name no appearance still give their colours.
        if (const QPalette *colours = theme->palette())
            return colours->window().color().lightness() < colours->windowText().color().lightness();
    }
    return false;
}

} // namespace

SystemAppearance::SystemAppearance(QObject *parent) : QObject(parent), m_dark(darkNow())
{
    qGuiApp->installEventFilter(this);
}

bool SystemAppearance::eventFilter(QObject *watched, QEvent *event)
{
    if (watched == qGuiApp
        && (event->type() == QEvent::ApplicationPaletteChange || event->type() == QEvent::ThemeChange)) {
        const bool dark = darkNow();
        if (dark != m_dark) {
            m_dark = dark;
            emit changed();
        }
    }
    return QObject::eventFilter(watched, event);
}
