/*
 * Keeps at most one handler for each channel name, with the owner that set it, and passes an
 * arriving message and its answer to that handler.
 */
#pragma once

#include "BinaryMessenger.h"

#include <QHash>

// The handlers of a messenger, by channel.
class MessageHandlers
{
public:
    void set(const QString &channel, const void *owner, BinaryMessenger::Handler handler)
    {
        m_handlers.insert(channel, {owner, std::move(handler)});
    }
    void remove(const QString &channel, const void *owner)
    {
        const auto found = m_handlers.constFind(channel);
        // An owner whose entry was replaced removes nothing, so its late clean-up leaves the
        // successor's handler.
        if (found != m_handlers.constEnd() && found->owner == owner)
            m_handlers.erase(found);
    }
    // False when nobody listens. A handler may replace or remove itself.
    bool handle(const QString &channel, QByteArrayView message, BinaryMessenger::Answer answer) const
    {
        // A copy, so the function that runs outlives its own entry.
        const BinaryMessenger::Handler handler = m_handlers.value(channel).handler;
        if (handler)
            handler(message, std::move(answer));
        return bool(handler);
    }

private:
    struct Entry
    {
        const void *owner = nullptr;
        BinaryMessenger::Handler handler;
    };
    QHash<QString, Entry> m_handlers;
};
