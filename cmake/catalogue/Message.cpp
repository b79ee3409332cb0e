/*
 * Turns a text in ICU's message syntax into a tree of pieces and gathers the argument names from
 * such a tree. ICU cuts the text into a flat list of parts. read() and readArgument() walk that
 * list with one shared index and call each other, a level deeper for each text inside a choice.
 * Plain text isn't a part of its own, so it is whatever lies between two neighbouring parts. What
 * the tree can't express ends in a CatalogueError.
 */
#include "Message.h"

#include <unicode/messagepattern.h>

using namespace Qt::StringLiterals;

namespace {

class Parser
{
public:
    explicit Parser(const QString &text) : m_pattern(m_status)
    {
        // ICU reads an apostrophe before a brace as a quotation of that brace, and two of them as one.
        const QString quoted = QString(text).replace(u"'"_s, u"''"_s);
        // ICU functions do nothing when the status already holds a failure, so the one check below
        // also covers the pattern's constructor.
        m_pattern.parse(icu::UnicodeString(quoted.utf16(), quoted.size()), nullptr, m_status);
        if (U_FAILURE(m_status))
            throw CatalogueError(
                u"isn't a message in ICU's syntax (%1)"_s.arg(QLatin1StringView(u_errorName(m_status))));
    }

    // Reads the message that begins at a part and leaves `index` on the part that ends it.
    Message read(int &index, const QString &counted = {}) const
    {
        Message message;
        QString text;
        const auto endText = [&] {
            if (!text.isEmpty())
                message.emplace_back(std::exchange(text, {}));
        };
        // The first part is the message's start: it is empty for the whole text and covers the "{"
        // for a text in a choice. Its limit is where the text begins in both cases.
        for (int from = m_pattern.getPart(index).getLimit();;) {
            const icu::MessagePattern::Part &part = m_pattern.getPart(++index);
            text += substring(from, part.getIndex());
            switch (part.getType()) {
            case UMSGPAT_PART_TYPE_MSG_LIMIT:
                endText();
                return message;
            case UMSGPAT_PART_TYPE_REPLACE_NUMBER:
                endText();
                // A "#" has no name of its own, so it becomes the argument that the surrounding
                // plural counts.
                message.emplace_back(Argument{counted});
                break;
            case UMSGPAT_PART_TYPE_ARG_START:
                endText();
                message.push_back(readArgument(index));
                break;
            // "it's" was parsed as "it''s": "it'" is added before this part and "s" after it. The
            // text isn't ended here, so both halves land in one piece.
            default: // the second one of two apostrophes
                break;
            }
            // This asks for the part anew, because readArgument() may have moved the index on to
            // the argument's closing brace.
            from = m_pattern.getPart(index).getLimit();
        }
    }

private:
    Piece readArgument(int &index) const
    {
        const int limit = m_pattern.getLimitPartIndex(index);
        const UMessagePatternArgType type = m_pattern.getPart(index).getArgType();
        const icu::MessagePattern::Part &name = m_pattern.getPart(++index);
        const QString argument = substring(name.getIndex(), name.getLimit());

        if (type == UMSGPAT_ARG_TYPE_NONE) {
            index = limit;
            return Argument{argument};
        }
        // "{n, number}" and "{n, selectordinal, ...}" end here, for example.
        if (type != UMSGPAT_ARG_TYPE_PLURAL && type != UMSGPAT_ARG_TYPE_SELECT)
            throw CatalogueError(u"formats {%1} in a way that the catalogue doesn't know"_s.arg(argument));

        const Choice::Kind kind = type == UMSGPAT_ARG_TYPE_PLURAL ? Choice::Plural : Choice::Select;
        Choice choice{argument, kind, {}};
        // Each round begins on a selector and ends on the limit of its text. "{n, plural, =0
        // {none} other {# files}}" gives the case "=0" with "none", and "other" with the argument
        // n and " files". The loop leaves the index on the argument's limit, where read() goes on.
        while (++index < limit) {
            const icu::MessagePattern::Part &selector = m_pattern.getPart(index);
            if (selector.getType() != UMSGPAT_PART_TYPE_ARG_SELECTOR)
                throw CatalogueError(u"has an offset, which the catalogue doesn't know"_s);
            const QString when = substring(selector.getIndex(), selector.getLimit());
            while (m_pattern.getPart(++index).getType() != UMSGPAT_PART_TYPE_MSG_START) // the number after "="
                ;
            choice.cases.push_back({when, read(index, argument)});
        }
        return choice;
    }

    QString substring(int from, int to) const
    {
        // The parts' positions count in the text with doubled apostrophes, which is the one that
        // the pattern holds, not in the caller's text.
        const icu::UnicodeString &text = m_pattern.getPatternString();
        return QString::fromUtf16(text.getBuffer() + from, to - from);
    }

    // Has to stay above m_pattern: members are initialised in this order, and the pattern's
    // constructor takes the status.
    UErrorCode m_status = U_ZERO_ERROR;
    icu::MessagePattern m_pattern;
};

} // namespace

Message parseMessage(const QString &text)
{
    int first = 0;
    return Parser(text).read(first);
}

QSet<QString> argumentsOf(const Message &message)
{
    QSet<QString> names;
    for (const Piece &piece : message) {
        if (const auto *argument = std::get_if<Argument>(&piece)) {
            names.insert(argument->name);
        } else if (const auto *choice = std::get_if<Choice>(&piece)) {
            // A choice counts as a use of its argument even if none of its texts shows it. The set
            // merges names that occur in several cases.
            names.insert(choice->argument);
            for (const Case &one : choice->cases)
                names.unite(argumentsOf(one.text));
        }
    }
    return names;
}
