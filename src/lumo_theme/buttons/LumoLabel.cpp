/*
 * Lays out an icon and a text, or a spinner alone, in two steps. showParts() makes the missing
 * items and hands them the current values, then arrange() measures and places them. A change of
 * size needs only the second step. Both wait until the label is complete, so the values set at
 * creation cost one pass.
 */
#include "LumoLabel.h"

#include "lumo_theme/icons/LumoIcon.h"
#include "lumo_theme/progress/LumoCircularProgressIndicator.h"
#include "lumo_theme/text/LumoText.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"

LumoLabel::LumoLabel(QQuickItem *parent)
    : QQuickItem(parent), m_textStyle(OstrDazozevAppTheme::instance().textStyles()->labelLarge)
{
}

void LumoLabel::componentComplete()
{
    QQuickItem::componentComplete();
    showParts();
}

void LumoLabel::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    // arrange() sets the implicit size, which can resize the label and lead back here. That ends
    // by itself, because the same contents give the same implicit size.
    if (now.size() != before.size())
        arrange();
}

void LumoLabel::showParts()
{
    if (!isComponentComplete())
        return;

    const bool showsText = !m_busy && !m_text.isEmpty();
    const bool isNewText = showsText && !m_textItem;
    if (isNewText) {
        m_textItem = new LumoText(this);
        m_textItem->setElideMode(QQuickText::ElideRight);
    }
    if (m_textItem) {
        // A part once made is hidden, not deleted, so going busy and back makes nothing anew.
        m_textItem->setVisible(showsText);
        m_textItem->setTextStyle(m_textStyle);
        m_textItem->setText(m_text);
        // Without a colour of ours the text keeps its own.
        if (m_color.isValid())
            m_textItem->setColor(m_color);
        if (isNewText) {
            // Asked for beforehand, it comes with the first layout instead of needing a second one.
            m_textItem->implicitWidth();
            m_textItem->componentComplete();
        }
    }

    const bool showsIcon = !m_busy && !(m_icon.isEmpty() && m_svgAsset.isEmpty());
    if (showsIcon && !m_iconItem)
        m_iconItem = new LumoIcon(this);
    if (m_iconItem) {
        m_iconItem->setVisible(showsIcon);
        m_iconItem->setIcon(m_icon);
        m_iconItem->setSvgAsset(m_svgAsset);
        m_iconItem->setSize(m_iconSize);
        m_iconItem->setColor(iconColor());
    }

    if (m_busy && !m_spinner)
        m_spinner = new LumoCircularProgressIndicator(this);
    if (m_spinner) {
        m_spinner->setVisible(m_busy);
        m_spinner->setSize(m_spinnerSize);
        m_spinner->setStrokeWidth(m_spinnerStroke);
    }
    arrange();
}

void LumoLabel::arrange()
{
    if (!isComponentComplete())
        return;
    if (m_busy) {
        setImplicitSize(m_spinnerSize, m_spinnerSize);
        // The spinner exists by now: showParts() makes it before it calls this. The text and icon
        // may not, so the busy case must return before they are touched.
        m_spinner->setPosition(QPointF((width() - m_spinnerSize) / 2, (height() - m_spinnerSize) / 2));
        return;
    }

    // Not whether they are seen: in a closed popup nothing is.
    const bool showsText = !m_text.isEmpty();
    const bool showsIcon = !m_icon.isEmpty() || !m_svgAsset.isEmpty();
    // With the default sizes the text begins 24 + 8 = 32 after the icon's left edge. An icon alone
    // takes 24, without the gap.
    const qreal lead = showsIcon ? m_iconSize + (showsText ? m_spacing : 0) : 0;
    // Rounded up, so that a fraction of a pixel doesn't cost the text its end: 40.3 becomes 41.
    const qreal textWidth = showsText ? qCeil(m_textItem->implicitWidth()) : 0;
    const qreal textHeight = showsText ? m_textItem->implicitHeight() : 0;
    setImplicitSize(lead + textWidth, qMax(textHeight, showsIcon ? m_iconSize : 0));

    // The width is read only now, since setting the implicit size may have changed it. With a lead
    // of 32 and a text of 41, a width of 100 starts the row at 13 and the text at 45. At 60 the
    // text gets 28 and is cut short. Below 32 it gets 0, never less.
    const qreal shownText = qBound(0.0, width() - lead, textWidth);
    const qreal start = m_centred ? qMax(0, qFloor((width() - lead - shownText) / 2)) : 0;
    if (showsIcon)
        m_iconItem->setPosition(QPointF(start, qRound((height() - m_iconSize) / 2)));
    if (showsText) {
        m_textItem->setPosition(QPointF(start + lead, qRound((height() - textHeight) / 2)));
        m_textItem->setWidth(shownText);
    }
}
