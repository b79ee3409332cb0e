#pragma once

#include "Camera.h"

#include <QObject>
#include <QQueue>
#include <QSocketNotifier>

class Command;
class Host;
class Window;

// Carries out the commands that a person or a script gives the host, one after another: operating a window as its user
// would, and playing single messages to it.
class Script : public QObject
{
    Q_OBJECT

public:
    explicit Script(Host &host);

    static QString help();

    void add(const QString &line);
    // Commands on standard input, as they come.
    void readInput();
    int failures() const { return m_failures; }

signals:
    // Nothing is left to do for now.
    void idle();

private:
    void next();
    void run(const QString &line);
    void run(const Command &command, const QString &rest);
    // Every command ends in one of these.
    void succeed(const QString &answer = {});
    void fail(const QString &reason);

    void choose(const QString &name, int triesLeft);
    void operate(const QString &method, const QStringList &arguments, int triesLeft);
    void push(const QString &channel, const QString &method, const QString &argument);
    Window *window() const;

    Host &m_host;
    QString m_windowName;
    QQueue<QString> m_lines;
    bool m_busy = false;
    int m_failures = 0;
    Camera m_camera;
    QSocketNotifier m_input;
    QByteArray m_typed;
};
