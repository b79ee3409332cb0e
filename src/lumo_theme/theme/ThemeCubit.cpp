#include "ThemeCubit.h"

ThemeCubit::ThemeCubit(ThemeMode initial, QObject *parent) : QObject(parent), m_state{initial}
{
}

void ThemeCubit::changeMode(ThemeMode mode)
{
    const ThemeState next{mode};
    if (next == m_state)
        return;
    m_state = next;
    emit stateChanged(m_state);
}
