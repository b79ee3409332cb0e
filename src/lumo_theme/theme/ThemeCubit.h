#pragma once

#include "ThemeState.h"

#include <QObject>

// Holds the theme mode of a window: the one it was started with, then what the host sends.
class ThemeCubit : public QObject
{
    Q_OBJECT
public:
    explicit ThemeCubit(ThemeMode initial, QObject *parent = nullptr);

    const ThemeState &state() const { return m_state; }

public slots:
    // Told by the theme service for every mode that the host sends.
    void changeMode(ThemeMode mode);

signals:
    void stateChanged(const ThemeState &state);

private:
    ThemeState m_state;
};
