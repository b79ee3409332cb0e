#pragma once

#include "host/session/WindowPlacement.h"
#include "host/windows/Window.h"
#include "host/windows/WindowFeatures.h"

// The code that somebody who wants help types into the companion app. The demo's is always the same, and nobody types it.
class SupportCode : public Feature
{
    Q_OBJECT

public:
    explicit SupportCode(FeatureWindow &window);

    void start() override { m_channel.call(QLatin1StringView("show"), true); }
    void tellCode() { m_channel.call(QLatin1StringView("displayCode"), QStringLiteral("123456789")); }

signals:
    void cancelled();

private:
    HostChannel m_channel;
};

// The window that shows it.
class SupportWindow : public Window
{
    Q_OBJECT

public:
    SupportWindow(HostParts &host, const QString &name, QObject *parent);

private:
    WindowFeatures m_common{features()};
    WindowPlacement m_placement{features()};
    SupportCode m_code{features()};
};
