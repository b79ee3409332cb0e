#pragma once

#include "platform/link/HostLink.h"
#include "support/FakeHost.h"
#include "support/TestProgram.h"

#include <memory>

// Starts the real program, as the host of one window that answers as it is told, and operates that window as a user
// would.
//
//     ScriptedHost host({"isAb"});
//     host.start();
//     QVERIFY(host.waitFor("startApp"));
//     QVERIFY(host.tap("signInButton"));
class ScriptedHost : public FakeHost
{
public:
    // What is to be answered from the beginning is set between this and start().
    explicit ScriptedHost(const QStringList &arguments);
    ~ScriptedHost();
    Q_DISABLE_COPY_MOVE(ScriptedHost)

    void start();
    // The window's process.
    TestProgram &window() { return m_window; }

    // Whether the window has called this, or does so in time.
    bool waitFor(const QString &method, int timeout = TestProgram::patience);
    // What has been called on these channels, in its order.
    QStringList order(const QStringList &channels) const;

    // Waits for the answer.
    Reply pushBytes(const QString &channel, QByteArrayView message) override;
    // Past every rule of the link.
    void writeRaw(const QByteArray &bytes);

    // These wait for the widget to appear. False when it doesn't, or when the window couldn't do it.
    bool tap(const QString &path);
    bool doubleClick(const QString &path);
    bool rightClick(const QString &path);
    bool setText(const QString &path, const QString &text);
    bool pressEnter(const QString &path);
    // What the widget shows now, one value a line.
    QString state(const QString &path);
    QStringList widgets();

    // Upon which the window has to end.
    void closeLink();

private:
    class Link;

    // What the window tells of the command; nothing when it couldn't carry it out.
    QVariant operate(const QString &method, const QVariantList &arguments);
    bool operateOnceShown(const QString &method, const QVariantList &arguments);

    TestProgram m_window;
    std::unique_ptr<Link> m_link;
    int m_windowsEnd = -1;
    int m_raw = -1;
};
