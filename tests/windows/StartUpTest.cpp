#include "platform/window/WindowAdaptor.h"
#include "support/ScriptedHost.h"
#include "support/TestCase.h"

#include <QRandomGenerator>

namespace {

const QString startApp = QStringLiteral("com.ostrane.dazozev/startApp");
const QString pages = QStringLiteral("com.ostrane.dazozev/appNavigationCh");
const QString decoration = QStringLiteral("com.ostrane.viewer/multiWindowManager");
const QString creation = QStringLiteral("com.ostrane.viewer/multiWindowCreation");

// A host that lets every window start.
void agree(ScriptedHost &host)
{
    host.answer(startApp, QStringLiteral("willStartApp"));
    host.answer(startApp, QStringLiteral("startApp"));
    host.answer(creation, QStringLiteral("windowCreated"));
}

void sendInitialPage(ScriptedHost &host)
{
    QVERIFY(host.waitFor(QStringLiteral("willStartApp")));
    host.push(pages, QStringLiteral("setInitialPage"), QStringLiteral("home"));
}

} // namespace

class StartUpTest : public QObject
{
    Q_OBJECT

private slots:
    void eachWindowShakesHandsInItsOrder_data()
    {
        QTest::addColumn<QStringList>("arguments");
        QTest::addColumn<QStringList>("order");
        QTest::newRow("main window") << QStringList{"isAb", "isDazozevedViewer"}
                                     << QStringList{"willStartApp", "saveCurrentPage", "startApp",
                                                    "setAlignment", "setMinSize",      "show",
                                                    "focus"};
        QTest::newRow("hidden main window")
            << QStringList{"isAb", "hidden"}
            << QStringList{"willStartApp", "saveCurrentPage", "startApp", "setAlignment", "setMinSize"};
        QTest::newRow("viewer") << QStringList{"isDazozevedViewer"}
                                << QStringList{"willStartApp", "updateExtraDecorationSize",
                                               "startApp",     "setAlignment",
                                               "show",         "focus"};
        QTest::newRow("viewer sub-window") << QStringList{"connectedViewerSubWindow", "3"}
                                           << QStringList{"show", "updateExtraDecorationSize", "windowCreated"};
    }
    void eachWindowShakesHandsInItsOrder()
    {
        QFETCH(const QStringList, arguments);
        QFETCH(const QStringList, order);
        ScriptedHost host(arguments);
        agree(host);
        host.start();
        if (order.contains("saveCurrentPage")) {
            // The host decides when the main window goes on.
            QVERIFY(!host.waitFor(QStringLiteral("startApp"), 500));
            sendInitialPage(host);
        }
        QVERIFY(host.waitFor(order.last()));
        QTest::qWait(200);

        // The prompts of a session see to its window's size themselves.
        if (!arguments.contains("isAb"))
            host.calls.removeIf([](const FakeHost::Call &call) { return call.method == u"setMinSize"; });
        QStringList seen = host.order({startApp, pages, decoration, creation, WindowAdaptor::channel});
        // What the window's views ask about it comes when they are there.
        seen.removeAll("getGeometry");
        seen.removeAll("setTitle");
        seen.removeAll("updateWindowData");
        QCOMPARE(seen, order);

        const QHash<QString, QVariant> told{
            {"saveCurrentPage", "home"},
            {"setAlignment", QVariantList{0.0, 0.0}},
            {"setMinSize", QVariantList{1.0, 800.0, 500.0}},
            {"updateExtraDecorationSize", QVariantList{arguments.value(1).toInt(), 0.0, 30.0}},
            {"windowCreated", 3},
        };
        for (const FakeHost::Call &call : std::as_const(host.calls)) {
            if (told.contains(call.method))
                QCOMPARE(call.argument, told.value(call.method));
        }
    }

    void theHostDecidesWhetherAWindowIsShown_data()
    {
        QTest::addColumn<QString>("kind");
        QTest::addColumn<bool>("refused");
        for (const char *kind : {"isAb", "isDazozevedViewer"}) {
            QTest::addRow("%s refused", kind) << kind << true;
            QTest::addRow("%s later", kind) << kind << false;
        }
    }
    void theHostDecidesWhetherAWindowIsShown()
    {
        QFETCH(const QString, kind);
        QFETCH(const bool, refused);
        ScriptedHost host({kind});
        agree(host);
        if (refused)
            host.refuse(startApp, QStringLiteral("startApp"), QStringLiteral("not now"));
        else
            host.hold(startApp, QStringLiteral("startApp"));
        host.start();
        if (kind == u"isAb")
            sendInitialPage(host);
        QVERIFY(host.waitFor(QStringLiteral("startApp")));
        QTest::qWait(500);
        for (const char *command : {"setAlignment", "setPosition", "setSize", "show", "focus"})
            QVERIFY2(!host.waitFor(command, 0), command);
        if (!refused) {
            host.release();
            QVERIFY(host.waitFor(QStringLiteral("focus")));
        }
    }

