#pragma once

#include "Feature.h"

#include "host/console/Automation.h"
#include "platform/link/HostLink.h"

#include <QProcess>

#include <memory>

// One window that the host has started: its process, the link to it, and the features that speak to it.
class Window : public QObject
{
    Q_OBJECT

public:
    // `name` is what the console calls it.
    Window(QString name, const QStringList &arguments, HostParts &host, QObject *parent);
    ~Window() override;

    const QString &name() const { return m_features.name; }
    HostLink &link() { return *m_link; }
    Automation &automation() { return *m_automation; }
    // A window's own class makes them, from the list of its kind.
    FeatureWindow &features() { return m_features; }

    // The window may still finish what it is doing; ended() follows.
    void close();

signals:
    // Its features have told it what it has to know, and it may show itself.
    void started();
    void ended(int exitCode);

protected:
    // To be called once every feature is there: the window can't be answered before.
    void launch();

private:
    QProcess m_process;
    int m_windowsEnd = -1;
    std::unique_ptr<HostLink> m_link;
    std::unique_ptr<Automation> m_automation;
    FeatureWindow m_features;
    HostChannel m_startApp;
};
