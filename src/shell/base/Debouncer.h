#pragma once

#include <QTimer>

#include <chrono>
#include <functional>
#include <optional>

// Lets one action of a burst through: the first at once, or the last when the burst is over.
class Debouncer
{
public:
    using Action = std::function<void()>;
    // Never one that can be set back, or a filter could stay closed for hours.
    using Clock = std::function<std::chrono::steady_clock::time_point()>;

    explicit Debouncer(std::chrono::milliseconds delay, Clock clock = &std::chrono::steady_clock::now);

    // Runs the action one delay from now, unless another one or cancel() comes first.
    void run(Action action);
    void cancel() { m_timer.stop(); }

    // Runs the action now and returns true, unless the last one that ran is less than one delay ago.
    bool runLeadingEdge(const Action &action);

private:
    std::chrono::milliseconds m_delay;
    Clock m_clock;
    QTimer m_timer;
    Action m_pending;
    std::optional<std::chrono::steady_clock::time_point> m_lastRun;
};
