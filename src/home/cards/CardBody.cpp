#include "CardBody.h"

#include <private/qquickwindow_p.h>

#include <map>

namespace {

// How high the cards' contents were when they were last complete, by name.
std::map<QString, qreal> keptHeights;

} // namespace

CardBody::CardBody(QQuickItem *parent) : QQuickLoader(parent)
{
    setActive(false);
}

void CardBody::componentComplete()
{
    QQuickLoader::componentComplete();
    setImplicitHeight(keptHeights.try_emplace(m_key, m_usualHeight).first->second);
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
        keptHeights[m_key] = implicitHeight();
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
