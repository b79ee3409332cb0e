#pragma once

#include <QProcess>
#include <QStringList>
#include <QTemporaryDir>

// One of the built programs, started without a display, in a home of its own. Whatever QML or a sanitizer complains of on
// its console fails the test, as does a call that the bundled host doesn't know, a crash, an end with another code than 0 that the test hasn't asked for, and a
// program that still runs when the test is over.
class TestProgram
{
public:
    // How long to wait for what a program does at once, unless the machine has much else to do.
    static constexpr int patience = 90'000;

    TestProgram(const QString &name, const QStringList &arguments);
    ~TestProgram();
    Q_DISABLE_COPY_MOVE(TestProgram)

    // Its home, and where it puts temporary files.
    QString home() const { return m_home.path(); }
    // To be changed before the start.
    QProcessEnvironment environment;
    void start(std::function<void()> inNewProcess = {});
    bool isRunning() const { return m_process.state() != QProcess::NotRunning; }
    qint64 processId() const { return m_process.processId(); }
    void write(const QByteArray &input) { m_process.write(input); }
    // As if it had crashed, but as asked.
    void kill();

    // What it has printed; of very much only the end.
    const QString &console() const { return m_console; }
    bool waitForConsole(const QString &text);
    // The exit code, once the program has ended by itself; -1 for a crash or when it doesn't end.
    int waitForEnd();

private:
    void readConsole();

    QTemporaryDir m_home;
    QString m_name;
    QString m_console;
    QByteArray m_unfinishedLine;
    QStringList m_complaints;
    bool m_endIsExpected = false;
    bool m_isKilled = false;
    QProcess m_process;
};
