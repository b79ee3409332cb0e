/*
 * Gives a module under test its surroundings without a real window: the caller's fake host,
 * preferences in a temporary folder, and analytics that only record. The members are built in the
 * order they are declared, and parts refers to those above it.
 */
#pragma once

#include "platform/storage/StorageManager.h"
#include "shell/WindowParts.h"
#include "shell/reporting/AnalyticsService.h"
#include "shell/window/LoomWindowManager.h"
#include "support/FakeHost.h"

#include <QStringList>
#include <QTemporaryDir>

class RecordedAnalytics : public AnalyticsService
{
public:
    void openView(const QString &viewName) override { views.append(viewName); }
    // With no view yet the index is -1, for which value() gives an empty string.
    QString lastView() const override { return views.value(views.size() - 1); }
    void recordEvent(const QString &eventName) override { events.append(eventName); }

    QStringList views;
    QStringList events;
};

// What a module's objects are made of, around a host that remembers.
struct TestWindow
{
    explicit TestWindow(FakeHost &host, const QString &preferencesFile = {})
        : host(host), preferences(preferencesFile.isEmpty() ? folder.filePath("preferences") : preferencesFile)
    {
        preferences.init();
    }

    FakeHost &host;
    QTemporaryDir folder;
    StorageManager preferences;
    RecordedAnalytics analytics;
    LoomWindowManager window{host, [] { return std::optional(1.0); }};
    const WindowParts parts{host, window, preferences, analytics};
};
