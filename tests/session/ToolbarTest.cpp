#include "SessionScene.h"

#include "connection/PromptModels.h"
#include "support/TestCase.h"

#include <QAccessible>

#include <private/qguiapplication_p.h>
#include <qpa/qplatformaccessibility.h>
#include <qpa/qplatformintegration.h>

using namespace SessionChannels;
using namespace SessionScene;

// The session's toolbar in its three forms, over a desktop that gets no press and no key that was meant for it.
class ToolbarTest : public QObject
{
    Q_OBJECT

private:
    std::unique_ptr<PromptModels> m_prompts;
    std::unique_ptr<SessionModels> m_models;

    static void offerEverything()
    {
        for (const auto &[channel, method] : {std::pair("localInputChannel", "setCanControl"),
                                              {"audioChannel", "enabled"},
                                              {"elevateChannel", "enable"},
                                              {"rebootChannel", "showEnabled"},
                                              {"passwdKeystrokesCh", "enable"},
                                              {"clipboardKeystrokesCh", "enable"}})
            windowHost().push(QStringLiteral("com.ostrane.viewer/") + channel, method, true);
        windowHost().push("com.ostrane.viewer/scalingCh", "enable", "FitAuto");
    }

    // The bar is unfolded there.
    void putFloatingBarAt(QPointF place)
    {
        UnpinnedToolbarModel &toolbar = m_models->floatingToolbar;
        toolbar.drag({50, 50});
        toolbar.drag(place);
        toolbar.drop();
        // The click that a drag ends with doesn't count.
        toolbar.toggle();
        toolbar.toggle();
    }

private slots:
    void initTestCase()
    {
        m_prompts = std::make_unique<PromptModels>(windowHost());
        m_models = std::make_unique<SessionModels>(windowHost());
    }
    void init()
    {
        m_models->page.savePinnedToolbarValue(true);
        m_models->floatingToolbar.fold();
        offerEverything();
        windowHost().calls.clear();
    }
    void cleanup() { windowHost().push(texture, "clearTextureInfo"); }

    void offersWhatTheHostOffers()
    {
        QmlScene scene(page, {800, 500});
        showDesktop();
        const QHash<QString, std::pair<QString, QString>> controls{
            {"localInputToolbarButtonKey", {"localInputChannel", "toggle"}},
            {"audioToolbarButtonKey", {"audioChannel", "mute"}},
            {"elevateToolbarButtonKey", {"elevateChannel", "elevate"}},
            {"rebootToolbarButtonKey", {"rebootChannel", "reboot"}},
        };
        for (auto control = controls.begin(); control != controls.end(); ++control) {
            scene.click(control.key());
            QCOMPARE(windowHost().methods("com.ostrane.viewer/" + control->first), QStringList(control->second));
        }
        windowHost().push("com.ostrane.viewer/rebootChannel", "showEnabled", false);
        QVERIFY(!scene.find("rebootToolbarButtonKey"));
        QCOMPARE(buttonsSent(), QStringList());
        QCOMPARE(scene.warnings(), QStringList());
    }

