#pragma once

#include "platform/window/Shared.h"

#include <chrono>
#include <functional>
#include <memory>

class ServerUiChannel;

// What the account's directory says of a group.
struct GroupLookupResult
{
    bool success = false;
    QString displayName;
    QString uuid;
    QString error;
};

// Asks the account's directory for a group, one at a time.
class GroupLookup : public QObject, public Shared<GroupLookup>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit GroupLookup(ServerUiChannel &serverUi, std::chrono::milliseconds longest = std::chrono::seconds(10));

    enum class By { Uuid, Name };
    using Answered = std::function<void(const GroupLookupResult &)>;
    // What has no answer in time ends with the error "timeout".
    void lookUp(By kind, const QString &text, QObject *context, const Answered &answered);

private:
    void finish(const GroupLookupResult &result);

    ServerUiChannel &m_serverUi;
    const std::chrono::milliseconds m_longest;
    int m_count = 0;
    // The last request, and whoever waits for its answer.
    std::unique_ptr<QObject> m_request;
    Answered m_answered;
};
