#pragma once

#include <functional>
#include <utility>
#include <vector>

// Edits of a list that the host keeps, and whose entries it knows by their place, or by their name in the folder that it
// shows. An edit goes out only while the list here is the host's own. Otherwise it waits for the next one; so it looks up
// what it is about when it runs, never before, and does nothing when that has gone.
class HostList
{
public:
    using Action = std::function<void()>;
    // `request` asks the host to tell its list.
    HostList(Action request) : m_request(std::move(request)) {}

    void edit(Action edit)
    {
        if (m_isCurrent)
            return edit();
        m_waiting.push_back(std::move(edit));
        requestIfWanted();
    }
    bool hasWaiting() const { return !m_waiting.empty(); }
    // The host has refused to tell its list: what people were told has failed mustn't go out with a later one.
    void dropWaiting() { m_waiting.clear(); }

    // Around an edit that changes the places themselves: a list that comes before its answer may be from before.
    void beginChange()
    {
        ++m_changes;
        m_isCurrent = false;
    }
    void endChange()
    {
        --m_changes;
        // When the host has refused, it has nothing to tell by itself.
        requestIfWanted();
    }

    // The host has another list by now, and will tell it.
    void outdate() { m_isCurrent = false; }
    // The host has told its list.
    void update()
    {
        if (m_changes > 0)
            return;
        m_isCurrent = true;
        // One of them may change the places: the others then wait again.
        for (Action &waiting : std::exchange(m_waiting, {}))
            edit(std::move(waiting));
    }

private:
    void requestIfWanted()
    {
        if (m_changes == 0 && !m_waiting.empty())
            m_request();
    }

    Action m_request;
    bool m_isCurrent = true;
    int m_changes = 0;
    std::vector<Action> m_waiting;
};
