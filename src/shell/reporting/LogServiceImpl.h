/*
 * Sends each log line to the host over a method channel, as level, tag and message in that order,
 * without filtering.
 */
#pragma once

#include "LogService.h"

#include "platform/link/MethodChannel.h"

class LogServiceImpl : public LogService
{
public:
    explicit LogServiceImpl(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.dazozev/log")) {}

    void logMsg(int level, const QString &tag, const QString &message) override
    {
        m_channel.call(QLatin1StringView("log"), values(level, tag, message));
    }

private:
    MethodChannel m_channel;
};