    void saysWhatItsButtonsDo_data()
    {
        QTest::addColumn<bool>("pinned");
        QTest::newRow("pinned") << true;
        QTest::newRow("floating") << false;
    }
    void saysWhatItsButtonsDo()
    {
        QFETCH(const bool, pinned);
        const QString pen = QStringLiteral("com.ostrane.viewer/annotationChannel");
        windowHost().push(pen, "setAllowed", true);
        m_models->page.savePinnedToolbarValue(pinned);
        QmlScene scene(page, {800, 500});
        showDesktop();
        if (!pinned)
            putFloatingBarAt({20, 20});
        scene.settle();
        QPlatformAccessibility *reader = QGuiApplicationPrivate::platformIntegration()->accessibility();
        reader->setActive(true);
        const auto end = qScopeGuard([reader] { reader->setActive(false); });
        const auto heard = [&](const char *button) {
            return QAccessible::queryAccessibleInterface(&scene.item(button));
        };
        for (const auto &[button, name] : {std::pair("rebootToolbarButtonKey", "Reboot"),
                                           {"toolbarAnnotate", "Annotate"},
                                           {"scalingToolbarButtonKey", "Scale"}}) {
            scene.hover(button);
            QVERIFY2(scene.find("hoverTooltip"), button);
            QCOMPARE(scene.evaluate("hoverTooltip", "contentItem.text").toString(), name);
            QCOMPARE(heard(button)->text(QAccessible::Name), name);
            QCOMPARE(heard(button)->role(), QAccessible::Button);
        }
        // The next press does the opposite.
        for (const bool isOn : {true, false}) {
            windowHost().push("com.ostrane.viewer/localInputChannel", "setDisabled", isOn);
            windowHost().push("com.ostrane.viewer/audioChannel", "muted", isOn);
            const QString lock = heard("localInputToolbarButtonKey")->text(QAccessible::Name);
            QVERIFY2(lock.startsWith(isOn ? "Unlock" : "Lock"), qPrintable(lock));
            QCOMPARE(heard("audioToolbarButtonKey")->text(QAccessible::Name), isOn ? "Unmute" : "Mute");
        }
        // Its menu says more.
        scene.click("scalingToolbarButtonKey");
        QTRY_VERIFY(scene.find("scalingActualSizeKey"));
        QVERIFY(!scene.find("hoverTooltip"));
        scene.key(Qt::Key_Escape);

        for (const bool isLocked : {true, false}) {
            windowHost().push("com.ostrane.viewer/localInputChannel", "setDisabled", isLocked);
            QVERIFY(
                heard("localInputToolbarButtonKey")->text(QAccessible::Name).startsWith(isLocked ? "Unlock" : "Lock"));
        }
        QVERIFY(!heard("rebootToolbarButtonKey")->state().checkable);
        QVERIFY(heard("toolbarAnnotate")->state().checkable);
        windowHost().take(pen);
        heard("toolbarAnnotate")->actionInterface()->doAction(QAccessibleActionInterface::pressAction());
        QCOMPARE(windowHost().methods(pen), QStringList{"setEnabled"});
        QVERIFY(!heard("toolbarAnnotate")->state().checked);
        windowHost().push(pen, "setEnabled", true);
        QVERIFY(heard("toolbarAnnotate")->state().checked);
        windowHost().push(pen, "setEnabled", false);
        windowHost().push(pen, "setAllowed", false);
        QCOMPARE(scene.warnings(), QStringList());
    }

    void aNarrowBarLeadsToItsLastButtons()
    {
        QmlScene scene("import Ostrane.Session\n DesktopPage { width: 300; height: 300 }", {300, 300});
        showDesktop();
        scene.settle();
        const auto isInReach = [&scene](const char *button) {
            const QQuickItem &strip = *scene.item(button).parentItem()->parentItem()->parentItem()->parentItem();
            return strip.contains(strip.mapFromScene(scene.centre(button)));
        };
        QVERIFY(!isInReach("rebootToolbarButtonKey"));
        QVERIFY(!scene.find("sessionToolbarBack"));
        while (scene.find("sessionToolbarFurther"))
            scene.click("sessionToolbarFurther");
        QVERIFY(isInReach("rebootToolbarButtonKey"));
        while (scene.find("sessionToolbarBack"))
            scene.click("sessionToolbarBack");
        QVERIFY(isInReach("localInputToolbarButtonKey"));
        QCOMPARE(buttonsSent(), QStringList());
    }

