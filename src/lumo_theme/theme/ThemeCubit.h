#pragma once

#include "ThemeState.h"

#include <QObject>

class ThemeService;

// Holds the theme mode of a window: the one it was started with, then what the host sends.
class ThemeCubit : public QObject
{
    Q_OBJECT
public:
    ThemeCubit(ThemeMode initial, const ThemeService &service);

    const ThemeState &state() const { return m_state; }

signals:
    void stateChanged(const ThemeState &state);

private:
    void changeMode(ThemeMode mode);

    ThemeState m_state;
};
