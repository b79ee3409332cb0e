/*
 * Passes views, events and nothing else on to the host over a method channel. The last view is
 * remembered here as it is sent, so lastView() answers without asking the host.
 */
#pragma once

#include "AnalyticsService.h"

#include "platform/link/MethodChannel.h"

class AnalyticsServiceImpl : public AnalyticsService
{
public:
    explicit AnalyticsServiceImpl(BinaryMessenger &host)
        : m_channel(host, QStringLiteral("com.ostrane.dazozev/analytics"))
    {
    }

    void openView(const QString &viewName) override
    {
        m_lastView = viewName;
        m_channel.call(QLatin1StringView("view"), viewName);
    }
    QString lastView() const override { return m_lastView; }
    void recordEvent(const QString &eventName) override { m_channel.call(QLatin1StringView("recordEvent"), eventName); }

private:
    MethodChannel m_channel;
    QString m_lastView;
};
