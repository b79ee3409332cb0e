#pragma once

#include "platform/link/MethodChannel.h"

// Prints what a window logs, and at the finest level also what it reports to analytics.
class Log
{
public:
    enum Level { Error = 0, Info = 30, Debug = 100 };

    Log(BinaryMessenger &window, QString windowName, int level);

private:
    void print(int level, const QString &tag, const QString &text) const;

    QString m_windowName;
    int m_level;
    MethodChannel m_log;
    MethodChannel m_analytics;
};