    void anUnpinnedBarBeginsFolded()
    {
        m_models->page.savePinnedToolbarValue(false);
        QmlScene scene(page, {800, 500});
        showDesktop();
        scene.click("unpinnedTappableFabKey");
        scene.click("pinToolbarButtonKey");
        QVERIFY(m_models->page.pinned());
        m_models->page.savePinnedToolbarValue(false);
        QVERIFY(scene.find("unpinnedTappableFabKey"));
        QVERIFY(!scene.find("sessionToolbarUnpinnedMenu"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void theMenuTakesTheKeysWhileItIsOpen()
    {
        QmlScene scene(page, {800, 500});
        showDesktop();
        windowHost().take(keyHandler);
        scene.click("menuToolbarButtonKey");
        QTRY_VERIFY(scene.find("menuAboutThisSessionKey"));
        QCOMPARE(windowHost().methods(keyHandler), QStringList{"stopHandlingKeys"});
        // Somebody may be about to press the entry below.
        windowHost().push("com.ostrane.viewer/passwdKeystrokesCh", "enable", false);
        QVERIFY(scene.find("menuSendPasswdKeystrokesKey"));
        scene.key(Qt::Key_Escape);
        QTRY_VERIFY(!scene.find("menuAboutThisSessionKey"));
        // A second press within a second would be one of impatience.
        QTest::qWait(1000);
        scene.click("menuToolbarButtonKey");
        QTRY_VERIFY(scene.find("menuAboutThisSessionKey"));
        QVERIFY(!scene.find("menuSendPasswdKeystrokesKey"));
        windowHost().take(keyHandler);
        scene.click("menuSendClipboardKeystrokesKey");
        QTRY_COMPARE(windowHost().methods(keyHandler), QStringList{"startHandlingKeys"});
        QCOMPARE(windowHost().methods("com.ostrane.viewer/clipboardKeystrokesCh"), QStringList{"send"});
        QCOMPARE(buttonsSent(), QStringList());
        QCOMPARE(scene.warnings(), QStringList());
    }

    // The first click closes the menu, and the second would reach the desktop beneath it.
    void aDoubleClickOnAnEntryIsNotForTheDesktop()
    {
        QmlScene scene(page, {800, 500});
        showDesktop();
        scene.click("scalingToolbarButtonKey");
        QTRY_VERIFY(scene.find("scalingActualSizeKey"));
        const QPoint entry = scene.centre("scalingActualSizeKey");
        QTest::mouseClick(&scene.window(), Qt::LeftButton, {}, entry);
        QTRY_VERIFY(!scene.find("scalingActualSizeKey"));
        // No longer after the first than a double click takes.
        QTest::lastMouseTimestamp -= 400;
        QTest::mouseClick(&scene.window(), Qt::LeftButton, {}, entry);
        QCOMPARE(buttonsSent(), QStringList());
        QTest::mouseClick(&scene.window(), Qt::LeftButton, {}, entry);
        QCOMPARE(buttonsSent(), QStringList{"pointerEvent"});
    }

    void sessionInformationIsAskedForAnew()
    {
        const QString channel = "com.ostrane.viewer/sessionInfoChannel";
        QmlScene scene(page, {800, 500});
        showDesktop();
        scene.click("menuToolbarButtonKey");
        QTRY_VERIFY(scene.find("menuAboutThisSessionKey"));
        scene.click("menuAboutThisSessionKey");
        QTRY_VERIFY(scene.find("sessionInfoDialogKey"));
        QCOMPARE(windowHost().take(channel), (QList<FakeHost::Call>{{channel, "sessionInfo", QVariantList()}}));
        windowHost().push(channel, "sessionInfoLabels", QVariantList{"Encryption", "<b>Path</b>", "Speed"});
        QVERIFY(!scene.find("sessionInfoRow_0"));
        windowHost().push(channel, "sessionInfoValues", QVariantList{"AES", "direct"});
        QCOMPARE(scene.property("sessionInfoRow_1.sessionInfoRowLabel", "text"), "<b>Path</b>");
        QCOMPARE(scene.property("sessionInfoRow_2.sessionInfoRowValue", "text"), "");
        QCOMPARE(m_models->module.sessionInfo.asText(), "Encryption AES\n<b>Path</b> direct\nSpeed \n");
        QVERIFY(!windowHost().push(channel, "sessionInfoValues", QVariantList{1}).error.isEmpty());
        scene.click("sessionInfoOkButton");
        QTRY_VERIFY(!scene.find("sessionInfoDialogKey"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void aDoubleClickUnfoldsTheFloatingBar()
    {
        m_models->page.savePinnedToolbarValue(false);
        QmlScene scene(page, {800, 500});
        showDesktop();
        const UnpinnedToolbarModel &toolbar = m_models->floatingToolbar;
        scene.doubleClick("unpinnedTappableFabKey");
        QVERIFY(toolbar.isUnfolded());
        QTest::qWait(500);
        scene.click("unpinnedTappableFabKey");
        QVERIFY(!toolbar.isUnfolded());
        QTest::qWait(500);
        scene.touch("unpinnedTappableFabKey");
        scene.touch("unpinnedTappableFabKey");
        QVERIFY(toolbar.isUnfolded());
        QCOMPARE(buttonsSent(), QStringList());
    }

    void everyButtonOfTheFloatingBarIsInReach_data()
    {
        QTest::addColumn<QPointF>("place");
        QTest::newRow("top left") << QPointF(20, 20);
        QTest::newRow("middle") << QPointF(400, 240);
        QTest::newRow("bottom right") << QPointF(730, 430);
    }
    void everyButtonOfTheFloatingBarIsInReach()
    {
        QFETCH(const QPointF, place);
        m_models->page.savePinnedToolbarValue(false);
        QmlScene scene(page, {800, 500});
        showDesktop();
        putFloatingBarAt(place);
        scene.settle();
        QVERIFY(scene.find("sessionToolbarUnpinnedMenu"));
        for (const char *button : {"pinToolbarButtonKey", "localInputToolbarButtonKey", "rebootToolbarButtonKey",
                                   "toolbarDisconnectButtonKey", "fullScreenToolbarButtonKey"}) {
            const QQuickItem &item = scene.item(button);
            const QRectF area = item.mapRectToScene({0, 0, item.width(), item.height()});
            QVERIFY2(QRectF(0, 0, 800, 500).contains(area), button);
        }
        QCOMPARE(scene.warnings(), QStringList());
    }

    void theFloatingBarFoldsByAPressElsewhere()
    {
        m_models->page.savePinnedToolbarValue(false);
        QmlScene scene(page, {800, 500});
        showDesktop();
        putFloatingBarAt({100, 100});
        scene.settle();
        scene.click("unpinnedTappableFabKey");
        QVERIFY(!scene.find("sessionToolbarUnpinnedMenu"));
        scene.click("unpinnedTappableFabKey");
        QVERIFY(scene.find("sessionToolbarUnpinnedMenu"));
        scene.click("sessionToolbarUnpinnedMenu", Qt::RightButton);
        scene.click("scalingToolbarButtonKey");
        QTRY_VERIFY(scene.find("scalingFillWidthKey"));
        scene.click("scalingFillWidthKey");
        QTRY_VERIFY(!scene.find("scalingFillWidthKey"));
        QVERIFY(scene.find("sessionToolbarUnpinnedMenu"));
        QCOMPARE(buttonsSent(), QStringList());

        scene.clickAt({600, 300});
        QVERIFY(!scene.find("sessionToolbarUnpinnedMenu"));
        QCOMPARE(buttonsSent(), QStringList{"pointerEvent"});

        // Dragged, it doesn't unfold.
        scene.press(scene.centre("unpinnedTappableFabKey"));
        scene.moveTo({400, 300});
        scene.moveTo({500, 400});
        scene.release({500, 400});
        QCOMPARE(m_models->floatingToolbar.position(), QPointF(475, 375));
        QVERIFY(!scene.find("sessionToolbarUnpinnedMenu"));
        QCOMPARE(buttonsSent(), QStringList());
        QCOMPARE(scene.warnings(), QStringList());
    }

    void aLargeDesktopMovesWhenThePointerMeetsTheEdge()
    {
        QmlScene scene(page, {800, 500});
        showDesktop({1000, 1000});
        scene.settle();
        scene.moveTo({799, 300});
        QCOMPARE(m_models->windows.getScrollOffset(0), QPointF(0, 0));
        windowHost().push(WindowAdaptor::channel, "enterFullScreen");
        scene.moveTo({795, 300});
        QTRY_COMPARE(m_models->windows.getScrollOffset(0), QPointF(200, 0));
        scene.moveTo({5, 200});
        QTRY_COMPARE(m_models->windows.getScrollOffset(0), QPointF(0, 0));
        windowHost().push(WindowAdaptor::channel, "leaveFullScreen");
    }
};

TEST_CASE(ToolbarTest)
#include "ToolbarTest.moc"
