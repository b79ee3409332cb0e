#pragma once

#include <QString>

// Where the design system reports presses. The application decides what becomes of them.
class ThemeAnalyticsService
{
public:
    virtual ~ThemeAnalyticsService() = default;
    // The event name, or else the component's key. Never empty.
    virtual void trackPress(const QString &eventName) = 0;
};