    // Where a window stands, and whether it has the keyboard, is no reason to go without it.
    void aRefusedWindowCommandHoldsNothingUp()
    {
        for (const QStringList &arguments : {QStringList{"isAb"}, {"connectedViewerSubWindow", "3"}}) {
            ScriptedHost host(arguments);
            agree(host);
            for (const char *command : {"setAlignment", "setMinSize", "show", "focus"})
                host.refuse(WindowAdaptor::channel, QString::fromLatin1(command), QStringLiteral("not now"));
            host.start();
            if (arguments.contains("isAb")) {
                sendInitialPage(host);
                host.push(QStringLiteral("com.ostrane.dazozev/signInChannel"), QStringLiteral("signInSignedIn"),
                          QVariantList{"Ada Ek", "Ada", "Ek", "ada@example.com"});
                QVERIFY(host.tap(QStringLiteral("sideBarHomeButton")));
            } else {
                QVERIFY(host.waitFor(QStringLiteral("windowCreated")));
            }
            QVERIFY(host.window().waitForConsole(QStringLiteral("refuses the window's \"show\"")));
        }
    }

    void aThemeThatComesDuringTheStartCounts()
    {
        ScriptedHost host({"isAb", "--theme=1"});
        agree(host);
        host.start();
        QVERIFY(host.waitFor(QStringLiteral("willStartApp")));
        QVERIFY(host.push(QStringLiteral("com.ostrane.dazozev/theme"), QStringLiteral("updateTheme"), 2).handled);
    }

    void aSessionsWindowTellsOfItsFocusAndItsEnd()
    {
        ScriptedHost host({"isDazozevedViewer"});
        agree(host);
        host.start();
        QVERIFY(host.waitFor(QStringLiteral("clientSurfaceResized")));
        host.calls.clear();
        host.push(WindowAdaptor::channel, QStringLiteral("focus"));
        host.push(WindowAdaptor::channel, QStringLiteral("close"));
        QVERIFY(host.waitFor(QStringLiteral("close")));
        // The models of a session are there before its services, and hear of everything first.
        QStringList seen = host.order({QStringLiteral("com.ostrane.dazozev/analytics"),
                                       QStringLiteral("com.ostrane.viewer/windowEventsCh"),
                                       QStringLiteral("com.ostrane.dazozev/allowDazozevionD2C")});
        // A slow window finds its place meanwhile.
        seen.removeAll("windowMoved");
        seen.removeAll("clientSurfaceResized");
        QCOMPARE(seen, QStringList({"view", "windowFocused", "windowClosed", "close"}));
        QCOMPARE(host.take(QStringLiteral("com.ostrane.dazozev/analytics")).value(0).argument, "connectedSession");
    }

    void everyWindowShowsTheHostsMessages()
    {
        const QString messages = QStringLiteral("com.ostrane.viewer/msgBoxChannel");
        for (const char *kind : {"isAb", "isDazozevedViewer"}) {
            ScriptedHost host({kind});
            agree(host);
            host.start();
            if (kind == QByteArrayView("isAb"))
                sendInitialPage(host);
            QVERIFY(host.waitFor(QStringLiteral("focus")));
            // The host has its answer only once the user has given one.
            QTimer::singleShot(0, this, [&] { QVERIFY(host.tap(QStringLiteral("msgBoxDialogKey.dialogYesButton"))); });
            QVERIFY(host.push(messages, QStringLiteral("show"), QVariantMap{{"msg", "Hello"}}).answered);
            QCOMPARE(host.take(messages).value(0).argument, true);
        }
    }

