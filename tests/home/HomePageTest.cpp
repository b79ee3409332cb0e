/*
 * Drives the home page and its parts against one fake host, by clicking and typing in QML scenes
 * and comparing the calls the host received and the items that are shown. A single window of
 * modules is built before the first test and shared by them all, so state in it carries over from
 * test to test, while the record of calls is cleared before each. A test usually sets the host's
 * answers or pushes an event, lets the scene settle, and then looks at both sides.
 */
#include "code_dazozev/CodeDazozevModule.h"
#include "home/add_device/InviteUsersBloc.h"
#include "home/cards/DirectAddress.h"
#include "notifications/NotificationsModule.h"
#include "support/DeviceMaps.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

#include <QQuickWindow>

namespace {

const QString connecting = QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceD2C");

// The window's own objects, which the views look for.
struct HomeWindow
{
    FakeHost &host = windowHost();
    // The comma expression calls init and then yields true; the member exists for that call. It
    // has to stand above the modules, since members are built in order and the flag must be set
    // before them.
    bool isServer = (FeatureFlags::init({QStringLiteral("hasInbound")}), true);
    MainShellModule shell{windowParts()};
    AccountModule account{windowParts()};
    NotificationsModule notifications{windowParts(), shell};
    MyDeviceModule myDevice{windowParts(), shell};
    DevicesModule devices{windowParts(), shell, account};
    SettingsModule settings{windowParts()};
    CodeDazozevModule codes{windowParts(), shell, myDevice, devices, settings};
    InviteUsersBloc invitations{account.invitations, account.signIn};
};

} // namespace

// The page that people start from.
class HomePageTest : public QObject
{
    Q_OBJECT

private:
    FakeHost &host = windowHost();
    HomeWindow *window = nullptr;

    // Makes the given number of devices with the ids d0, d1 and so on, all named Desk, so the
    // tests tell them apart by id alone. The answer is set before the model is told to update, or
    // it would fetch the previous list. The window must exist by then.
    void listRecent(int count)
    {
        QVariantList devices;
        for (int i = 0; i < count; ++i)
            devices.append(deviceMap(QStringLiteral("d%1").arg(i), "Desk"));
        host.answer("com.ostrane.viewer/deviceAccessChannel", "listRecentServers", devices);
        window->devices.list.updateRecentServers();
    }

private slots:
    void initTestCase()
    {
        // Built here and not as a plain member, so that it comes into being when the tests start.
        // The views in every later scene depend on it.
        window = new HomeWindow;
        host.answer(connecting, "hostStringDazozev");
        host.answer(connecting, "deviceDazozev");
        host.answer("com.ostrane.viewer/codeDazozevCb", "codeDazozev");
        host.push("com.ostrane.dazozev/obConns", "paramChanged", true);
        host.push("com.ostrane.dazozev/ibConns", "paramChanged", true);
        host.answer("com.ostrane.dazozev/serverStartStopCh", "start");
    }
    // Runs before each test function. The answers set in initTestCase are left alone, as later
    // tests rely on them.
    void init() { host.calls.clear(); }

    void connectsToAnAddressThatTheHostAccepts()
    {
        DirectAddress address;
        address.setProperty("service", QVariant::fromValue(&window->shell.connecting));
        host.answer(connecting, "validateHostString", "No such computer");
        // The blanks show the difference between what is kept and what is sent: the field still
        // holds the text as typed, while the host gets it trimmed, as "desk". The refusal also
        // stops the attempt there, so validateHostString is the one call made.
        address.edit(" desk ");
        address.submit();
        QCOMPARE(address.errorText(), "No such computer");
        QCOMPARE(address.text(), " desk ");
        QCOMPARE(host.methods(connecting), QStringList("validateHostString"));
        // Taking the calls also removes them from the record. Without that the comparison further
        // down would find two validations in place of one.
        QCOMPARE(host.take(connecting).first().argument, QVariant("desk"));

        // Whoever corrects it doesn't want the first one any more.
        host.answer(connecting, "validateHostString", QVariant());
        // Holding the answer back keeps the address loading until release. The second submit falls
        // into that time and must not ask again. The edit then ends the loading, so the acceptance
        // that arrives on release belongs to an outdated text and must not lead to a
        // hostStringDazozev call.
        host.hold(connecting, "validateHostString");
        address.edit("desk");
        address.submit();
        address.submit();
        QVERIFY(address.isLoading());
        address.edit("desk2");
        QVERIFY(!address.isLoading());
        host.release();
        QCOMPARE(host.methods(connecting), QStringList("validateHostString"));

        // Whatever goes wrong, the text stays and people hear of it.
        host.answer(connecting, "validateHostString", 5);
        address.submit();
        QVERIFY(address.errorText().contains("desk2") && !address.isLoading());
        host.answer(connecting, "validateHostString", "");
        // Validation lets the address through this time, as the last submit shows, so the error
        // comes from the refused connection that follows it.
        host.refuse(connecting, "hostStringDazozev", "no");
        address.submit();
        QVERIFY(address.errorText().contains("desk2") && !address.isLoading());
        QCOMPARE(address.text(), "desk2");
        // Replaces the refusal. Once the connection is accepted, both the text and the old error
        // have to go.
        host.answer(connecting, "hostStringDazozev");
        address.submit();
        QVERIFY(address.text().isEmpty() && address.errorText().isEmpty());
    }

