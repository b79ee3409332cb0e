/*
 * Holds what the desktop's enable-animations setting last told, as a bool; m_allowed starts as
 * true, so motion counts as allowed until the first answer comes.
 */
#include "MotionSetting.h"

#include "lumo_theme/theme/DesktopSetting.h"

#include <QCoreApplication>

MotionSetting &MotionSetting::instance()
{
    static auto *setting = new MotionSetting(qApp);
    return *setting;
}

MotionSetting::MotionSetting(QObject *parent) : QObject(parent)
{
    const auto *animations =
        new DesktopSetting(QStringLiteral("org.gnome.desktop.interface"), QStringLiteral("enable-animations"), this);
    connect(animations, &DesktopSetting::told, this, [this](const QVariant &value) {
        if (std::exchange(m_allowed, value.toBool()) != m_allowed)
            emit changed();
    });
}