    // On whatever page somebody is by then.
    void aRefusalIsTold()
    {
        const QString serverUi = QStringLiteral("com.ostrane.dazozev/serverUi");
        ScriptedHost host({"isAb", "hasInbound"});
        agree(host);
        host.answer(serverUi, QStringLiteral("disconnect"));
        host.hold(serverUi, QStringLiteral("disconnect"));
        host.start();
        QVERIFY(host.waitFor(QStringLiteral("willStartApp")));
        host.push(pages, QStringLiteral("setInitialPage"), QStringLiteral("myDevice"));
        QVERIFY(host.waitFor(QStringLiteral("focus")));
        host.push(QStringLiteral("com.ostrane.dazozev/signInChannel"), QStringLiteral("signInSignedIn"),
                  QVariantList{"Ada Ek", "Ada", "Ek", "ada@example.com"});
        host.push(QStringLiteral("com.ostrane.dazozev/serverStartStopCh"), QStringLiteral("started"));
        host.push(serverUi, QStringLiteral("updateDazozevionInfo"),
                  QVariantList{true,
                               QVariantMap{{"userType", "ann"},
                                           {"peerDisplayAddr", "<b>ann</b>"},
                                           {"permissions", ""},
                                           {"peerAddr", "1"},
                                           {"localAddr", "2"}}});
        QVERIFY(host.tap(QStringLiteral("myDeviceDisconnectPeer_0")));
        QVERIFY(host.waitFor(QStringLiteral("disconnect")));
        host.refuse(serverUi, QStringLiteral("disconnect"), QStringLiteral("Not today."));
        QVERIFY(host.tap(QStringLiteral("sideBarHomeButton")));
        QVERIFY(!host.state(QStringLiteral("messageBody")).startsWith(u"shown 1"));
        host.release();
        const QString words =
            QStringLiteral("<b>ann</b>: that didn't work. Everything is as it was before. Not today.");
        QTRY_VERIFY2(host.state(QStringLiteral("messageBody")).contains(words),
                     qPrintable(host.state(QStringLiteral("messageBody"))));
    }

    void aSubWindowWithoutANumberEnds()
    {
        for (const QStringList &arguments :
             {QStringList{}, {""}, {"x"}, {"0x3"}, {"3.5"}, {"99999999999999999999"}, {"--theme=1", "3"}}) {
            ScriptedHost host(QStringList{"connectedViewerSubWindow"} + arguments);
            agree(host);
            host.start();
            const int exitCode = host.window().waitForEnd();
            QVERIFY2(exitCode > 0, qPrintable(arguments.join(u' ')));
            QVERIFY(!host.window().console().isEmpty());
            QCOMPARE(host.order({decoration, creation, WindowAdaptor::channel}), QStringList());
        }
    }

    void withoutAHostThereIsNothingToStart()
    {
        for (const char *descriptor : {"", "none", "999"}) {
            TestProgram program(QStringLiteral("ostrane-rarirev"), {"isAb"});
            program.environment.insert(QStringLiteral("OSTRANE_HOST_FD"), QString::fromLatin1(descriptor));
            program.start();
            QCOMPARE(program.waitForEnd(), 2);
            QCOMPARE(program.console().count(u'\n'), 1);
            QVERIFY(program.console().contains(u"./run"));
        }
    }

    void theHostsLogHasWhatTheConsoleSays()
    {
        ScriptedHost host({"isAb"});
        agree(host);
        host.start();
        QVERIFY(host.waitFor(QStringLiteral("willStartApp")));
        const QString outbound = QStringLiteral("com.ostrane.dazozev/obConns");
        QVERIFY(!host.push(outbound, QStringLiteral("paramChanged"), 1).error.isEmpty());
        QVERIFY(host.waitFor(QStringLiteral("log")));
        const QVariantList line = host.take(QStringLiteral("com.ostrane.dazozev/log")).last().argument.toList();
        QCOMPARE(line.value(1), QVariant("Qt"));
        QVERIFY(host.window().console().contains(line.value(2).toString()));
    }

    void aBrokenLinkEndsTheWindow()
    {
        ScriptedHost host({"isAb"});
        agree(host);
        host.start();
        QVERIFY(host.waitFor(QStringLiteral("willStartApp")));
        host.writeRaw(QByteArray::fromHex("0100000063"));
        QCOMPARE(host.window().waitForEnd(), 3);
        QCOMPARE(host.window().console().count(u'\n'), 1);
    }

    void randomBytesOnTheLinkOnlyEndTheWindow()
    {
        QRandomGenerator random(1);
        for (int i = 0; i < 10; ++i) {
            ScriptedHost host({"isDazozevedViewer"});
            agree(host);
            host.start();
            if (i % 2)
                QVERIFY(host.waitFor(QStringLiteral("startApp")));
            QByteArray bytes(100'000, Qt::Uninitialized);
            random.fillRange(reinterpret_cast<quint32 *>(bytes.data()), bytes.size() / 4);
            // A length that lets some of it be read.
            if (i % 3)
                bytes.replace(0, 5, QByteArray::fromHex("40000000") + char(i));
            host.writeRaw(bytes);
            host.closeLink();
            const int exitCode = host.window().waitForEnd();
            QVERIFY2(exitCode == 0 || exitCode == 3, qPrintable(QString::number(exitCode)));
        }
    }
};

TEST_CASE(StartUpTest)
#include "StartUpTest.moc"
