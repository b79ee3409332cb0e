/*
 * Drives the settings pages through their QML, as somebody with mouse and keyboard would, against
 * a faked host. A test fills the stores of the one shared SettingsWindow, builds a QmlScene on top
 * of it, clicks or types there, and compares what the scene shows with what reached the host:
 * writes, resets and recorded calls. The window outlives the single test, so it is started afresh
 * before each one, whereas a scene ends with its scope. Pages don't follow an input at once, which
 * is why settle() stands between a click and a look at the page it brings up.
 */
#include "SettingsWindow.h"

#include "support/TestCase.h"

#include <QAccessible>

namespace {

// The root of a whole scene each. The size is the one that the QmlScene gets as well, so the page
// fills it.
const QByteArray viewer = "import Ostrane.Settings\n OutboundSettings { width: 1000; height: 700 }";
const QByteArray application = "import Ostrane.Settings\n ApplicationSettings { width: 1000; height: 700 }";
const QByteArray server = "import Ostrane.Settings\n InboundSettings { width: 1000; height: 700 }";

} // namespace

class SettingsPagesTest : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test calls this before each test function. Without it the parameters, refusals and calls
    // of one test would still be there in the next, as the window is the same.
    void init() { window.start(); }

    void everyCategoryOpens()
    {
        // The names are the ends of object names: "outPrivacy" is clicked as
        // "settingsCardoutPrivacy".
        const std::pair<QByteArray, QStringList> views[] = {
            {viewer, {"outPrivacy", "outPrinting", "recording", "outTroubleshooting", "outProxy", "outAdvanced"}},
            {server,
             {"security", "connections", "inPrinting", "inTroubleshooting", "inPrivacy", "inProxy", "usersAndPerms",
              "inAdvanced"}},
            {application, {"appearance", "about", "help"}},
        };
        for (const auto &[view, categories] : views) {
            QmlScene scene(view, {1000, 700});
            for (const QString &category : categories) {
                scene.click("settingsCard" + category);
                scene.settle();
                // The cards make way for an open category, so a card that is gone proves that the
                // click led somewhere. The message names the category, which a failure inside the
                // loop wouldn't tell by itself.
                QVERIFY2(!scene.find("settingsCard" + category), qPrintable(category));
                scene.click("settingsNavBackButton");
                scene.settle();
            }
            // One scene serves all categories of a view, so this covers every page that was opened
            // in it.
            QCOMPARE(scene.warnings(), QStringList());
        }
    }

    void theServerHasToRunForItsSettings()
    {
        // Comes before the scene is built, so that the view starts out with a stopped server.
        window.runServer(false);
        // The answer alone doesn't count as started: the loading text below stays until
        // runServer(true) pushes "started".
        window.host.answer("com.ostrane.dazozev/serverStartStopCh", "start");
        QmlScene scene(server, {1000, 700});
        QVERIFY(!scene.find("settingsCardsecurity"));
        scene.click("myDeviceOffButton");
        scene.settle();
        QCOMPARE(scene.property("myDeviceLoadingText", "text").toString(),
                 QStringLiteral("Enabling inbound connections..."));
        window.runServer(true);
        scene.settle();

        // Its store takes its time, too. The page comes after that, and once.
        for (const char *time : {"first", "second"}) {
            // While initConfig is held the store can't finish loading, which stretches the time
            // between the click and the page until release(). The calls are cleared so that each
            // round counts its own.
            window.host.hold(window.server.channel(), "initConfig");
            window.host.calls.clear();
            scene.click("settingsCardinTroubleshooting");
            scene.settle();
            // The server runs already, so the text about enabling connections must not come back
            // while only the store is loading.
            QCOMPARE(scene.property("myDeviceLoadingText", "text").toString(), QString());
            window.host.release();
            scene.settle();
            QVERIFY2(scene.find("troubleshootingOptionSelector"), time);
            // A page built twice, say once before and once after the store was ready, would list
            // requestLogLocation twice.
            QCOMPARE(window.host.methods("com.ostrane.dazozev/serverLog"), QStringList("requestLogLocation"));
            scene.click("settingsNavBackButton");
            scene.settle();
            QTest::qWait(1000);
        }
    }

    void aPageLeavesWhatAnotherIsAskedFor()
    {
        QmlScene outwards(viewer, {1000, 700});
        // About is a card of the application's view, yet it is asked for through the outbound
        // pages. The outbound view has to keep its cards up and leave the request for the view
        // that has such a page.
        window.pages.outbound.open(SettingsCategories::About);
        outwards.settle();
        QVERIFY(outwards.find("settingsCardoutPrivacy"));
        // Built only after the request. Its About page can appear without a click only if the
        // request was still there.
        QmlScene program(application, {1000, 700});
        QVERIFY(program.find("aboutTitle"));
    }

    void theKeyboardGoesAlong()
    {
        // Gives the advanced page two rows to tab through. Log is added last but expected first at
        // the end, so the rows don't follow the order of adding.
        window.outbound.add("ProxyServer", "");
        window.outbound.add("Log", "");
        // The button outside the settings gives the focus somewhere else to go. That the back
        // button gets it is then the doing of the settings and not for want of other choices.
        QmlScene scene("import Ostrane.Settings\n import Ostrane.Widgets\n Item { width: 1000; height: 700;"
                       " AlternativeButton { objectName: 'elsewhere' } OutboundSettings { anchors.fill: parent } }",
                       {1000, 700});
        scene.click("settingsCardoutAdvanced");
        scene.settle();
        // After a click with the mouse it takes one Tab to reach the back button. After opening by
        // Return, as further down, the focus is there at once.
        scene.key(Qt::Key_Tab);
        QCOMPARE(scene.focused(), QStringLiteral("settingsNavBackButton"));
        scene.key(Qt::Key_Return);
        scene.settle();
        // Goes on until the card is reached, so that the number of stops before it doesn't matter.
        while (scene.focused() != "settingsCardoutProxy")
            scene.key(Qt::Key_Tab);
        scene.key(Qt::Key_Return);
        scene.settle();
        QCOMPARE(scene.focused(), QStringLiteral("settingsNavBackButton"));
        scene.key(Qt::Key_Return);
        scene.settle();
        // Going back returns the focus to the card that opened the page, so that nobody has to tab
        // through the cards from the start again.
        QCOMPARE(scene.focused(), QStringLiteral("settingsCardoutProxy"));

        // Rows that are left of another page would come first.
        scene.key(Qt::Key_Tab);
        // Tab went from the Proxy card on to Advanced. Return opens that with the focus on its
        // back button, from where the Tabs below count.
        scene.key(Qt::Key_Return);
        scene.settle();
        for (const char *name :
             {"settingsAdvancedSearchBarTextField", "settingsInputLogTextField", "settingsInputProxyServerTextField"}) {
            scene.key(Qt::Key_Tab);
            QCOMPARE(scene.focused(), QString(name));
        }
    }

    void aScreenReaderTellsWhatIsChanged()
    {
        window.outbound.add("Log", "a");
        window.outbound.add("PasswordStore", "1", {.type = "bool"});
        QmlScene scene(viewer, {1000, 700});
        // Qt leaves accessibility inactive until something asks for it, and a test has no screen
        // reader running. It is switched on before the page is opened.
        QAccessible::setActive(true);
        scene.click("settingsCardoutAdvanced");
        scene.settle();
        const QAccessibleInterface *field =
            QAccessible::queryAccessibleInterface(&scene.item("settingsInputLogTextField"));
        QCOMPARE(field->text(QAccessible::Name), QStringLiteral("Log"));
        const QAccessibleInterface *choice =
            QAccessible::queryAccessibleInterface(&scene.item("settingsDropDownPasswordStore"));
        QCOMPARE(choice->text(QAccessible::Name), QStringLiteral("PasswordStore"));
        // The name says which parameter it is and the description what is chosen: the stored "1"
        // of a bool is read out as "True".
        QCOMPARE(choice->text(QAccessible::Description), QStringLiteral("True"));
    }

    void aFieldShowsWhatTheStoreHolds()
    {
        window.outbound.add("Log", "a");
        window.outbound.add("ProxyPassword", "secret");
        QmlScene scene(viewer, {1000, 700});
        scene.click("settingsCardoutAdvanced");
        scene.settle();
        scene.click("settingsInputLog");
        // Puts the cursor behind the stored "a", so that "b" makes it "ab".
        scene.key(Qt::Key_End);
        scene.type("b");
        // The list may grow meanwhile.
        window.outbound.add("AudioVolume", "1");
        // The new list arrives in the middle of typing. The field has to keep both "ab" and the
        // focus, or the "c" below wouldn't make it "abc".
        window.outbound.push();
        scene.settle();
        // Neither typing nor a new list writes anything. That takes Return.
        QCOMPARE(window.outbound.writes.size(), 0);
        scene.type("c");
        scene.key(Qt::Key_Return);
        QCOMPARE(window.outbound.writes.takeLast(), QVariantList({"Log", "abc", false}));

        // A refused text goes.
        window.outbound.refused.append("Log");
        scene.type("d");
        scene.key(Qt::Key_Return);
        scene.settle();
        // "abcd" was sent and turned down, so the field falls back to the last text that was
        // accepted.
        QCOMPARE(scene.property("settingsInputLog", "text").toString(), QStringLiteral("abc"));

        // What is only passed through stays as it is.
        scene.click("settingsInputProxyPassword");
        // Takes away what the refused attempt may have left, as the check below expects no write
        // at all.
        window.outbound.writes.clear();
        scene.key(Qt::Key_Return);
        QCOMPARE(window.outbound.writes.size(), 0);
        QVERIFY(scene.property("settingsInputProxyPassword", "obscureText").toBool());

        // What was typed isn't lost with the page.
        window.outbound.refused.clear();
        scene.click("settingsInputLog");
        scene.type("d");
        // The "d" hasn't been confirmed by Return when another category opens. Leaving the page
        // has to write it all the same.
        window.pages.outbound.open(SettingsCategories::Recording);
        scene.settle();
        QCOMPARE(window.outbound.writes.last().at(0), QVariant("Log"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void resettingByKeyGoesOnInTheEditor()
    {
        window.outbound.add("Log", "a");
        QmlScene scene(viewer, {1000, 700});
        scene.click("settingsCardoutAdvanced");
        scene.settle();
        // Focused with the reason of a Tab, so that the reset is one made by keyboard.
        scene.item("advancedParamLogReset").forceActiveFocus(Qt::TabFocusReason);
        scene.key(Qt::Key_Space);
        QCOMPARE(window.outbound.resets, QStringList("Log"));
        // Plays the host's part after the reset: the parameter has no value of its own any more.
        window.outbound.set("Log", QString());
        scene.settle();
        QVERIFY(!scene.find("advancedParamLogReset"));
        // The reset button goes together with the changed value and would take the focus along.
        // The editor of the same row gets it instead.
        QCOMPARE(scene.focused(), "settingsInputLogTextField");
        QCOMPARE(scene.warnings(), QStringList());
    }

    void anOpenCategoryTakesItsFilter()
    {
        window.server.add("IdleTimeout", "1");
        window.server.add("Log", "1");
        QmlScene scene(server, {1000, 700});
        // Without a filter Log is listed too. The same category is then set once more with "Idle",
        // which has to narrow the page that is open already.
        window.pages.inbound.setCurrentCategory(SettingsCategories::InAdvanced, QString());
        scene.settle();
        QVERIFY(scene.find("settingsInputLog"));
        window.pages.inbound.setCurrentCategory(SettingsCategories::InAdvanced, "Idle");
        scene.settle();
        QVERIFY(!scene.find("settingsInputLog") && scene.find("settingsInputIdleTimeout"));
        QCOMPARE(scene.property("settingsAdvancedSearchBar", "text").toString(), QStringLiteral("Idle"));
        // It was used up.
        scene.click("settingsNavBackButton");
        scene.settle();
        // Had the category remained set, going back would lead straight into the page again
        // instead of to the cards.
        QVERIFY(scene.find("settingsCardinPrivacy"));

        // A store that can't be used any more has no pages.
        scene.click("settingsCardinPrivacy");
        scene.settle();
        window.server.push(false);
        scene.settle();
        // The cards are back although nobody pressed the back button.
        QVERIFY(scene.find("settingsCardinPrivacy"));
    }

    void whatAPolicyLocksStaysAsItIs()
    {
        for (const char *name : {"RemoveWallpaper", "DisconnectAction", "BlankScreenImagePath", "ProxyServer", "Log"})
            window.server.add(name, "1", {.isLocked = true});
        // These two stay unlocked and on, which lets the image's name show. Only the path is
        // locked, and that has to be enough to keep removeBlankImage away.
        window.server.add("BlankScreen", "1");
        window.server.add("BlankScreenCustom", "1");
        for (const char *name : {"SessionRecordStorageFolder", "PasswordStore"})
            window.outbound.add(name, "1", {.isLocked = true});
        // The timeout itself isn't locked. Its drop-down must stay dead all the same, because
        // PasswordStore is.
        window.outbound.add("PasswordMasterTimeout", "900");
        window.host.push("com.ostrane.dazozev/outboundMasterPassword", "updateUiResult",
                         QVariantMap{{"platformStoreSupported", true}, {"masterPasswordSet", true}});
        const std::tuple<QByteArray, QString, QStringList> pages[] = {
            {server, "inPrivacy", {"settingsCheckboxRemoveWallpaper", "settingsDropDownDisconnectAction"}},
            {server, "inAdvanced", {"settingsInputLog"}},
            {server, "inTroubleshooting", {"troubleshootingOptionDebugLog"}},
            {server, "inProxy", {"proxyOptionNone"}},
            {viewer, "recording", {"resetToDefault"}},
            {viewer, "outPrivacy", {"masterPasswordTimeoutDropDown", "protectLUMOWithMasterPassword"}},
        };
        for (const auto &[view, page, controls] : pages) {
            QmlScene scene(view, {1000, 700});
            scene.click("settingsCard" + page);
            scene.settle();
            QVERIFY(scene.find("settingsPolicyLockedBanner"));
            // Compares two truths: the image's name has to be on the privacy page and must not be
            // on any other page in the table.
            QCOMPARE(scene.find("blankImageFilename") != nullptr, page == "inPrivacy");
            QVERIFY(!scene.find("removeBlankImage"));
            // Opening a page may call the host as well. Only what the locked controls cause is to
            // count.
            window.host.calls.clear();
            for (const QString &control : controls) {
                // Click, arrow, letter and Return in turn, so that checkboxes, drop-downs, text
                // fields and buttons each get something they would react to if they weren't
                // locked.
                scene.click(control);
                scene.key(Qt::Key_Down);
                scene.type("b");
                scene.key(Qt::Key_Return);
                scene.settle();
            }
            QCOMPARE(window.host.calls, QList<FakeHost::Call>());
            // A question for the current master password wouldn't show among the host's calls, so
            // it is looked for separately.
            QVERIFY(!scene.find("currentMasterPassword"));
        }
    }

    void sensitiveDataIsForgottenOnceConfirmed()
    {
        const QString channel = "com.ostrane.dazozev/outboundForget";
        window.outbound.add("HideScreenshots", "0");
        QmlScene scene(viewer, {1000, 700});
        scene.click("settingsCardoutPrivacy");
        scene.settle();
        for (const char *answer : {"dialogNoButton", "dialogYesButton"}) {
            // Checked at the start of both rounds: in the second it proves that "No" sent nothing.
            QCOMPARE(window.host.methods(channel), QStringList());
            scene.click("forgetAllSensitiveData");
            scene.settle();
            scene.click(answer);
            scene.settle();
            QTest::qWait(1000); // a second press on the same button would be one of impatience
        }
        QCOMPARE(window.host.methods(channel), QStringList("forgetAllSensitiveData"));
    }

    void aDeviceHasItsOwnSettings()
    {
        window.device.add("Scaling", "FitAuto");
        // What "View only" switches together. All start as "1", so ticking it has to write "false"
        // for each of them, in this order.
        const QStringList lookedAt{"SendPointerEvents", "SendKeyEvents", "ClientCutText",
                                   "ServerCutText",     "ShareFiles",    "EnableChat"};
        for (const QString &name : lookedAt)
            window.device.add(name, "1");
        // Isn't among those that "View only" switches, so its lock brings up the banner without
        // blocking that checkbox.
        window.device.add("SendMediaKeys", "0", {.isLocked = true});
        QmlScene scene("import Ostrane.Widgets\n AlternativeButton { objectName: 'open'; onTapped: "
                       "Dialogs.open('qrc:/Ostrane/Settings/DeviceSettingsDialog.qml', {uuid: 'a'}) }",
                       {800, 500});
        scene.click("open");
        scene.settle();
        window.host.push(
            "com.ostrane.dazozev/connDevice", "fetchDeviceDataResult",
            QVariantMap{{"uuid", "a"}, {"host", "b"}, {"editableHost", true}, {"isCurrentSession", false}});
        // One that was open before may still be on its way.
        window.host.push(
            "com.ostrane.dazozev/connDevice", "fetchDeviceDataResult",
            QVariantMap{{"uuid", "z"}, {"host", "y"}, {"editableHost", true}, {"isCurrentSession", false}});
        // The dialog was opened for "a". Data for "z" came later and still must not replace the
        // host "b".
        QCOMPARE(scene.property("deviceSettingsHostLabel", "text"), QVariant("b"));
        // Ends with the options, whose controls are used next.
        for (const char *tab : {"security", "advanced", "options"}) {
            scene.click(QStringLiteral("deviceSettingsTab") + tab);
            scene.settle();
            QVERIFY(scene.find(QStringLiteral("deviceSettingsHeader") + tab));
        }
        scene.click("deviceSettingsViewOnlyCheckbox");
        for (const QString &name : lookedAt)
            QCOMPARE(window.device.writes.takeFirst(), QVariantList({name, "false", false}));
        scene.settle();
        window.device.refused = lookedAt;
        scene.click("deviceSettingsViewOnlyCheckbox");
        // All six parameters are refused, yet people hear of it once and under the name of the
        // checkbox they pressed.
        QCOMPARE(window.refusals, QStringList("View only"));
        window.device.writes.clear();
        QVERIFY(scene.find("settingsPolicyLockedBanner"));
        QCOMPARE(scene.property("deviceSettingsScalingDropdown", "text").toString(), QStringLiteral("Automatic"));
        scene.click("deviceSettingsPreserveAspectCheckbox");
        // One parameter carries both choices: the aspect box turns "FitAuto" into "FitAutoAspect",
        // and unticking it writes "FitAuto" again.
        QCOMPARE(window.device.writes.takeLast(), QVariantList({"Scaling", "FitAutoAspect", false}));
        // A refused choice goes.
        scene.settle();
        window.device.refused.append("Scaling");
        scene.click("deviceSettingsPreserveAspectCheckbox");
        scene.settle();
        QCOMPARE(window.device.writes.takeLast(), QVariantList({"Scaling", "FitAuto", false}));
        // Unticking was refused and the store still has "FitAutoAspect", so the box has to be
        // ticked again.
        QCOMPARE(scene.property("deviceSettingsPreserveAspectCheckbox", "value"), QVariant(true));
        window.device.add("EnableChat", "1", {.isLocked = true});
        window.device.push();
        scene.click("deviceSettingsViewOnlyCheckbox");
        // One locked parameter blocks the whole checkbox. Writing the other five would leave the
        // device only half restricted.
        QCOMPARE(window.device.writes.size(), 0);
        QCOMPARE(scene.warnings(), QStringList());
        scene.click("deviceSettingsTabsecurity");
        scene.settle();
        scene.click("forgetSensitiveData");
        QCOMPARE(window.host.take("com.ostrane.dazozev/connForget"),
                 QList<FakeHost::Call>({{"com.ostrane.dazozev/connForget", "forgetSensitiveData", "a"}}));
        scene.click("deviceSettingsCloseButton");
        QTRY_VERIFY(!scene.find("deviceSettingsHeaderoptions"));
    }

private:
    SettingsWindow &window = settingsWindow();
};

TEST_CASE(SettingsPagesTest)
#include "SettingsPagesTest.moc"
