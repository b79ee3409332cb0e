#pragma once

#include <QTimer>

#include <functional>

// What the host does after a while, as if it had worked on it. Only the last of it happens.
class Later : public QTimer
{
public:
    Later()
    {
        setSingleShot(true);
        connect(this, &QTimer::timeout, this, [this] { std::exchange(m_step, {})(); });
    }

    // `steps` is how long it takes.
    void run(int steps, std::function<void()> step)
    {
        m_step = std::move(step);
        start(steps * stepTime);
    }

    // In milliseconds.
    static inline int stepTime = 800;

private:
    std::function<void()> m_step;
};