    void leadsToOtherComputers()
    {
        // With three devices d0 is the selected one and the overlay holds the other two. Row 1 of
        // the overlay is therefore d2, and a row 2 must not exist.
        listRecent(3);
        QmlScene scene("import Ostrane.Home\n Home { width: 1200; height: 1600 }", QSize(1200, 1600));
        scene.settle();
        QVERIFY(scene.find("homePageHorizontalCardLayout"));
        scene.click("selectedRecentDeviceItemDazozevButton");
        QCOMPARE(host.take(connecting).first().argument, QVariant("d0"));
        scene.click("selectedRecentDeviceItem");
        scene.settle();
        scene.click("recentDevicesOverlayItem_1DazozevButton");
        QCOMPARE(host.take(connecting).first().argument, QVariant("d2"));
        QVERIFY(!scene.find("recentDevicesOverlayItem_2"));
        // The open row closes its list again.
        QTest::qWait(1000);
        scene.click("selectedRecentDeviceItem");
        scene.settle();
        QVERIFY(!scene.find("recentDevicesOverlay"));

        scene.click("codeDazozevInput");
        // Eight digits are grouped as they are typed but are one too few, so the button sends
        // nothing. The ninth makes the code complete, and the host gets the bare digits without
        // the separators.
        scene.type("12345678");
        QCOMPARE(scene.property("codeDazozevInput", "text"), "123 - 456 - 78");
        scene.click("codeDazozevButton");
        QCOMPARE(host.methods("com.ostrane.viewer/codeDazozevCb"), QStringList());
        scene.click("codeDazozevInput");
        // The click may put the cursor anywhere in the text, so it is moved to the end to make the
        // 9 the last digit.
        scene.key(Qt::Key_End);
        scene.type("9");
        scene.key(Qt::Key_Return);
        QCOMPARE(host.take("com.ostrane.viewer/codeDazozevCb").first().argument,
                 QVariant(QVariantList{"[codeconnect:123456789]", false}));
        QCOMPARE(scene.property("codeDazozevInput", "text"), "");

        // Members of teams have a table of them.
        const auto topOfCards = [&] { return scene.item("homePageHorizontalCardLayout").y(); };
        // Measured before the table appears, so that the cards can be seen to move down for it and
        // to come back to exactly this place.
        const qreal top = topOfCards();
        host.push("com.ostrane.dazozev/signInChannel", "signInAllTeamsListed", values(true, true));
        scene.settle();
        QVERIFY(!scene.find("selectedRecentDeviceItem"));
        // The table lists all three devices from d0 on, so its row 1 is d1, where row 1 of the
        // overlay was d2.
        scene.click("recentDevicesTableItem_1DazozevButton");
        QCOMPARE(host.take(connecting).first().argument, QVariant("d1"));
        scene.doubleClick("recentDevicesTableItem_2NameText");
        // value(0) gives an empty call when there is none, so a double click without effect fails
        // the comparison where first() would be called on an empty list.
        QCOMPARE(host.take(connecting).value(0).argument, QVariant("d2"));
        QVERIFY(topOfCards() > top);
        host.push("com.ostrane.dazozev/signInChannel", "signInAllTeamsListed", values(false, false));
        scene.settle();
        QCOMPARE(topOfCards(), top);
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Whether a computer can be reached is seen in any window.
    void showsWholeColumnsInANarrowTable()
    {
        listRecent(2);
        QmlScene scene("import Ostrane.Home\n RecentDevicesTable { width: 418 }", QSize(418, 300));
        // Collects the columns whose header can be found, in the order of the list and each
        // followed by a space, which is why the expected strings end in one.
        const auto shown = [&] {
            QString columns;
            for (const char *column : {"Device", "Os", "Status", "LastUsed", "FolderName"}) {
                if (scene.find(QStringLiteral("recentDevicesTable%1Header").arg(column)))
                    columns += QLatin1StringView(column) + u' ';
            }
            return columns;
        };
        QCOMPARE(shown(), "Device Status ");
        // Scrolling leaves the Device column where it is and swaps the one beside it: Status gives
        // way to FolderName, and no column is shown in part.
        scene.item("recentDevicesTableScrollbar").setProperty("position", 0.75);
        QCOMPARE(shown(), "Device FolderName ");
        // With room for all five columns nothing is left to scroll, so the bar has to disappear.
        scene.root()->setProperty("width", 900);
        QCOMPARE(shown(), "Device Os Status LastUsed FolderName ");
        QVERIFY(!scene.find("recentDevicesTableScrollbar"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void opensThisComputerToOthers()
    {
        // At a width of 900 the page stacks its cards, while the 1200 of the earlier test puts
        // them side by side.
        QmlScene scene("import Ostrane.Home\n Home { width: 900; height: 1900 }", QSize(900, 1900));
        scene.settle();
        QVERIFY(scene.find("homePageVerticalCardLayout"));
        QVERIFY(scene.find("inboundDazozevionsCardDisabled"));
        // The click only asks the host to start. The card changes once the host pushes "started",
        // so that push is needed before the items of a running server can be looked for.
        scene.click("inboundDazozevionsCardSwitch");
        QCOMPARE(host.methods("com.ostrane.dazozev/serverStartStopCh"), QStringList("start"));
        host.push("com.ostrane.dazozev/serverStartStopCh", "started");
        scene.settle();
        QVERIFY(scene.find("setAuthMethod_button"));
        // From here the card knows the method in use. With SystemAuth it shows the name and offers
        // no button to reset a password.
        host.push("com.ostrane.dazozev/serverUi", "updateSecurityInfo", QVariantList{"SystemAuth", false, false});
        host.push("com.ostrane.dazozev/codeDazozevAvailableCh", "codeDazozevInboundEnableChanged", values(true, false));
        // The generated code is shown in the same groups of three as the code that is typed in.
        host.push("com.ostrane.dazozev/codeDazozevCodeCh", "codeDazozevGenerated", QVariantList{"123456789", 120});
        scene.settle();
        QCOMPARE(scene.property("myDeviceInfoAuthMethod", "text"), "SystemAuth");
        QVERIFY(!scene.find("myDeviceResetPasswordButton"));
        QCOMPARE(scene.property("inboundCodeDazozevCodeText", "text"), "123 - 456 - 789");

        const QVariantMap issue{{"id", "clock"},
                                {"title", ""},
                                {"desc", ""},
                                {"recovery", 1},
                                {"resolveType", 0},
                                {"severity", 2},
                                {"destination", "serverStatus"}};
        host.push("com.ostrane.dazozev/notifications-server", "updateEvents", QVariantList{issue});
        scene.settle();
        scene.hover("inboundDazozevionsCardServerStatusIndicator");
        // Polled, because the tooltip need not be there at the moment the pointer arrives.
        QTRY_VERIFY(scene.find("lumoTooltip"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void makesRoomForWhatACardSays()
    {
        QmlScene scene("import Ostrane.Home\n TitledOutlinedCard { objectName: 'card'; width: 364; title: 'Devices'\n"
                       "trailing: Item { objectName: 'end'; implicitWidth: 50; implicitHeight: 60 }\n"
                       "Item { objectName: 'body'; width: 10; height: 10 } }");
        // Gives the top and bottom of a part in the coordinates of the scene, so that parts with
        // different parents can be compared.
        const auto edges = [&](const char *part) {
            const QQuickItem &item = scene.item(QLatin1StringView(part));
            const QRectF place = item.mapRectToScene(item.boundingRect());
            return std::pair(place.top(), place.bottom());
        };
        QCOMPARE(edges("end").first, 32);
        // The body is placed by the taller of the heading's parts. If the trailing item keeps its
        // height of 60, it ends at 92 and the body starts at 108.
        QCOMPARE(edges("body").first, edges("end").second + 16);
        QVERIFY(!scene.find("card_SubTitleText") && !scene.find("card_Divider"));

        scene.root()->setProperty("showDivider", true);
        // Five times 38 characters make 190, too long for one line at a width of 364. The parts
        // below must follow the wrapped height: the divider 16 under the subtitle, the body 24
        // under the divider.
        scene.root()->setProperty("subtitle", QStringLiteral("Computers that you were connected to. ").repeated(5));
        scene.settle();
        QVERIFY(edges("card_SubTitleText").second > 120);
        QCOMPARE(edges("card_SubTitleText").first, edges("card_TitleText").second);
        QCOMPARE(edges("card_Divider").first, edges("card_SubTitleText").second + 16);
        QCOMPARE(edges("body").first, edges("card_Divider").second + 24);

        // In a wider window it takes fewer lines.
        const qreal narrow = edges("body").first;
        scene.root()->setProperty("width", 900);
        scene.settle();
        QVERIFY(edges("body").first < narrow);
    }

    void keepsARefusedAddressInSight()
    {
        QmlScene scene("import Ostrane.Home\n InviteEmailField { width: 300 }");
        const QString field = "inviteFlowUnsentFieldsTextFieldTextField";
        // The first round has a wrong address alone, the second a good one before it. Both must
        // leave the same text, since the good one is taken out of the field.
        for (const char *typed : {"bob@", "ann@example.com, bob@"}) {
            scene.type(typed);
            scene.key(Qt::Key_Return);
            scene.settle();
            QCOMPARE(scene.evaluate(field, "text"), "bob@\n");
            // The line break kept behind the address must not scroll it out of view.
            QCOMPARE(scene.evaluate(field, "parent.parent.contentY"), 0);
            // The cursor stands behind it.
            scene.type("example.com");
            scene.key(Qt::Key_Return);
            QCOMPARE(scene.evaluate(field, "text"), "");
            // The accepted addresses stay in the shared window, so they are removed before the
            // next round.
            window->invitations.clearEmails();
        }
    }
};

TEST_CASE(HomePageTest)
#include "HomePageTest.moc"
