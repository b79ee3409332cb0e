#include "BumpScroll.h"

#include <algorithm>

namespace {

constexpr double edge = 10;

} // namespace

BumpScroll::BumpScroll(QObject *parent) : QObject(parent)
{
    m_nextStep.setSingleShot(true);
    m_nextStep.setInterval(50);
    connect(&m_nextStep, &QTimer::timeout, this, &BumpScroll::scroll);
}

void BumpScroll::pointerAt(QPointF position)
{
    // It is told again with every picture of the moving desktop.
    if (std::exchange(m_pointer, position) != position)
        scroll();
}

void BumpScroll::scroll()
{
    m_nextStep.stop();
    if (!m_enabled || !m_view)
        return;
    const QPointF before(m_view->contentX(), m_view->contentY());
    const QPointF after(scrolled(m_pointer.x(), m_view->contentWidth(), m_view->width(), before.x()),
                        scrolled(m_pointer.y(), m_view->contentHeight(), m_view->height(), before.y()));
    if (after == before)
        return;
    m_view->setContentX(after.x());
    m_view->setContentY(after.y());
    m_nextStep.start();
}

double BumpScroll::scrolled(double pointer, double content, double view, double offset) const
{
    if (content <= view)
        return 0;
    double depth = 0;
    if (pointer >= view - edge)
        depth = pointer - (view - edge) + 1;
    else if (pointer < edge)
        depth = pointer - edge;
    return std::clamp(offset + depth * m_speed, 0.0, content - view);
}
