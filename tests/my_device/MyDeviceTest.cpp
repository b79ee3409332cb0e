/*
 * Drives the switch, the list of connections and the page of a computer that runs as a server,
 * with a fake host at the other end. Tests push the host's reports over two channels, one for the
 * switch and one for the rest, and then look at the model, its signals and the calls that went
 * back. One set of modules is built on first use and shared by the tests, so init has to bring the
 * switch back to off and empty the record of calls before each of them.
 */
#include "my_device/MyDeviceModule.h"
#include "notifications/NotificationsModule.h"
#include "platform/window/WindowAdaptor.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

#include <QSignalSpy>

namespace {

const QString switchChannel = QStringLiteral("com.ostrane.dazozev/serverStartStopCh");
const QString uiChannel = QStringLiteral("com.ostrane.dazozev/serverUi");

// Equal addresses give equal maps, as the peer's address is the given one with ::1 added and the
// local one is fixed. The list test needs this to report the same connection twice.
QVariantMap connection(const QString &address)
{
    return {{"userType", "robin"},
            {"peerDisplayAddr", address},
            {"permissions", "Full access"},
            {"peerAddr", address + "::1"},
            {"localAddr", "192.0.2.1::5900"}};
}

// The window's own, which the views look for.
struct ThisComputer
{
    FakeHost &host = windowHost();
    // Members are initialised in the order of their declaration, so the flag is set before the
    // shell and the modules below are built. The comma expression makes the value true whatever
    // init returns.
    bool isServer = (FeatureFlags::init({QStringLiteral("hasInbound")}), true);
    MainShellModule shell{windowParts()};
    NotificationsModule notifications{windowParts(), shell};
    MyDeviceModule module{windowParts(), shell};
    MyDeviceServer &server = *module.server;
};
ThisComputer &computer()
{
    // Created by the first call and never deleted, so the modules aren't taken down when the
    // program ends.
    static auto *const computer = new ThisComputer;
    return *computer;
}

} // namespace

// This computer as a server.
class MyDeviceTest : public QObject
{
    Q_OBJECT

private:
    FakeHost &host = windowHost();
    MyDeviceModel &model = computer().server.device;

    void push(const char *report) { host.push(switchChannel, report); }
    void pushUi(const char *method, const QVariant &argument) { host.push(uiChannel, method, argument); }

private slots:
    void init()
    {
        host.answer(switchChannel, "start");
        host.answer(switchChannel, "stop");
        // The model is shared, so a server left on by one test would still be on in the next. The
        // report also clears the connections.
        push("stopped");
        host.calls.clear();
    }

    void isSwitchedOnAndOff()
    {
        model.toggleMyDevice();
        // The second press comes while the first is still under way and is dropped: the host gets
        // one start, not two.
        model.toggleMyDevice();
        QVERIFY(model.isStarting());
        QCOMPARE(host.methods(switchChannel), QStringList("start"));
        push("started");
        QVERIFY(model.isOn() && !model.isBusy());

        model.toggleMyDevice();
        QVERIFY(model.asksToStop());
        model.confirmStop(false);
        QVERIFY(model.isOn() && !model.asksToStop());
        model.toggleMyDevice();
        model.confirmStop(true);
        QVERIFY(model.isStopping());
        QCOMPARE(host.methods(switchChannel), (QStringList{"start", "stop"}));
        // A server that was to stop takes its connection along.
        QSignalSpy failed(&computer().server.startStop, &ServerStartStopService::failed);
        // The server was already stopping, so this report counts as the end of that: the model is
        // off and idle, and failed isn't emitted.
        push("serverDazozevionFailed");
        QVERIFY(!model.isOn() && !model.isBusy());
        QCOMPARE(failed.size(), 0);

        // It went off while somebody was thinking about that.
        push("started");
        model.toggleMyDevice();
        push("serverDazozevionFailed");
        QVERIFY(!model.asksToStop());
        // The report has withdrawn the question, so a late yes must not send a stop for a server
        // that is off.
        model.confirmStop(true);
        QVERIFY(!model.isBusy());
    }

    void tellsWhenItCouldNotBeSwitched()
    {
        QSignalSpy notStarted(&model, &MyDeviceModel::failedToStart);
        QSignalSpy notStopped(&model, &MyDeviceModel::failedToStop);
        // Somebody else wanted that.
        push("failedToStart");
        QCOMPARE(notStarted.size(), 0);

        model.toggleMyDevice();
        push("failedToStart");
        QVERIFY(!model.isOn() && !model.isBusy());
        QCOMPARE(notStarted.size(), 1);

        // The request doesn't even arrive.
        host.refuse(switchChannel, "start", "no host");
        // An error in reply to the call itself has to end the busy state too, without any report
        // from the host.
        model.toggleMyDevice();
        QVERIFY(!model.isOn() && !model.isBusy());
        QCOMPARE(notStarted.size(), 2);
        push("started");
        host.refuse(switchChannel, "stop", "no host");
        model.toggleMyDevice();
        model.confirmStop(true);
        QVERIFY(model.isOn() && !model.isBusy());
        QCOMPARE(notStopped.size(), 1);
    }

