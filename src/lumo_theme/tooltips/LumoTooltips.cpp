/*
 * Serves all tooltips with one popup, which toggle() creates on first use, hangs on the wanted
 * item and fills through its QML properties. A key press anywhere in the application hides it.
 */
#include "LumoTooltips.h"

#include <QGuiApplication>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>

LumoTooltips::LumoTooltips(QQmlEngine *engine) : QObject(engine), m_engine(engine)
{
}

LumoTooltips *LumoTooltips::create(QQmlEngine *engine, QJSEngine *)
{
    return new LumoTooltips(engine);
}

void LumoTooltips::toggle(QQuickItem *item, const QString &message, bool shown, bool preferBelow, qreal maximumWidth,
                          qreal verticalOffset)
{
    if (!shown) {
        // Only the item that the popup is on may hide it. A late call from an item just left would
        // otherwise take away the next one's tooltip.
        if (m_popup && m_popup->property("parent").value<QQuickItem *>() == item)
            m_popup->setProperty("visible", false);
        return;
    }
    if (!item || message.isEmpty())
        return;
    if (!m_popup) {
        QQmlComponent component(m_engine, QUrl(QStringLiteral("qrc:/Ostrane/LumoTheme/LumoTooltipPopup.qml")));
        m_popup = component.create();
        // The pointer stays null on failure, so the next call tries again.
        if (!m_popup) {
            qWarning("%s", qPrintable(component.errorString()));
            return;
        }
        // This is the owner, for lifetime; the "parent" property set below is the item it is shown
        // on.
        m_popup->setParent(this);
        qGuiApp->installEventFilter(this);
    }
    // Left without its item, it would take the next press.
    disconnect(m_gone);
    // With the popup as context, the connection ends when the popup does.
    m_gone = connect(item, &QObject::destroyed, m_popup, [this] { m_popup->setProperty("visible", false); });
    m_popup->setProperty("parent", QVariant::fromValue(item));
    // Before the text, which is laid out at once.
    m_popup->setProperty("maximumWidth", maximumWidth);
    m_popup->setProperty("text", message);
    m_popup->setProperty("verticalOffset", verticalOffset);
    m_popup->setProperty("preferBelow", preferBelow);
    m_popup->setProperty("visible", true);
}

bool LumoTooltips::eventFilter(QObject *, QEvent *event)
{
    if (event->type() == QEvent::KeyPress && m_popup)
        m_popup->setProperty("visible", false);
    // The key press goes on to whoever it was meant for.
    return false;
}
