#pragma once

#include "platform/window/Shared.h"

#include <QString>

// Takes the window's log lines. The host owns the log: it filters and keeps them.
class LogService : public Shared<LogService>
{
public:
    virtual ~LogService() = default;

    virtual void logMsg(int level, const QString &tag, const QString &message) = 0;
};
