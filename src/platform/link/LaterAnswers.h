#pragma once

#include <QDeadlineTimer>
#include <QPointer>

#include <chrono>
#include <deque>
#include <functional>

// Whoever waits for an answer that comes as a call of the host's own. Nothing ties such a call to its request, but the host
// answers in their order. So whoever has gone keeps the place, and nobody else gets that answer.
template <typename... Answer> class LaterAnswers
{
public:
    // The host may never answer one: it holds up those behind it no longer than this.
    explicit LaterAnswers(std::chrono::milliseconds longest = std::chrono::seconds(10)) : m_longest(longest) {}

    using Waiting = std::function<void(const Answer &...)>;
    // For a request that goes out now. Gives its place.
    int wait(QObject *context, Waiting answer)
    {
        m_places.push_back({++m_last, context, std::move(answer), QDeadlineTimer(m_longest)});
        return m_last;
    }
    // The request itself was refused, so there won't be an answer.
    void drop(int place)
    {
        std::erase_if(m_places, [place](const Place &one) { return one.number == place; });
    }
    // The host has answered.
    void take(const Answer &...answer)
    {
        while (m_places.size() > 1 && m_places.front().end.hasExpired())
            m_places.pop_front();
        if (m_places.empty())
            return;
        const Place first = std::move(m_places.front());
        m_places.pop_front();
        if (first.context)
            first.answer(answer...);
    }

private:
    struct Place
    {
        int number;
        QPointer<QObject> context;
        Waiting answer;
        QDeadlineTimer end;
    };
    const std::chrono::milliseconds m_longest;
    std::deque<Place> m_places;
    int m_last = 0;
};
