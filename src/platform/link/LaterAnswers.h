#pragma once

#include <QDeadlineTimer>
#include <QPointer>

#include <algorithm>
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
    // The request itself was refused, so there won't be another answer.
    void refuse(int place, const Answer &...answer)
    {
        const auto one =
            std::find_if(m_places.begin(), m_places.end(), [place](const Place &each) { return each.number == place; });
        if (one != m_places.end())
            give(one, answer...);
    }
    // The host has answered.
    void take(const Answer &...answer)
    {
        while (m_places.size() > 1 && m_places.front().end.hasExpired())
            m_places.pop_front();
        if (!m_places.empty())
            give(m_places.begin(), answer...);
    }

private:
    struct Place
    {
        int number;
        QPointer<QObject> context;
        Waiting answer;
        QDeadlineTimer end;
    };

    void give(typename std::deque<Place>::iterator one, const Answer &...answer)
    {
        // It may wait anew at once.
        const Place place = std::move(*one);
        m_places.erase(one);
        if (place.context)
            place.answer(answer...);
    }

    const std::chrono::milliseconds m_longest;
    std::deque<Place> m_places;
    int m_last = 0;
};
