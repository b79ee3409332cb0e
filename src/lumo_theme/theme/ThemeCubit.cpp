/*
 * Takes mode numbers from the host's channel, refuses those outside the enum, and announces the
 * rest when they differ from the current state.
 */
#include "ThemeCubit.h"

ThemeCubit::ThemeCubit(BinaryMessenger &host, ThemeMode initial)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/theme")), m_state{initial}
{
    m_channel.on("updateTheme", [this](int mode) {
        // Checked before the cast, so ThemeMode holds named values only.
        if (mode < int(ThemeMode::System) || mode > int(ThemeMode::Dark))
            throw MessageError(QStringLiteral("Expected a theme mode from 0 to 2, found %1").arg(mode));
        changeMode(ThemeMode(mode));
    });
}

void ThemeCubit::changeMode(ThemeMode mode)
{
    const ThemeState next{mode};
    if (next == m_state)
        return;
    m_state = next;
    emit stateChanged(m_state);
}
