#pragma once

#include "LogService.h"

// Writes lines to the host's log under the name of one writer.
class Logger
{
public:
    Logger(QString tag, LogService &service) : m_tag(std::move(tag)), m_service(&service) {}

    void error(const QString &message) const { m_service->logMsg(0, m_tag, message); }
    void info(const QString &message) const { m_service->logMsg(30, m_tag, message); }
    void debug(const QString &message) const { m_service->logMsg(100, m_tag, message); }

private:
    QString m_tag;
    LogService *m_service;
};

// With the window's log service, so only once that is registered.
Logger createLogger(const QString &tag);
