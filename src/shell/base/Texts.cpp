/*
 * Reads numbers and flags from text and reshapes names, with no state between calls. What can't be
 * read gives an empty optional, not an error.
 */
#include "Texts.h"

#include <QStringList>

#include <algorithm>

std::optional<qint64> parseInteger(QStringView text)
{
    text = text.trimmed();
    const bool negative = text.startsWith(u'-');
    if (negative || text.startsWith(u'+'))
        text = text.sliced(1);
    const bool hexadecimal = text.startsWith(u"0x", Qt::CaseInsensitive);
    if (hexadecimal)
        text = text.sliced(2);
    // A second sign or prefix would be taken too.
    if (text.isEmpty() || !text.front().isLetterOrNumber() || text.startsWith(u"0x", Qt::CaseInsensitive))
        return {};
    bool ok = false;
    // A number too large for 64 bits fails here, as a stray character does.
    const qint64 value = text.toLongLong(&ok, hexadecimal ? 16 : 10);
    return ok ? std::optional(negative ? -value : value) : std::nullopt;
}

std::optional<bool> parseBool(const std::optional<QString> &text)
{
    if (!text || text == u"false")
        return false;
    if (text == u"true")
        return true;
    const std::optional<qint64> number = parseInteger(*text);
    // 1 is true, 0 and negative numbers are false; 2 or "yes" gives nothing.
    return number && *number <= 1 ? std::optional(*number == 1) : std::nullopt;
}

bool isDigitsOnly(QStringView text)
{
    return !text.isEmpty() && std::all_of(text.begin(), text.end(), [](QChar c) { return c >= u'0' && c <= u'9'; });
}

QString toTitleCase(const QString &text)
{
    QStringList words = text.split(u' ');
    // Two blanks in a row make an empty word, which joining turns back into both.
    for (QString &word : words)
        word = word.left(1).toUpper() + word.mid(1).toLower();
    return words.join(u' ');
}

QString fileNameFromPath(const QString &path)
{
    // Without a separator both are -1, so the whole path is taken.
    return path.mid(std::max(path.lastIndexOf(u'/'), path.lastIndexOf(u'\\')) + 1);
}
