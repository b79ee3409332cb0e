#pragma once

#include "account/SignInModel.h"
#include "shell/AnalyticsService.h"
#include "shell/LoomWindowManager.h"
#include "support/FakeHost.h"

#include <QStringList>

class RecordedAnalytics : public AnalyticsService
{
public:
    void openView(const QString &viewName) override { views.append(viewName); }
    QString lastView() const override { return views.value(views.size() - 1); }
    void recordEvent(const QString &eventName) override { events.append(eventName); }

    QStringList views;
    QStringList events;
};

// The account state with what it needs around it.
struct TestAccount
{
    explicit TestAccount(FakeHost &host)
        : window(host, [] { return std::optional(1.0); }), model(host, analytics, window)
    {
    }

    RecordedAnalytics analytics;
    LoomWindowManager window;
    SignInModel model;
};
