#pragma once

#include "platform/window/Shared.h"

#include <QString>

// Reports what people use: the view they look at, and named events such as a press or a choice.
class AnalyticsService : public Shared<AnalyticsService>
{
public:
    virtual ~AnalyticsService() = default;

    virtual void openView(const QString &viewName) = 0;
    // Empty before the first one.
    virtual QString lastView() const = 0;
    virtual void recordEvent(const QString &eventName) = 0;
};
