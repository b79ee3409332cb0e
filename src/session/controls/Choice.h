#pragma once

#include "platform/link/MethodReply.h"

#include <functional>
#include <memory>

// What people choose and the host carries out. It shows at once, and is taken back if the host refuses.
template <typename Value> class Choice
{
public:
    // `changed` runs when another value shows.
    explicit Choice(std::function<void()> changed, const Value &first = {})
        : m_changed(std::move(changed)), m_shown(first), m_inForce(first)
    {
    }

    const Value &shown() const { return m_shown; }

    // The host's own word, which is newer than any answer that is still to come.
    void follow(const Value &value)
    {
        m_waiting = std::make_shared<int>(0);
        m_inForce = value;
        show(value);
    }

    // Gives what takes the host's answer: `m_channel.order(method, value, name, this, m_choice.choose(value))`.
    std::function<void(const MethodReply &)> choose(const Value &value)
    {
        ++*m_waiting;
        show(value);
        return [this, value, asked = std::weak_ptr(m_waiting)](const MethodReply &reply) {
            const std::shared_ptr<int> waiting = asked.lock();
            if (!waiting)
                return;
            if (reply.isSuccess())
                m_inForce = value;
            // Until then the last choice shows, whatever became of those before it.
            if (--*waiting == 0)
                show(m_inForce);
        };
    }

private:
    void show(const Value &value)
    {
        if (m_shown == value)
            return;
        m_shown = value;
        m_changed();
    }

    std::function<void()> m_changed;
    Value m_shown;
    Value m_inForce;
    // How many choices since the host's last word it hasn't answered.
    std::shared_ptr<int> m_waiting = std::make_shared<int>(0);
};
