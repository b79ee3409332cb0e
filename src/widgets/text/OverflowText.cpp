/*
 * Cuts a text to one line and shows all of it in a tooltip while the pointer is over it.
 * followText accepts hover events only while the text is cut off. Entering then creates the
 * tooltip, and leaving, or a text that fits again, removes it.
 */
#include "OverflowText.h"

#include <QQmlComponent>
#include <QQmlEngine>

OverflowText::OverflowText(QQuickItem *parent) : LumoText(parent)
{
    setMaximumLineCount(1);
    setElideMode(ElideRight);
    connect(this, &QQuickText::truncatedChanged, this, &OverflowText::followText);
    connect(this, &QQuickText::textChanged, this, &OverflowText::followText);
}

void OverflowText::followText()
{
    setAcceptHoverEvents(truncated());
    if (!truncated()) {
        unsetCursor();
        hideAll();
        return;
    }
    setCursor(Qt::PointingHandCursor);
    // A tooltip that is open follows the new text.
    if (m_tooltip)
        m_tooltip->setProperty("message", text());
}

void OverflowText::hideAll()
{
    if (m_tooltip)
        m_tooltip->deleteLater();
    // Cleared at once, so the next hover can make a new tooltip while the old one still waits for
    // its deletion.
    m_tooltip = nullptr;
}

void OverflowText::hoverEnterEvent(QHoverEvent *event)
{
    // For what lies beneath, too.
    event->ignore();
    if (m_tooltip || !qmlEngine(this))
        return;
    QQmlComponent component(qmlEngine(this), QUrl(QStringLiteral("qrc:/Ostrane/Widgets/CustomHoverTooltip.qml")));
    m_tooltip = component.createWithInitialProperties(
        {{"parent", QVariant::fromValue<QQuickItem *>(this)}, {"message", text()}});
    if (!m_tooltip) {
        qWarning("%s", qPrintable(component.errorString()));
        return;
    }
    // The created object belongs to the caller. The "parent" property above just places it in the
    // scene, while this makes it go when the text does.
    m_tooltip->setParent(this);
}

void OverflowText::hoverLeaveEvent(QHoverEvent *event)
{
    event->ignore();
    hideAll();
}
