#pragma once

#include "Automation.h"

#include "platform/link/HostLink.h"

#include <QProcess>

#include <memory>

// One window that the host has started: its process and the link to it.
class Window : public QObject
{
    Q_OBJECT

public:
    // `name` is what the console calls it.
    Window(QString name, const QStringList &arguments, QObject *parent);
    ~Window() override;

    const QString &name() const { return m_name; }
    HostLink &link() { return *m_link; }
    Automation &automation() { return *m_automation; }

    // The window may still finish what it is doing; ended() follows.
    void close();

signals:
    void ended(int exitCode);

protected:
    // To be called once every handler is installed: the window can't be answered before.
    void start();

private:
    QString m_name;
    QProcess m_process;
    int m_windowsEnd = -1;
    std::unique_ptr<HostLink> m_link;
    std::unique_ptr<Automation> m_automation;
};
