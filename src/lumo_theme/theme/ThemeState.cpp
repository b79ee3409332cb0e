#include "ThemeState.h"

#include "shell/base/Texts.h"

// Invalid values are passed over, not final: "--theme=7 --theme=2" gives Dark, since 7 is out of
// range and the search goes on.
ThemeMode ThemeState::parseThemeFromArgs(const QStringList &arguments)
{
    const QString prefix = QStringLiteral("--theme=");
    for (const QString &argument : arguments) {
        if (!argument.startsWith(prefix))
            continue;
        const std::optional<qint64> mode = parseInteger(QStringView(argument).sliced(prefix.size()));
        if (mode && *mode >= 0 && *mode <= 2)
            return ThemeMode(*mode);
    }
    return ThemeMode::System;
}
