#include "CardBody.h"

#include <private/qquickwindow_p.h>

CardBody::CardBody(QQuickItem *parent) : QQuickLoader(parent)
{
    setActive(false);
    setAsynchronous(true);
    // What takes its place later comes at once.
    connect(this, &QQuickLoader::loaded, this, [this] { setAsynchronous(false); });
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
        loadNow();
}

// Everything has its place by now, and the frame isn't drawn yet.
void CardBody::beforeFrame()
{
    if (status() == Ready) {
        if (implicitHeight() != m_keptHeight) {
            m_keptHeight = implicitHeight();
            m_heights->keep(m_key, m_keptHeight);
        }
    } else if (isInSight()) {
        loadNow();
        QQuickWindowPrivate::get(window())->polishItems();
    } else {
        setActive(true);
    }
}

bool CardBody::isInSight() const
{
    const qreal top = mapToScene({}).y();
    return top < window()->height() && top + height() > 0;
}

void CardBody::loadNow()
{
    setAsynchronous(false);
    setActive(true);
}
