/*
 * Shows markup, or parts turned into markup, as rich text whose links work by pointer and by key.
 * Both ways in end in setHtml. From there showMarkup lets MessageMarkup rewrite the markup and
 * keeps its result and its list of links, and showLinks adds the look of the links and sets the
 * text. New colours, focus or another current link need just showLinks, since m_shown stays
 * without a look. A link in the text carries its index, with which press finds the address and id
 * to report.
 */
#include "HtmlText.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

#include <QCursor>
#include <QKeyEvent>

namespace {

// Escapes the values it takes from a part, so a text can't bring tags along: a bold part with a
// less-than sign in its text shows that sign.
QString markupOf(const QVariant &part)
{
    const QVariantMap map = part.toMap();
    const auto escaped = [&map](const char *name) {
        return map.value(QLatin1StringView(name)).toString().toHtmlEscaped();
    };
    // A plain string converts to an empty map, which tells it from a part with fields.
    if (map.isEmpty())
        return part.toString().toHtmlEscaped();
    QString text = escaped("text");
    if (map.value(QStringLiteral("bold")).toBool())
        text = QStringLiteral("<b>%1</b>").arg(text);
    const bool isLink = map.contains(QStringLiteral("url")) || map.contains(QStringLiteral("id"));
    // All three values go in with one call, so a "%1" or "%2" inside an address isn't taken for a
    // placeholder.
    return isLink ? QStringLiteral("<a href=\"%1\" id=\"%2\">%3</a>").arg(escaped("url"), escaped("id"), text) : text;
}

} // namespace

HtmlText::HtmlText(QQuickItem *parent) : LumoText(parent)
{
    setTextFormat(RichText);
    // The name of a file can be one long word.
    setWrapMode(Wrap);
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, &HtmlText::showLinks);
    // The link here is the number that MessageMarkup wrote as href, not an address.
    connect(this, &QQuickText::linkActivated, this, [this](const QString &link) { press(link.toInt()); });
    connect(this, &QQuickText::linkHovered, this, [this](const QString &link) {
        // Qt sends an empty link when the pointer leaves one.
        if (link.isEmpty())
            unsetCursor();
        else
            setCursor(QCursor(Qt::PointingHandCursor));
    });
}

void HtmlText::componentComplete()
{
    // Without a width of its own Qt would break it after each letter.
    if (!widthValid() && wrapMode() == Wrap)
        setWrapMode(NoWrap);
    LumoText::componentComplete();
}

void HtmlText::setHtml(const QString &html)
{
    if (html == m_html)
        return;
    m_html = html;
    showMarkup();
    emit htmlChanged();
}

void HtmlText::setParts(const QVariantList &parts)
{
    m_parts = parts;
    QString html;
    for (const QVariant &part : parts)
        html += markupOf(part);
    // Does nothing if the markup comes out the same, yet partsChanged is still sent.
    setHtml(html);
    emit partsChanged();
}

QColor HtmlText::linkColor() const
{
    return m_linkColor.isValid() ? m_linkColor : OstrDazozevAppTheme::instance().colors()->primary;
}

void HtmlText::setLinkColor(const QColor &color)
{
    m_linkColor = color;
    showLinks();
    emit linksChanged();
}

void HtmlText::setLinksUnderlined(bool underlined)
{
    m_linksUnderlined = underlined;
    showLinks();
    emit linksChanged();
}

void HtmlText::setBoldWeight(int weight)
{
    if (weight == m_boldWeight)
        return;
    m_boldWeight = weight;
    showMarkup();
    emit htmlChanged();
}

void HtmlText::showMarkup()
{
    const MessageMarkup markup(m_html, m_boldWeight);
    m_links = markup.links();
    // The former index could lie beyond the new links.
    m_current = 0;
    m_shown = markup.html();
    showLinks();
    // A text without links is no stop for the Tab key.
    setActiveFocusOnTab(!m_links.isEmpty());
}

// In the theme's colour, and of several the one that a key would press on a ground of its own.
void HtmlText::showLinks()
{
    const QString ground = OstrDazozevAppTheme::instance().colors()->secondaryContainer.name();
    const QString look =
        QStringLiteral(" style=\"color:%1%2")
            .arg(linkColor().name(), m_linksUnderlined ? QString() : QStringLiteral(";text-decoration:none"));
    const QLatin1StringView link("<a href=\"");
    QString text;
    qsizetype done = 0;
    for (int i = 0; i < m_links.size(); ++i) {
        // MessageMarkup writes the links in the order of its list, so searching on from the last
        // one finds number i. Each turn copies up to the closing bracket and puts the look before
        // it: href="0" is followed by style="color:#336699", for example. The bracket itself is
        // copied by the next turn or by the last line.
        const qsizetype end = m_shown.indexOf(u'>', m_shown.indexOf(link, done));
        text.append(QStringView(m_shown).sliced(done, end - done)).append(look);
        if (m_visualFocus && m_links.size() > 1 && i == m_current)
            text += QStringLiteral(";background-color:") + ground;
        text += u'"';
        done = end;
    }
    setText(text.append(QStringView(m_shown).sliced(done)));
}

void HtmlText::moveToLink(int link)
{
    // Stops at both ends instead of going round: of three links, a step on from index 2 stays at
    // 2.
    m_current = qBound(0, link, int(m_links.size()) - 1);
    showLinks();
}

void HtmlText::press(int link)
{
    // Without links m_current is 0 and still out of range, so a key presses nothing.
    if (link >= 0 && link < m_links.size())
        emit linkPressed(m_links.at(link).address, m_links.at(link).id);
}

void HtmlText::keyPressEvent(QKeyEvent *event)
{
    switch (event->key()) {
    case Qt::Key_Return:
    case Qt::Key_Enter:
    case Qt::Key_Space:
        press(m_current);
        break;
    case Qt::Key_Right:
    case Qt::Key_Down:
        moveToLink(m_current + 1);
        break;
    case Qt::Key_Left:
    case Qt::Key_Up:
        moveToLink(m_current - 1);
        break;
    default:
        LumoText::keyPressEvent(event);
    }
}

void HtmlText::focusInEvent(QFocusEvent *event)
{
    LumoText::focusInEvent(event);
    // Focus that came by a click or from code shows no mark on the current link.
    setVisualFocus(event->reason() == Qt::TabFocusReason || event->reason() == Qt::BacktabFocusReason);
}

void HtmlText::focusOutEvent(QFocusEvent *event)
{
    LumoText::focusOutEvent(event);
    setVisualFocus(false);
}

void HtmlText::setVisualFocus(bool focus)
{
    if (focus == m_visualFocus)
        return;
    m_visualFocus = focus;
    showLinks();
    emit visualFocusChanged();
}
