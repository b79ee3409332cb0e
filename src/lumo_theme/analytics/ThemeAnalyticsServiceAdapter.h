#pragma once

#include "ThemeAnalyticsService.h"

#include "shell/reporting/AnalyticsService.h"

// Hands the design system's presses to the application's analytics: every one, however fast they follow each other.
class ThemeAnalyticsServiceAdapter : public ThemeAnalyticsService
{
public:
    explicit ThemeAnalyticsServiceAdapter(AnalyticsService &analytics) : m_analytics(analytics) {}

    void trackPress(const QString &eventName) override { m_analytics.recordEvent(eventName); }

private:
    AnalyticsService &m_analytics;
};
