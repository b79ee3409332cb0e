/*
 * Judges by form alone whether a text can be an address. It is split at its last @, and what
 * stands before and behind it goes through checks of its own, which share one for names with dots.
 * The lengths are checked first, so that both parts hold at least one character.
 */
#include "EmailAddress.h"

#include <QHostAddress>

#include <algorithm>

namespace {

bool isLetterOrDigit(QChar character)
{
    // A letter beyond the first 65536 characters comes as two surrogates, neither of which counts
    // as a letter by itself.
    return character.isLetterOrNumber() || character.isSurrogate() || character.isMark();
}

// A name with dots: no part of it may be empty.
template <typename Accepts> bool isDotted(QStringView text, Accepts accepts)
{
    const auto parts = text.split(u'.');
    return std::all_of(parts.begin(), parts.end(), [&](QStringView part) { return !part.isEmpty() && accepts(part); });
}

bool isMailbox(QStringView text)
{
    // In quotes anything may stand but a bare quote or backslash.
    if (text.size() > 2 && text.startsWith(u'"') && text.endsWith(u'"')) {
        const QStringView quoted = text.sliced(1, text.size() - 2);
        for (qsizetype i = 0; i < quoted.size(); ++i) {
            // A backslash takes the next character with it, so one at the end has nothing to
            // escape.
            const bool isEscaped = quoted.at(i) == u'\\';
            if (isEscaped && ++i == quoted.size())
                return false;
            if (quoted.at(i) < u' ' || (quoted.at(i) == u'"' && !isEscaped))
                return false;
        }
        return true;
    }
    return isDotted(text, [](QStringView part) {
        return std::all_of(part.begin(), part.end(), [](QChar character) {
            return isLetterOrDigit(character) || QStringView(u"!#$%&'*+-/=?^_`{|}~").contains(character);
        });
    });
}

bool isDomain(QStringView text)
{
    if (text.startsWith(u'[') && text.endsWith(u']')) {
        const QStringView address = text.sliced(1, text.size() - 2);
        const bool isV6 = address.startsWith(u"IPv6:", Qt::CaseInsensitive);
        // Empty brackets give a host without a protocol, which matches neither kind.
        const QHostAddress host((isV6 ? address.sliced(5) : address).toString());
        return host.protocol() == (isV6 ? QAbstractSocket::IPv6Protocol : QAbstractSocket::IPv4Protocol);
    }
    // Without a dot this is the whole text, so "localhost" fails the comparison of sizes below.
    const QStringView top = text.sliced(text.lastIndexOf(u'.') + 1);
    return top.size() > 1 && top.size() < text.size()
        && !std::all_of(top.begin(), top.end(), [](QChar character) { return character.isDigit(); })
        && isDotted(text, [](QStringView label) {
               return label.size() <= 63 && !label.startsWith(u'-') && !label.endsWith(u'-')
                   && std::all_of(label.begin(), label.end(),
                                  [](QChar character) { return isLetterOrDigit(character) || character == u'-'; });
           });
}

} // namespace

bool isEmailAddress(QStringView text)
{
    // The index is also the length of the part before it. The last @ counts, as one in quotes may
    // come earlier.
    const qsizetype at = text.lastIndexOf(u'@');
    return text.size() <= 254 && at > 0 && at <= 64 && at + 1 < text.size() && isMailbox(text.first(at))
        && isDomain(text.sliced(at + 1));
}
