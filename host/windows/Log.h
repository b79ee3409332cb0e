#pragma once

#include "Feature.h"

// Prints what a window logs, and at the finest level also what it reports to analytics.
class Log : public Feature
{
    Q_OBJECT

public:
    explicit Log(FeatureWindow &window);

private:
    void print(int level, const QString &tag, const QString &text) const;

    HostChannel m_log;
    HostChannel m_analytics;
};
