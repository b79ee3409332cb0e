#pragma once

#include <QElapsedTimer>
#include <QTimer>

#include <functional>

// Calls back once for each whole second since its start. After a pause, when the window was busy, it calls once, not
// once for each second missed.
class OneSecondTicker
{
public:
    explicit OneSecondTicker(std::function<void()> onTick);

    void start();
    void dispose();

private:
    void tick();
    void waitForNextSecond();

    std::function<void()> m_onTick;
    QElapsedTimer m_sinceStart;
    QTimer m_timer;
    qint64 m_seconds = 0;
};
