#pragma once

#include "shell/base/Texts.h"

#include <QString>

// The nine digits that one computer shows and another one is given.
namespace CodeDigits {

inline constexpr int count = 9;

inline bool isDigit(QChar character)
{
    return character >= QLatin1Char('0') && character <= QLatin1Char('9');
}

// Whatever else stands between them.
inline QString of(const QString &text)
{
    QString digits;
    for (const QChar character : text) {
        if (isDigit(character))
            digits.append(character);
    }
    return digits;
}

inline bool isComplete(const QString &digits)
{
    return digits.size() == count && isDigitsOnly(digits);
}

// As people read it out: "123 - 456 - 789".
inline QString grouped(const QString &digits)
{
    QString text;
    for (qsizetype i = 0; i < digits.size(); ++i) {
        if (i == 3 || i == 6)
            text.append(QLatin1StringView(" - "));
        text.append(digits.at(i));
    }
    return text;
}

} // namespace CodeDigits
