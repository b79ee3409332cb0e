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
    const auto number = [this](const char *name) { return m_view->property(name).toReal(); };
    const QPointF before(number("contentX"), number("contentY"));
    const QPointF after(scrolled(m_pointer.x(), number("contentWidth"), m_view->width(), before.x()),
                        scrolled(m_pointer.y(), number("contentHeight"), m_view->height(), before.y()));
    if (after == before)
        return;
    m_view->setProperty("contentX", after.x());
    m_view->setProperty("contentY", after.y());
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
