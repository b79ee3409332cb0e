#include "ThemeState.h"

namespace {

// An optional sign, then decimal digits, or hexadecimal ones after "0x".
int parseInteger(QStringView text, bool *ok)
{
    const bool negative = text.startsWith(u'-');
    if (negative || text.startsWith(u'+'))
        text = text.sliced(1);
    const int base = text.startsWith(u"0x", Qt::CaseInsensitive) ? 16 : 10;
    if (base == 16)
        text = text.sliced(2);
    *ok = !text.isEmpty() && text.front().isLetterOrNumber();
    if (!*ok)
        return 0;
    const int value = text.toInt(ok, base);
    return negative ? -value : value;
}

} // namespace

ThemeMode ThemeState::parseThemeFromArgs(const QStringList &arguments)
{
    const QString prefix = QStringLiteral("--theme=");
    for (const QString &argument : arguments) {
        if (!argument.startsWith(prefix))
            continue;
        bool ok = false;
        const int mode = parseInteger(QStringView(argument).sliced(prefix.size()), &ok);
        if (ok && mode >= 0 && mode <= 2)
            return ThemeMode(mode);
    }
    return ThemeMode::System;
}
