/*
 * Checks texts and what surrounds them: tooltips, links, selection, scrolling, padding and styles.
 * Each test loads a small QML scene, acts on it with pointer or keys, and reads properties or
 * places back by object name. Links are also checked from the other side, by the calls that reach
 * the fake host. These calls pile up there until they are taken, so what one test leaves would
 * show in the next that looks.
 */
#include "Presses.h"
#include "shell/host_services/PortalModel.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

#include <QClipboard>
#include <QGuiApplication>

class TextTest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase()
    {
        windowHost();
        // Takes whatever was recorded until now, so that the tests begin with an empty record.
        recordedPresses();
    }

    // The whole text shows over a label that has no room for it, for as long as the pointer is there.
    void showsWhatIsCutOff()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Column {
                OverflowText { objectName: 'short'; width: 200; text: '<b>Office</b>' }
                OverflowText { objectName: 'long'; width: 60; text: '<b>reception.example.com</b>' }
            })");
        scene.hover("short");
        scene.settle();
        // This text fits into its 200, so hovering shows nothing.
        QVERIFY(!scene.find("hoverTooltip"));
        scene.hover("long");
        scene.settle();
        // The tooltip holds the text with its tags, just as the label was given it.
        QCOMPARE(scene.evaluate("hoverTooltip", "contentItem.text").toString(),
                 QStringLiteral("<b>reception.example.com</b>"));
        scene.moveTo({300, 280});
        scene.settle();
        QVERIFY(!scene.find("hoverTooltip"));

        // The same label, now wide enough: whether a tooltip shows depends on the present width,
        // not on the one it began with.
        scene.item("long").setWidth(300);
        scene.hover("long");
        scene.settle();
        QVERIFY(!scene.find("hoverTooltip"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void explainsAButton()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Item {
                width: 400; height: 300
                PrimaryButton { objectName: 'up'; y: 140; text: 'One'; tooltip: 'What it does'; tooltipMaximumWidth: 40 }
                PrimaryButton { objectName: 'down'; x: 200; y: 140; text: 'Two'; tooltip: 'What it does'; tooltipDirection: TooltipDirection.Down }
                PrimaryButton { objectName: 'none'; x: 300; y: 140; text: 'Three' }
            })");
        // Hovers over a button and returns where its tooltip is in the scene, or a null rectangle
        // if there is none.
        const auto tooltip = [&](const QString &button) {
            scene.hover(button);
            scene.settle();
            const QQuickItem *item = scene.find("lumoTooltip");
            return item ? item->mapRectToScene(item->boundingRect()) : QRectF();
        };
        // The buttons begin at y = 140. The tooltip has to end above that by default, and to begin
        // below the button if its direction is down.
        QVERIFY(tooltip("up").bottom() <= 140);
        QVERIFY(tooltip("up").width() <= 40 + 16);
        QVERIFY(tooltip("down").top() >= 172);
        QVERIFY(tooltip("none").isNull());
    }

    void followsALink()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            Column {
                id: root
                objectName: 'root'
                property int activations
                LinkedText { objectName: 'profile'; parts: [{text: 'Profile', url: 'https://example.com'}]; onActivated: ++root.activations }
                LinkedText { objectName: 'forgot'; parts: [{text: '<b>Forgot?', id: ''}]; onActivated: ++root.activations }
            })");
        // The answer is set up before the click that makes the call.
        windowHost().answer("com.ostrane.viewer/portalUri", "openUrl");
        scene.click("profile");
        scene.click("forgot");
        // Just one activation and one call to the host come from the two clicks, while both are
        // recorded as presses under their object names. The second link has no url, so there is no
        // address to hand over.
        QCOMPARE(scene.property("root", "activations").toInt(), 1);
        QCOMPARE(windowHost().take("com.ostrane.viewer/portalUri").size(), 1);
        QCOMPARE(recordedPresses(), QStringList({"profile", "forgot"}));
    }

    // All of it or nothing: by a drag, a double click or the keyboard.
    void selectsAsAWhole()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            LUMOSelectionArea {
                id: area
                objectName: 'code'
                property int copies
                text: '483-920'
                contextMenuItems: [{text: 'Copy', action: () => ++area.copies}]
                Row { Text { text: '483' } Text { text: '920' } }
            })");
        const auto selected = [&] { return scene.property("code", "selected").toBool(); };
        // A short drag within the area is enough to select all of it.
        scene.press({5, 5});
        scene.moveTo({20, 8});
        scene.release({20, 8});
        QVERIFY(selected());
        scene.key(Qt::Key_C, Qt::ControlModifier);
        // What is copied is the area's own text. Its hyphen is in neither of the two labels, so it
        // can't have been put together from them.
        QCOMPARE(QGuiApplication::clipboard()->text(), QStringLiteral("483-920"));
        scene.click("code");
        QVERIFY(!selected());
        scene.doubleClick("code");
        QVERIFY(selected());

        scene.click("code", Qt::RightButton);
        scene.settle();
        // Unlike a left click, a right click keeps the selection while it opens the menu.
        QVERIFY(selected());
        // Down goes to the single entry of the menu, and Return runs its action.
        scene.key(Qt::Key_Down);
        scene.key(Qt::Key_Return);
        QCOMPARE(scene.property("code", "copies").toInt(), 1);
        QCOMPARE(scene.warnings(), QStringList());
    }

    void scrollsByTheWheelOnly()
    {
        QmlScene scene(R"(
            import Ostrane.Widgets
            VerticalScrollView {
                objectName: 'view'
                property alias fits: few
                width: 200; maximumHeight: 75
                Repeater { id: few; model: 10; Item { implicitHeight: 20; height: 20; width: 10 } }
            })");
        // Ten items of 20 ask for 200, which the maximum height cuts to 75. So there is something
        // to scroll.
        QCOMPARE(scene.item("view").implicitHeight(), 75.0);
        const auto scrolled = [&] { return scene.property("view", "contentY").toReal(); };
        scene.press({50, 60});
        // Moves up in small steps, as a flick would. The content must stay where it is.
        for (int y = 55; y > 0; y -= 5)
            scene.moveTo({50, y});
        scene.release({50, 0});
        QCOMPARE(scrolled(), 0.0);

        // One notch of a wheel, turned down: an angle of -120 without a pixel distance.
        QWheelEvent wheel({50, 50}, {50, 50}, {}, {0, -120}, Qt::NoButton, Qt::NoModifier, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(&scene.window(), &wheel);
        // Waits for the movement, which need not have begun when sendEvent() returns.
        QTRY_VERIFY(scrolled() > 0);
        // The alias makes the repeater reachable from outside the component. Two items take 40,
        // below the maximum, so the view shrinks to fit them.
        scene.evaluate("view", "fits.model = 2");
        scene.settle();
        QCOMPARE(scene.item("view").implicitHeight(), 40.0);
    }

    void keepsThePaddingThatItIsGiven()
    {
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Column {
                LumoText { objectName: 'plain'; text: 'x' }
                LumoText { objectName: 'padded'; text: 'x'; topPadding: 20; bottomPadding: 20 }
                LumoText { objectName: 'around'; text: 'x'; padding: 5 }
            })");
        // The height of a line depends on the font, so it is measured and the others are compared
        // with it: 20 + 20 more for the one, 5 + 5 for the other.
        const qreal plain = scene.item("plain").height();
        QCOMPARE(scene.item("padded").height(), plain + 40);
        QCOMPARE(scene.item("around").height(), plain + 10);
    }

    void staysUnderlinedInAnotherStyle()
    {
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            LumoText { objectName: 'link'; text: 'x'; textStyle: Theme.typography.bodySmall(12); font.underline: true }
            )");
        // The style sets the font as a whole, and the underline is set apart from it. Both must
        // hold, whichever is applied first.
        QCOMPARE(scene.evaluate("link", "font.pixelSize").toInt(), 12);
        QVERIFY(scene.evaluate("link", "font.underline").toBool());
    }
};

TEST_CASE(TextTest)
#include "TextTest.moc"
