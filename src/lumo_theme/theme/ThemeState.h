#pragma once

#include "ThemeMode.h"

#include <QStringList>

// Which theme a window is asked to show.
struct ThemeState
{
    ThemeMode themeMode = ThemeMode::System;

    // The first valid "--theme=" argument decides; the system's appearance without one.
    static ThemeMode parseThemeFromArgs(const QStringList &arguments);

    bool operator==(const ThemeState &) const = default;
};
