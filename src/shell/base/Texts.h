#pragma once

#include <QString>

#include <optional>

// An integer as people and programs write it: blanks around it, a sign, and hexadecimal digits after "0x" are fine.
std::optional<qint64> parseInteger(QStringView text);

// The host's parameters hold a flag as "true", "false" or a number. One that is missing is false, one that says neither
// gives nothing.
std::optional<bool> parseBool(const std::optional<QString> &text);

// At least one digit from 0 to 9, and nothing else.
bool isDigitsOnly(QStringView text);

// Each word with a capital initial and the rest small. Blanks stay as they are.
QString toTitleCase(const QString &text);

// What follows the last separator, of either kind of system.
QString fileNameFromPath(const QString &path);
