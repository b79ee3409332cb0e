#include "ThemeCubit.h"

#include "shell/ThemeService.h"

ThemeCubit::ThemeCubit(ThemeMode initial, const ThemeService &service) : m_state{initial}
{
    connect(&service, &ThemeService::themeModeReceived, this, &ThemeCubit::changeMode);
}

void ThemeCubit::changeMode(ThemeMode mode)
{
    const ThemeState next{mode};
    if (next == m_state)
        return;
    m_state = next;
    emit stateChanged(m_state);
}
