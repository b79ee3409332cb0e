#pragma once

#include "HostParts.h"

#include <QObject>

class MainWindow;
class Session;
class Window;

// Starts the windows and ends them. It runs as long as one of them is open.
class Host : public QObject
{
    Q_OBJECT

public:
    explicit Host(const Options &options);
    ~Host() override;

    // In the order in which they were opened.
    const QList<Window *> &windows() const { return m_windows; }
    Window *window(const QString &name) const;

    // Opens a session with a computer of the address book; see Session for `direct`. False when there is none.
    bool connectTo(const QString &uuid, bool direct);
    void quit(int exitCode);

signals:
    // The main window is there.
    void started();

private:
    void add(Window *window);
    void connectToAddress(const QString &address, const QString &name);
    void openInvitedSession(QObject *visit);
    Session *openSession(const Device &device, bool direct);

    HostParts m_parts;
    QList<Window *> m_windows;
    MainWindow *m_main = nullptr;
    int m_sessions = 0;
    int m_supports = 0;
    int m_exitCode = 0;
};
