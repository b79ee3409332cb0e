#include "TestCode.h"

#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

#include <QClipboard>
#include <QGuiApplication>

namespace {

// The window's own, which the views look for.
TestCode &window()
{
    static auto *const window = new TestCode(windowHost());
    return *window;
}

} // namespace

// Typing a code, reading one out, and letting somebody in.
class CodePageTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase()
    {
        TestCode &page = window();
        page.host.push("com.ostrane.dazozev/obConns", "paramChanged", true);
        page.host.push("com.ostrane.dazozev/ibConns", "paramChanged", true);
    }
    void init()
    {
        window().turnOn();
        windowHost().calls.clear();
    }

    void connectsByACodeThatIsTypedOrPasted()
    {
        QmlScene scene("import Ostrane.CodeDazozev\n CodeDazozev { width: 900; height: 500 }", QSize(900, 500));
        QVERIFY(!scene.property("codeEntrySubmit", "enabled").toBool());
        scene.click("codeEntryBox1");
        scene.type("12345x6789");
        QCOMPARE(scene.focused(), "codeEntryBox9");
        scene.key(Qt::Key_Home);
        scene.type("9");
        QCOMPARE(scene.focused(), "codeEntryBox2");
        scene.click("codeEntrySubmit");
        QCOMPARE(windowHost().take(outgoingChannel).first().argument,
                 QVariant(QVariantList{"[codeconnect:923456789]", false}));
        QCOMPARE(scene.property("codeEntryBox1", "text"), "");

        scene.click("codeEntryBox1");
        QGuiApplication::clipboard()->setText("111 - 222 - 333");
        scene.key(Qt::Key_V, Qt::ControlModifier);
        QCOMPARE(scene.property("codeEntryBox9", "text"), "3");
        scene.key(Qt::Key_Return);
        QCOMPARE(windowHost().take(outgoingChannel).first().argument,
                 QVariant(QVariantList{"[codeconnect:111222333]", false}));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void keepsTheBoxesOfACodeOnOneLine()
    {
        QmlScene scene("import Ostrane.CodeDazozev\n CodeDazozev { height: 500 }", QSize(1200, 500));
        for (int width = 480; width <= 1200; width += 24) {
            scene.root()->setProperty("width", width);
            QCOMPARE(scene.centre("codeEntryBox9").y(), scene.centre("codeEntryBox1").y());
        }
    }

    void showsThisComputersCode()
    {
        QmlScene scene("import Ostrane.CodeDazozev\n CodeDazozev { width: 900; height: 500 }", QSize(900, 500));
        QVERIFY(scene.find("inboundCodeDazozevWaitingText"));
        window().makeCode();
        QCOMPARE(scene.property("codeValue", "text"), "123 - 456 - 789");
        scene.click("codeDazozevCopyCodeButton");
        QCOMPARE(QGuiApplication::clipboard()->text(), "123 - 456 - 789");

        windowHost().push(codeChannel, "codeDazozevError", "no network");
        QVERIFY(!scene.find("codeDisplay"));
        scene.click("inboundCodeDazozevTryAgainButton");
        QVERIFY(scene.find("inboundCodeDazozevWaitingText"));

        // Without the server there is a question first.
        windowHost().push(codeChannel, "codeDazozevError", "no network");
        windowHost().push(serverChannel, "stopped");
        window().allow(true);
        windowHost().push(codeChannel, "codeDazozevError", "no network");
        QTest::qWait(1000);
        windowHost().take(serverChannel);
        scene.click("inboundCodeDazozevTryAgainButton");
        scene.settle();
        scene.click("turnOnMyDeviceDialogAccept");
        QCOMPARE(windowHost().methods(serverChannel), QStringList("start"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void asksOnceForEachRequest()
    {
        QmlScene scene("import Ostrane.CodeDazozev\n CodeDazozevNotices {}", QSize(900, 800));
        TestCode &page = window();
        page.ask("<b>Ann</b>", "ann@example.com");
        scene.settle();
        QCOMPARE(scene.property("queryDialogName", "text"), "<b>Ann</b>");
        QVERIFY(!scene.property("queryDialogAccept", "enabled").toBool());
        scene.click("queryDialogTermsAccepted");
        QVERIFY(scene.property("queryDialogAccept", "enabled").toBool());

        // Bob takes her place, and nobody has agreed to anything about him.
        page.ask("Bob", "bob@example.com");
        scene.settle();
        QCOMPARE(scene.property("queryDialogName", "text"), "Bob");
        QVERIFY(!scene.property("queryDialogAccept", "enabled").toBool());
        scene.click("queryDialogTermsAccepted");
        scene.click("queryDialogAccept");
        scene.settle();
        QVERIFY(!scene.find("queryConnDialog"));
        QCOMPARE(page.answers(), QVariantList{true});

        page.ask("Ann", "ann@example.com");
        scene.settle();
        windowHost().push(queryChannel, "codeDazozevQueryCancel");
        scene.settle();
        QVERIFY(!scene.find("queryConnDialog"));
        QCOMPARE(page.answers(), QVariantList{false});
        // Nor does a view that comes late ask about her.
        QmlScene late("import Ostrane.CodeDazozev\n CodeDazozevNotices {}", QSize(900, 800));
        late.settle();
        QVERIFY(!late.find("queryConnDialog"));
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(CodePageTest)
#include "CodePageTest.moc"
