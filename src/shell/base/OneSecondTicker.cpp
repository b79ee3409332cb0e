/*
 * Arms a single-shot timer anew for each whole second of one running clock, so that late ticks
 * don't add up.
 */
#include "OneSecondTicker.h"

OneSecondTicker::OneSecondTicker(std::function<void()> onTick) : m_onTick(std::move(onTick))
{
    m_timer.setSingleShot(true);
    m_timer.setTimerType(Qt::PreciseTimer);
    QObject::connect(&m_timer, &QTimer::timeout, &m_timer, [this] { tick(); });
}

void OneSecondTicker::start()
{
    m_sinceStart.start();
    m_seconds = 0;
    waitForNextSecond();
}

void OneSecondTicker::dispose()
{
    m_timer.stop();
}

void OneSecondTicker::tick()
{
    const qint64 seconds = m_sinceStart.elapsed() / 1000;
    // A timer that fires a little early finds the same second and just waits again.
    const bool isNew = seconds > m_seconds;
    m_seconds = seconds;
    waitForNextSecond();
    // Last, and from a copy: a countdown that ends deletes its ticker.
    const std::function<void()> onTick = m_onTick;
    if (isNew)
        onTick();
}

void OneSecondTicker::waitForNextSecond()
{
    // 2300 ms after the start this waits 700.
    m_timer.start(int(1000 - m_sinceStart.elapsed() % 1000));
}
