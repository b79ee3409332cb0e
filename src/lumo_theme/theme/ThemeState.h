#pragma once

#include <QStringList>

// The numbers are those of the launch argument and of the host's messages.
enum class ThemeMode { System = 0, Light = 1, Dark = 2 };

// Which theme a window is asked to show.
struct ThemeState
{
    ThemeMode themeMode = ThemeMode::System;

    // The first valid "--theme=" argument decides; the system's appearance without one.
    static ThemeMode parseThemeFromArgs(const QStringList &arguments);

    bool operator==(const ThemeState &) const = default;
};
