#include "CardBody.h"

#include <private/qquickwindow_p.h>

CardBody::CardBody(QQuickItem *parent) : QQuickLoader(parent)
{
    setActive(false);
}

void CardBody::componentComplete()
{
    QQuickLoader::componentComplete();
    m_keptHeight = m_heights->last(m_key);
    setImplicitHeight(m_keptHeight);
    if (window())
        connect(window(), &QQuickWindow::afterAnimating, this, &CardBody::beforeFrame);
    // One that is hidden has no frames, and is to be complete when it opens.
    if (!window() || !window()->isVisible())
        setActive(true);
}

// Everything has its place by now, and the frame isn't drawn yet.
void CardBody::beforeFrame()
{
    // A page that was left is out of the window before it's gone.
    if (!window())
        return;
    if (item()) {
        if (implicitHeight() != m_keptHeight) {
            m_keptHeight = implicitHeight();
            m_heights->keep(m_key, m_keptHeight);
        }
    } else if (isInSight()) {
        setActive(true);
        QQuickWindowPrivate::get(window())->polishItems();
    } else {
        // Once that can be seen. Frames may be drawn by a thread of their own.
        connect(
            window(), &QQuickWindow::frameSwapped, this, [this] { setActive(window()); },
            Qt::ConnectionType(Qt::QueuedConnection | Qt::SingleShotConnection));
    }
}

bool CardBody::isInSight() const
{
    const qreal top = mapToScene({}).y();
    return top < window()->height() && top + height() > 0;
}
