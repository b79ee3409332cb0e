/*
 * Goes through markup once from front to back and writes new html instead of changing the old.
 * Text goes through LumoText::legible, and tags go to addTag, which writes known ones anew without
 * their own attributes and drops the rest. The text between dropped tags stays, except inside
 * style, script and title. Addresses and ids of links are put into m_links, while the html gets
 * their index, which HtmlText relies on to style and press them.
 */
#include "MessageMarkup.h"

#include "lumo_theme/text/LumoText.h"

#include <QHash>
#include <QRegularExpression>
#include <QTextDocumentFragment>

using namespace Qt::StringLiterals;

namespace {

// The tags that stay, with the look they get.
const QHash<QString, QString> &keptTags()
{
    // Names are in lower case, as addTag lowers what it looks up. Bold and link tags are missing
    // here because addTag writes those in its own way.
    static const QHash<QString, QString> tags = {
        {u"br"_s, {}},
        {u"i"_s, {}},
        {u"em"_s, {}},
        {u"u"_s, {}},
        {u"ol"_s, u"margin:0"_s},
        {u"ul"_s, u"margin:0"_s},
        {u"li"_s, u"margin:0 0 2px 0"_s},
        {u"p"_s, u"margin:0"_s},
        {u"div"_s, u"margin:0"_s},
    };
    return tags;
}

// Where a tag that begins at `start` ends. A ">" in a quoted attribute doesn't end it.
qsizetype endOfTag(QStringView markup, qsizetype start)
{
    // Null outside quotes. Inside, only the mark that opened them ends them, so an apostrophe
    // between double quotes changes nothing.
    QChar quote;
    for (qsizetype i = start; i < markup.size(); ++i) {
        const QChar c = markup.at(i);
        if (!quote.isNull())
            quote = c == quote ? QChar() : quote;
        else if (c == u'"' || c == u'\'')
            quote = c;
        else if (c == u'>')
            return i;
    }
    return -1;
}

bool startsTag(QStringView rest)
{
    // A less-than sign before a space or a digit, as in "1 < 2", or at the very end is text.
    return rest.size() > 1 && (rest.at(1).isLetter() || QStringView(u"/!?").contains(rest.at(1)));
}

} // namespace

MessageMarkup::MessageMarkup(const QString &markup, int boldWeight) : m_boldWeight(boldWeight)
{
    const QStringView all(markup);
    qsizetype at = 0;
    // A tag that never ends makes text of all that follows: to look for the end of each other one could take for ever.
    bool hasTags = true;
    while (at < all.size()) {
        if (all.at(at) != u'<') {
            const qsizetype next = all.indexOf(u'<', at);
            const qsizetype end = next < 0 ? all.size() : next;
            m_html += LumoText::legible(all.mid(at, end - at).toString());
            at = end;
            continue;
        }
        const bool isTag = hasTags && startsTag(all.mid(at));
        const qsizetype end = isTag ? endOfTag(all, at) : -1;
        if (isTag)
            hasTags = end >= 0;
        // Reached by a sign that is mere text and by a tag without an end. Only the sign itself is
        // written here, and the next turn takes what follows as text.
        if (end < 0) {
            m_html += u"&lt;"_s;
            ++at;
            continue;
        }
        const QStringView tag = all.mid(at + 1, end - at - 1);
        addTag(tag);
        at = end + 1;
        for (const QStringView hidden : {QStringView(u"style"), QStringView(u"script"), QStringView(u"title")}) {
            // A closing tag begins with a slash and so doesn't match, which keeps it from hiding
            // the text after it.
            if (tag.startsWith(hidden, Qt::CaseInsensitive)) {
                const qsizetype close = all.indexOf(u"</"_s + hidden.toString(), at, Qt::CaseInsensitive);
                // Stops at the closing tag, not behind it: the next turn reads it as a tag and
                // addTag drops it. Without a closing tag all the rest is hidden.
                at = close < 0 ? all.size() : close;
            }
        }
    }
}

void MessageMarkup::addTag(QStringView tag)
{
    static const QRegularExpression name(u"^(/?)([A-Za-z0-9]+)"_s);
    // A doctype or a comment doesn't match. The element is then empty, fits no branch below and
    // leaves nothing in the html.
    const QRegularExpressionMatch match = name.match(tag.toString());
    const bool closes = !match.captured(1).isEmpty();
    const QString element = match.captured(2).toLower();

    if (element == u"b" || element == u"strong") {
        // Bold becomes a span because the weight can be chosen: with 700 it gets font-weight:700.
        m_html += closes ? u"</span>"_s : u"<span style=\"font-weight:%1\">"_s.arg(m_boldWeight);
    } else if (element == u"a") {
        if (!closes) {
            // The size before the link is added is its index, so the first link gets 0. Adding it
            // first would shift all numbers by one.
            m_html += u"<a href=\"%1\">"_s.arg(m_links.size());
            m_links += {attribute(tag, u"href"), attribute(tag, u"id")};
        } else {
            m_html += u"</a>"_s;
        }
    } else if (const auto kept = keptTags().constFind(element); kept != keptTags().cend()) {
        // Nothing of the tag but its name is used, so a style or an event handler in it is lost.
        m_html += closes ? u"</%1>"_s.arg(element) : u"<%1 style=\"%2\">"_s.arg(element, *kept);
    }
}

QString MessageMarkup::attribute(QStringView tag, QStringView name)
{
    // The space before the name keeps data-id from passing for id. A value may stand in double
    // quotes, in single ones or in none, each with a group of its own.
    static const QRegularExpression pattern(u"\\s(href|id)\\s*=\\s*(?:\"([^\"]*)\"|'([^']*)'|([^\\s\"'>]+))"_s,
                                            QRegularExpression::CaseInsensitiveOption);
    QRegularExpressionMatchIterator attributes = pattern.globalMatch(tag.toString());
    while (attributes.hasNext()) {
        const QRegularExpressionMatch match = attributes.next();
        if (match.capturedView(1).compare(name, Qt::CaseInsensitive) != 0)
            continue;
        // One of the groups 2 to 4 took part, and it is the last one captured: 3 for a value in
        // single quotes.
        const QString value = match.captured(match.lastCapturedIndex());
        // Turns entities back into characters, so "a?x=1&amp;y=2" becomes "a?x=1&y=2". Values
        // without an ampersand are spared the parsing.
        return value.contains(u'&') ? QTextDocumentFragment::fromHtml(value).toPlainText() : value;
    }
    return {};
}
