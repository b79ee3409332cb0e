/*
 * Moves a single outline from control to control as the application's focus changes. Each change
 * of focus object reaches follow(), which drops the connections to the old control, listens to the
 * new one's visualFocus where that has a notify signal, and ends in showOrHide(). That method
 * decides from the control's properties whether the ring is seen, and fits it to the control's
 * size and corners. The ring is made on first need and reused afterwards.
 */
#include "FocusRing.h"

#include "lumo_theme/panels/LumoRectangle.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"

#include <QGuiApplication>
#include <QMetaProperty>
#include <QQmlProperty>

namespace {

constexpr qreal ringWidth = 2;
constexpr qreal reach = 4; // from the control's edge to the ring's outer one

qreal cornerRadius(const QQuickItem &control)
{
    const QVariant own = control.property("focusRadius");
    if (own.isValid())
        return own.toReal();
    const auto *background = control.property("background").value<QQuickItem *>();
    return background ? background->property("radius").toReal() : 0;
}

// It got the focus, or lost it.
bool isBecauseOfPopup(const QQuickItem &control)
{
    return control.property("focusReason").toInt() == Qt::PopupFocusReason;
}

// Around a control that stands at the edge of a list, for example, an outline would be cut off.
bool hasRoomAround(const QQuickItem &control)
{
    if (control.property("focusInside").toBool())
        return false;
    const QRectF outline = QRectF(0, 0, control.width(), control.height()).adjusted(-reach, -reach, reach, reach);
    // Each clipping ancestor counts, not just the nearest. A control of 100 by 40 needs 108 by 48
    // inside all of their clip rectangles.
    for (const QQuickItem *above = control.parentItem(); above; above = above->parentItem()) {
        if (above->clip() && !above->clipRect().contains(control.mapRectToItem(above, outline)))
            return false;
    }
    return true;
}

} // namespace

FocusRing::FocusRing(QObject *parent) : QObject(parent)
{
    connect(qGuiApp, &QGuiApplication::focusObjectChanged, this, &FocusRing::follow);
}

FocusRing::~FocusRing()
{
    // The ring has only a parent item, which doesn't own it, so it must be deleted here.
    delete m_ring;
}

void FocusRing::follow(QObject *focused)
{
    if (m_focused)
        m_focused->disconnect(this);
    m_focused = qobject_cast<QQuickItem *>(focused);
    // A popup has given the focus back to where the keyboard had opened it.
    if (m_focused && m_left.removeAll(m_focused) > 0 && isBecauseOfPopup(*m_focused))
        m_focused->setProperty("focusReason", Qt::TabFocusReason);
    if (m_focused) {
        const QMetaObject *type = m_focused->metaObject();
        const int index = type->indexOfProperty("visualFocus");
        if (index >= 0 && type->property(index).hasNotifySignal()) {
            // The control's type is known only at run time, so signal and slot are joined as
            // meta-methods. showOrHide() is looked up by its signature: renaming it, or making it
            // no slot, breaks this without a compile error.
            const QMetaMethod update = metaObject()->method(metaObject()->indexOfSlot("showOrHide()"));
            connect(m_focused, type->property(index).notifySignal(), this, update);
        }
    }
    showOrHide();
}

void FocusRing::showOrHide()
{
    // A control without this property gives an invalid variant, which counts as consent.
    const QVariant wanted = m_focused ? m_focused->property("focusRing") : QVariant();
    const bool shows =
        m_focused && m_focused->property("visualFocus").toBool() && (!wanted.isValid() || wanted.toBool());
    if (!shows) {
        if (m_ring && m_ring->isVisible()) {
            m_ring->setVisible(false);
            if (m_focused && isBecauseOfPopup(*m_focused)) {
                // Controls destroyed in the meantime have left null pointers, which would
                // otherwise pile up.
                m_left.removeAll(nullptr);
                m_left.append(m_focused);
            }
        }
        return;
    }
    if (!m_ring)
        makeRing();
    // Must come before the anchors, as an item can anchor only to its parent or a sibling.
    m_ring->setParentItem(m_focused);
    const qreal distance = hasRoomAround(*m_focused) ? reach : 0;
    QQmlProperty::write(m_ring, QStringLiteral("anchors.fill"), QVariant::fromValue(m_focused.data()));
    QQmlProperty::write(m_ring, QStringLiteral("anchors.margins"), -distance);
    // Adding the distance keeps both curves concentric: a corner of 8 gets a ring of 12. Without
    // room the ring lies on the control's own edge, with its radius unchanged.
    m_ring->setRadius(cornerRadius(*m_focused) + distance);
    m_ring->border()->setColor(OstrDazozevAppTheme::instance().colors()->primary);
    m_ring->setVisible(true);
}

void FocusRing::makeRing()
{
    m_ring = new LumoRectangle;
    m_ring->setColor(Qt::transparent);
    m_ring->border()->setWidth(ringWidth);
    m_ring->setZ(1);
}