    void listsWhoIsConnected()
    {
        push("started");
        MyDeviceActiveDazozevionsModel &peers = computer().server.connections;
        pushUi("updateDazozevionInfo", values(true, connection("198.51.100.1")));
        // Equal to the one before, and still a row of its own, so there are three with the next.
        // The incomplete one is answered with an error and changes nothing.
        pushUi("updateDazozevionInfo", values(true, connection("198.51.100.1")));
        pushUi("updateDazozevionInfo", values(true, connection("198.51.100.2")));
        QVariantMap incomplete = connection("198.51.100.2");
        incomplete.remove("localAddr");
        QVERIFY(!host.push(uiChannel, "updateDazozevionInfo", values(false, incomplete)).error.isEmpty());
        QCOMPARE(peers.rowCount(), 3);
        // Takes away one of the two equal rows, not both. The unknown address after it matches
        // nothing, so 3 rows become 2.
        pushUi("updateDazozevionInfo", values(false, connection("198.51.100.1")));
        pushUi("updateDazozevionInfo", values(false, connection("198.51.100.9")));
        QCOMPARE(peers.rowCount(), 2);
        host.calls.clear();
        // The request names the connection by its peer and local addresses. The row stays until
        // the host reports the connection as gone, so there are still 2.
        peers.disconnectPeer(peers.connections().last());
        QCOMPARE(host.take(uiChannel).first().argument, QVariant(QVariantList{"198.51.100.2::1", "192.0.2.1::5900"}));
        QCOMPARE(peers.rowCount(), 2);
        push("stopped");
        QVERIFY(!peers.hasActiveConns());
    }

    void showsThePageOfThisComputer()
    {
        QmlScene scene("import Ostrane.MyDevice\n Item { width: 1000; height: 700\n"
                       " MyDevice { anchors.fill: parent }\n MyDeviceNotices {} }",
                       QSize(1000, 700));
        scene.click("myDeviceOffButton");
        QCOMPARE(host.methods(switchChannel), QStringList("start"));
        scene.settle();
        QVERIFY(scene.find("myDeviceLoadingText"));
        push("started");
        pushUi("updateServerDetails",
               QVariantList{"desk",
                            "<b>Ready</b> <img src='http://example.com/x.png'><a href='https://example.com'>"
                            "help</a><script>bad</script>"});
        pushUi("updateOtherWaysToDazozev", QVariantList{"192.0.2.1", 5900});
        pushUi("updateDazozevionInfo", values(true, connection("198.51.100.1")));
        scene.settle();
        QCOMPARE(scene.property("myDeviceOtherWays", "text"), "192.0.2.1\n5900");
        // Nothing of it loads anything.
        const QString details = scene.property("myDeviceDetailsText", "text").toString();
        QVERIFY(details.contains("Ready"));
        QVERIFY(!details.contains("<img") && !details.contains("script"));

        // However many there are, nothing lies over the buttons that end their rows.
        for (int i = 2; i < 20; ++i)
            pushUi("updateDazozevionInfo", values(true, connection(QStringLiteral("198.51.100.%1").arg(i))));
        scene.settle();
        host.calls.clear();
        const QQuickItem &button = scene.item("myDeviceDisconnectPeer_0");
        // There are 19 rows by now, one from before and 18 from the loop. The click lands 2 pixels
        // inside the button's right edge, where anything drawn along the side of the list would
        // catch it first.
        scene.clickAt(button.mapToScene({button.width() - 2, button.height() / 2}).toPoint());
        QCOMPARE(host.methods(uiChannel), QStringList("disconnect"));
        // Whoever thinks better of it finds the keyboard where it was.
        scene.item("myDeviceSwitch").forceActiveFocus(Qt::TabFocusReason);
        // Space on the focused switch only raises the question, and Escape leaves it unanswered,
        // so the host is sent no stop until the dialog is confirmed further down.
        scene.key(Qt::Key_Space);
        scene.settle();
        QVERIFY(scene.find("myDeviceStopWarningDialogConfirmButton"));
        scene.key(Qt::Key_Escape);
        scene.settle();
        QCOMPARE(scene.focused(), "myDeviceSwitch");

        // A second press within a second is an impatient one.
        QTest::qWait(1000);
        scene.click("myDeviceSwitch");
        scene.settle();
        scene.click("myDeviceStopWarningDialogConfirmButton");
        QCOMPARE(host.methods(switchChannel), QStringList("stop"));
        push("failedToStop");
        scene.settle();
        scene.click("dialogYesButton");
        scene.settle();
        QVERIFY(scene.property("myDeviceSwitch", "value").toBool());
        // The card about codes is a later module's.
        QStringList warnings = scene.warnings();
        warnings.removeIf([](const QString &warning) { return warning.contains("MyDeviceCodeDazozev.qml"); });
        QCOMPARE(warnings, QStringList());
    }
};

TEST_CASE(MyDeviceTest)
#include "MyDeviceTest.moc"
