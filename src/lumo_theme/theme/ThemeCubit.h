#pragma once

#include "ThemeState.h"

#include "platform/link/MethodChannel.h"

#include <QObject>

// Holds the theme mode of a window: the one it was started with, then what the host sends.
class ThemeCubit : public QObject
{
    Q_OBJECT
public:
    ThemeCubit(BinaryMessenger &host, ThemeMode initial);

    const ThemeState &state() const { return m_state; }

signals:
    void stateChanged(const ThemeState &state);

private:
    void changeMode(ThemeMode mode);

    MethodChannel m_channel;
    ThemeState m_state;
};
