#include "Debouncer.h"

Debouncer::Debouncer(std::chrono::milliseconds delay, Clock clock) : m_delay(delay), m_clock(std::move(clock))
{
    m_timer.setSingleShot(true);
    m_timer.setTimerType(Qt::PreciseTimer);
    // The action may start the next run, or end this object.
    QObject::connect(&m_timer, &QTimer::timeout, &m_timer, [this] { std::exchange(m_pending, {})(); });
}

void Debouncer::run(Action action)
{
    m_pending = std::move(action);
    m_timer.start(m_delay);
}

bool Debouncer::runLeadingEdge(const Action &action)
{
    const auto now = m_clock();
    if (m_lastRun && now - *m_lastRun < m_delay)
        return false;
    m_lastRun = now;
    action();
    return true;
}
