/*
 * Drives the settings pages about access the way a person would, through a QML scene, while a fake
 * host stands at the other end of the channel. A test sets the server's parameters, opens a page,
 * pushes what the host would say, clicks and types, and then compares what was sent. The calls are
 * recorded in the host and read by changes(), which empties the record, so each check covers the
 * time since the last one. The window is held by reference and started anew before each test, and
 * the scene is rebuilt each time. Parameters have to be set before open() where the page should
 * find them.
 */
#include "People.h"
#include "SettingsWindow.h"

#include "shell/window/MeantInput.h"
#include "support/TestCase.h"

using namespace std::chrono_literals;

namespace {

const QString channel = QStringLiteral("com.ostrane.dazozev/serverUi");

// One entry as the host sends it: a title, a description and the value that is written as the
// method. The title "Duo" gives the description "About Duo".
QVariant method(const char *name, const char *value)
{
    return QVariantList{name, QStringLiteral("About ") + name, value};
}

// Somebody with permissions 1 and 4. What is given in more goes in last, so a key that is in both
// maps takes its value from more.
QVariantMap boxes(const QVariantMap &more = {})
{
    QVariantMap boxes{{"permission", QVariantList{permission(1), permission(4)}}};
    boxes.insert(more);
    return boxes;
}

} // namespace

// The pages about who may connect, as people use them.
class AccessPagesTest : public QObject
{
    Q_OBJECT

private:
    SettingsWindow &window = settingsWindow();
    FakeHost &host = window.host;
    // Made in init() and dropped in cleanup(). A test may put another page in its place, and
    // cleanup() then checks that one.
    std::unique_ptr<QmlScene> scene;

    void push(const char *name, const QVariant &argument = {}) { host.push(channel, name, argument); }
    void click(const char *name)
    {
        scene->click(name);
        scene->settle();
    }
    // The cards are on the first page, so a page that is already open is left first. That lets a
    // test go from "security" to "usersAndPerms" with two calls.
    void open(const char *category)
    {
        if (scene->find("settingsNavBackButton"))
            click("settingsNavBackButton");
        scene->click(QStringLiteral("settingsCard") + category);
        scene->settle();
    }
    // Fills both fields and sends nothing. The two texts are given apart so that a test can make
    // them differ.
    void type(const QString &password, const QString &repeated)
    {
        scene->enter("lumoAuthPasswordInputTextField", password);
        scene->enter("lumoAuthPasswordRepeatInputTextField", repeated);
    }
    // What the window changed, in its order.
    QStringList changes()
    {
        // A parameter reads as "name = value", an order about a person as "method authType index",
        // and one with a list as the method and its joined values.
        QStringList changes;
        // The record is swapped for an empty one while it is read. A call of changes() whose
        // result isn't used therefore throws away what opening a page or preparing a test has
        // sent.
        for (const FakeHost::Call &call : std::exchange(host.calls, {})) {
            // The argument is read both as a map and as a list, since a QVariant of the other kind
            // gives an empty one. Which of the two holds something decides the branch below, and a
            // call on this channel without an argument leaves no entry.
            const QVariantMap map = call.argument.toMap();
            // Values turn into text here, so a true in the list reads as "true" in the result.
            const QStringList list = call.argument.toStringList();
            if (call.method == "setParamValue")
                changes.append(list.value(0) + " = " + list.value(1));
            else if (call.channel == channel && !map.isEmpty() && !map.contains("requestId"))
                changes.append(
                    QStringLiteral("%1 %2 %3").arg(call.method, map["authType"].toString()).arg(map["index"].toInt()));
            else if (call.channel == channel && !list.isEmpty())
                changes.append(call.method + ' ' + list.join(' '));
        }
        return changes;
    }

private slots:
    void init()
    {
        window.start();
        // These orders are answered without a value, which counts as done. A test that needs a
        // refusal sets it up itself.
        for (const char *name : {"requestUsersAndPermissions", "remove", "setPermission", "setPermissionGroup",
                                 "addCloudAuthGroup", "addSystemAuthPrincipal", "setLumoAuthPassword",
                                 "removePasswords", "setDuoParam", "lookupGroupByName", "lookupGroupByUuid"})
            host.answer(channel, name);
        // No password is known to the host, so choosing the password method brings up the dialog
        // for one.
        host.answer(channel, "hasPassword", false);
        host.answer(channel, "hasPasswords", false);
        // The order matters, because the tests pick a method by its place in the menu: Item1 is
        // System, Item2 is Password and Item5 is None.
        push("updateAuthMethods",
             QVariantList{method("Account", "CloudSso"), method("System", "SystemAuth"), method("Password", "LumoAuth"),
                          method("Duo", "SystemAuth+Duo"), method("Radius", "SystemAuth+Radius"), method("None", "")});
        window.server.add("Encryption", "AlwaysOn");
        // The method most tests replace by adding the parameter again before they open a page.
        // Where they don't, the menu starts at "Account".
        window.server.add("Authentication", "CloudSso");
        // Built last, so that the page finds the methods and parameters in place when it loads.
        scene = std::make_unique<QmlScene>("import Ostrane.Settings\n InboundSettings { width: 1000; height: 1300 }",
                                           QSize(1000, 1300));
    }
    void cleanup()
    {
        // Work that is still waiting may warn too, so it is let through before the warnings are
        // compared. A single QML warning fails the test, and the scene has to live until they are
        // read.
        scene->settle();
        QCOMPARE(scene->warnings(), QStringList());
        scene.reset();
    }

    void aNewUserChangesWhoMayConnect()
    {
        open("security");
        // Drops what opening the page has sent.
        changes();
        click("settingsDropDownAuthentication");
        click("settingsDropDownAuthenticationItem2");
        type("correct horse", "correct horse");
        click("resetAuthDialogConfirmButton");
        // The host's word that the password was taken. The dialog closes on it, and the method is
        // written after the password, so the host isn't switched to a method that has no password
        // yet.
        push("lumoPasswdSet");
        scene->settle();
        QVERIFY(!scene->find("resetAuthDialogConfirmButton"));
        QCOMPARE(changes(),
                 QStringList({"setLumoAuthPassword 0 correct horse correct horse", "Authentication = LumoAuth"}));

        // Groups come with the account.
        window.server.set("Authentication", "CloudSso");
        open("usersAndPerms");
        // Design isn't in this list yet. It arrives with the push after saving, as the page shows
        // what the host reports.
        push("updateCloudAuthPrincipals", QVariantList{person(""), person("Sales", boxes())});
        scene->settle();
        click("addPermissionsButton");
        click("cloudAuthModeRadioName");
        scene->enter("cloudAuthPrimaryFieldInputTextField", "Design");
        click("cloudAuthValidateButton");
        // The reply is matched to its question by this id, which the page makes up. Validating was
        // the last thing clicked, so the lookup is the last call in the record.
        const QString id = host.calls.constLast().argument.toMap()["requestId"].toString();
        push("groupLookupResult", QVariantMap{{"requestId", id}, {"success", true}, {"uuid", "d-1"}});
        scene->settle();
        click("permissionDialogSaveButton");
        // The host gives the id back in capitals, "D-1" for the "d-1" that was sent. The new row
        // still has to be chosen.
        push("updateCloudAuthPrincipals",
             QVariantList{person(""), person("Sales", boxes()), person("Design", boxes({{"groupId", "D-1"}}))});
        scene->settle();
        // Whoever was added is the one whose rights are shown.
        QCOMPARE(scene->property("permissionsHeaderPerson", "text"), QVariant("Design"));
        click("permissionCheckbox4");
        // The lookup isn't listed, as it has a requestId. Design is third in the push but its
        // index is 1, because the unnamed entry at the top isn't counted.
        QCOMPARE(changes(), QStringList({"addCloudAuthGroup d-1 Design", "setPermission CloudSso 1"}));
    }

    void onlySaveSendsWhatWasTyped()
    {
        window.server.add("Authentication", "LumoAuth");
        open("usersAndPerms");
        push("setAvailableLumoUsers", QVariantList{false, true});
        push("updateLumoAuthPrincipals", QVariantList{person(""), person("kim")});
        scene->settle();
        changes();
        // Three ways out of the form: its button, a key, and the host saying that it has stopped.
        // Each has to close the form with the passwords already typed.
        for (const char *way : {"permissionDialogCancelButton", "Escape", "the server"}) {
            click("addPermissionsButton");
            type("123456", "123456");
            if (QLatin1StringView(way) == "Escape")
                scene->key(Qt::Key_Escape);
            else if (QLatin1StringView(way) == "the server")
                host.push("com.ostrane.dazozev/serverStartStopCh", "stopped");
            else
                scene->click(way);
            scene->settle();
            QVERIFY2(!scene->find("permissionDialogSaveButton"), way);
            // A second press within a second would be one of impatience.
            QTest::qWait(1000);
        }
        // One check for all three rounds, since nothing in the loop empties the record.
        QCOMPARE(changes(), QStringList());

        click("addPermissionsButton");
        type("123456", "123457");
        // Return already sends the form. The click follows without waiting for the page to settle,
        // and still a single order may go out.
        scene->key(Qt::Key_Return);
        scene->click("permissionDialogSaveButton");
        // The two passwords differ and are sent as they were typed. The verdict comes from the
        // host with the next push.
        QCOMPARE(changes(), QStringList("setLumoAuthPassword 2 123456 123457"));
        push("setLumoPasswdError", "Not the same");
        QCOMPARE(scene->property("lumoAuthPasswordErrorText", "text"), QVariant("Not the same"));
        // Typing again takes the error away, before anything new is sent.
        type("123456", "123456");
        QVERIFY(!scene->find("lumoAuthPasswordErrorText"));
        // Puts the keyboard into the second field, so that Return is tried from there as well. The
        // form closes once the host confirms.
        scene->click("lumoAuthPasswordRepeatInput");
        scene->key(Qt::Key_Return);
        push("lumoPasswdSet");
        scene->settle();
        QVERIFY(!scene->find("permissionDialogSaveButton"));
    }

    // What it shows has to be there first.
    void thePageForAPasswordWaitsForTheHost()
    {
        MyDeviceAccess &access = window.myDevice.server->access;
        const DazozevAppNavigationService &pages = window.shell.routes;
        QString told;
        // Keeps the name of a refused order, so that the loop below can tell a refusal from
        // silence.
        host.orderRefused = [&told](const QString &name, const QString &) { told = name; };
        // The callback holds a reference to a local string, and the host outlives this test. It
        // has to be replaced on each way out, a failed check included.
        const auto again = qScopeGuard([this] { host.orderRefused = [](const QString &, const QString &) {}; });
        // The answer is kept back until release(), so the server's state changes just when the
        // test pushes it.
        host.hold(window.server.channel(), "initConfig");
        // First the server turns out not to be ready: the wish is given up and the refusal is
        // told. Then it is ready: the wish stands, nothing is told, but no page opens either, as
        // the lists of people haven't come.
        for (const bool isReady : {false, true}) {
            access.changePassword();
            window.server.push(isReady);
            QCOMPARE(access.isOpeningPassword(), isReady);
            QCOMPARE(told, isReady ? QString() : QStringLiteral("Reset Device Password"));
            told.clear();
            QCOMPARE(pages.rowCount(), 0);
        }
        // The system accounts alone aren't enough, the page stays closed.
        push("updateSystemAuthPrincipals", QVariantList{person("bob")});
        QCOMPARE(pages.rowCount(), 0);
        // Now both lists have come, and one of them twice. There has to be one page, not one for
        // each push.
        push("updateLumoAuthPrincipals", QVariantList{person("kim")});
        push("updateSystemAuthPrincipals", QVariantList{person("bob")});
        QVERIFY(!access.isOpeningPassword());
        QCOMPARE(pages.rowCount(), 1);
        // The window goes on to the next test, so the page is taken away and the held answer is
        // let go.
        window.shell.routes.removeRoute(AppRoutes::DevicePassword);
        host.release();
    }

    void aPasswordIsChangedFromElsewhere()
    {
        // This page stands alone, without the cards around it, and takes the place of the scene
        // that init() made.
        scene = std::make_unique<QmlScene>("import Ostrane.Settings\n DevicePasswordPage { width: 800; height: 600 }",
                                           QSize(800, 600));
        push("updateLumoAuthPrincipals",
             QVariantList{person(""), person("kim"), person("guest", {{"isGuest", true}}), person("robin")});
        scene->settle();
        click("authDialogChooseUserDropDown");
        // Chosen with the keyboard alone. Two steps down have to end at robin, which is checked
        // before a password is typed, so that a wrong person shows up as such.
        scene->key(Qt::Key_Down);
        scene->key(Qt::Key_Down);
        scene->key(Qt::Key_Return);
        scene->settle();
        QCOMPARE(scene->property("authDialogChooseUserDropDown", "text"), QVariant("robin"));
        changes();
        type("123456", "123456");
        click("resetAuthDialogConfirmButton");
        QCOMPARE(changes(), QStringList("setLumoAuthPassword 2 123456 123456"));
    }

    // An open menu or dialog never turns to somebody else.
    void whatIsOpenStaysWithItsPerson()
    {
        window.server.add("Authentication", "SystemAuth");
        open("usersAndPerms");
        // The host sends the whole list each time, so a person leaves by not being in the next
        // one.
        const auto list = [this](const QStringList &names) {
            QVariantList people;
            for (const QString &name : names)
                people.append(person(name, boxes()));
            push("updateSystemAuthPrincipals", people);
            scene->settle();
        };
        list({"alice", "bob", "carol"});
        // Tile 1 is bob, and the menu that opens next is his.
        click("principalListTile1");
        click("permissionGroupDropDown");
        changes();
        // With alice gone, bob moves from index 1 to 0 while his menu is open. The order has to
        // carry 0, as 1 would now be carol.
        list({"bob", "carol"});
        click("permissionGroupDropDownItem2");
        QCOMPARE(changes(), QStringList("setPermissionGroup SystemAuth 0"));
        click("permissionGroupDropDown");
        // Now bob himself is gone. His menu has to close instead of passing to carol, who takes
        // his index 0.
        list({"carol"});
        QVERIFY(!scene->find("permissionGroupDropDownItem2"));
        QCOMPARE(changes(), QStringList());
    }

    // Their rights take the room that the list had.
    void whoWasChosenStaysInSight()
    {
        window.server.add("Authentication", "SystemAuth");
        open("usersAndPerms");
        QVariantList people;
        // Seven people without rights fill the list, so that alice comes last, at index 7. Her
        // twenty rights then need a lot of room.
        for (int i = 0; i < 7; ++i)
            people.append(person(QStringLiteral("bob%1").arg(i)));
        QVariantList rights;
        for (int code = 0; code < 20; ++code)
            rights.append(permission(code));
        people.append(person("alice", {{"permission", rights}}));
        push("updateSystemAuthPrincipals", people);
        scene->settle();
        const QQuickItem *list = scene->find("usersAndPermsPrincipalList");
        // Copied now, because the list is a live item and its height changes with the click.
        const qreal height = list->height();
        click("principalListTile7");
        scene->settle();
        QVERIFY(list->height() < height);
        const QQuickItem *chosen = scene->find("principalListTile7");
        // The lower edge of the tile, measured from the top of the list. It may not be further
        // down than the list is high, so the list has to scroll when it shrinks.
        QVERIFY(chosen->mapToItem(list, {0, chosen->height()}).y() <= list->height());
    }

    // The next one moves to where the button was pressed.
    void aBurstOfPressesRemovesOnePerson()
    {
        // A press counts after the pointer has had this long to rest on what is there. The value
        // is static, so the guard sets it back to zero for the tests that click at once.
        MeantInput::readingTime = 500ms;
        const auto again = qScopeGuard([] { MeantInput::readingTime = 0ms; });
        window.server.add("Authentication", "SystemAuth");
        open("usersAndPerms");
        push("updateSystemAuthPrincipals", QVariantList{person("alice"), person("bob")});
        scene->settle();
        changes();
        // Taken once and used for both presses, so the second one lands on the same spot whatever
        // is there by then.
        const QPoint bin = scene->centre("principalListTile0.principalListTile0Actions.principalDeleteButton");
        scene->moveTo(bin);
        // Longer than the 500 ms, so the first press counts.
        QTest::qWait(600);
        scene->clickAt(bin);
        // Now bob is in the row under the pointer. The next press comes at once and has to be
        // ignored, or he would be removed as well.
        push("updateSystemAuthPrincipals", QVariantList{person("bob")});
        scene->settle();
        scene->clickAt(bin);
        QCOMPARE(changes(), QStringList("remove SystemAuth 0"));
    }

    void twoPeopleAreRemovedWithinASecond()
    {
        window.server.add("Authentication", "SystemAuth");
        open("usersAndPerms");
        push("updateSystemAuthPrincipals", QVariantList{person("alice"), person("bob")});
        scene->settle();
        changes();
        // The lower row goes first, so alice keeps her place and each press is on another button.
        // Both have to count, though they come close together.
        click("principalListTile1.principalListTile1Actions.principalDeleteButton");
        push("updateSystemAuthPrincipals", QVariantList{person("alice")});
        click("principalListTile0.principalListTile0Actions.principalDeleteButton");
        QCOMPARE(changes(), QStringList({"remove SystemAuth 1", "remove SystemAuth 0"}));
    }

    // Somebody above has gone just before the press.
    void nobodyIsRemovedInsteadOfSomebodyElse()
    {
        MeantInput::readingTime = 500ms;
        const auto again = qScopeGuard([] { MeantInput::readingTime = 0ms; });
        window.server.add("Authentication", "SystemAuth");
        open("usersAndPerms");
        push("updateSystemAuthPrincipals", QVariantList{person("alice"), person("bob"), person("carol")});
        scene->settle();
        // This is the button of bob, whom the person means to remove.
        const QPoint bin = scene->centre("principalListTile1.principalListTile1Actions.principalDeleteButton");
        scene->moveTo(bin);
        QTest::qWait(300);
        // Everybody moves up by one and carol is now under the pointer. The press that was meant
        // for bob may not remove her.
        push("updateSystemAuthPrincipals", QVariantList{person("bob"), person("carol")});
        scene->settle();
        changes();
        scene->clickAt(bin);
        QCOMPARE(changes(), QStringList());
        // Carol has been there for longer than 500 ms now, so a press is meant for her. She is at
        // index 1 of the two who are left.
        QTest::qWait(600);
        scene->clickAt(bin);
        QCOMPARE(changes(), QStringList("remove SystemAuth 1"));
    }

    void theKeyboardStaysWhereItWasNeeded()
    {
        window.server.add("Authentication", "SystemAuth");
        open("usersAndPerms");
        push("updateSystemAuthPrincipals", QVariantList{person("alice"), person("bob")});
        scene->settle();
        // Given as if by the Tab key, so that Space presses the button as it would for somebody
        // without a mouse.
        scene->find("principalListTile0.principalListTile0Actions.principalDeleteButton")
            ->forceActiveFocus(Qt::TabFocusReason);
        scene->key(Qt::Key_Space);
        push("updateSystemAuthPrincipals", QVariantList{person("bob")});
        scene->settle();
        // The button that had the focus went away with its row. The focus has to pass to the row
        // that took its place, or the keyboard would be lost.
        QVERIFY(scene->find("principalListTile0")->hasActiveFocus());

        // Through a list that is longer than what it shows, with a button in each row.
        QVariantList many;
        for (int i = 0; i < 20; ++i)
            many.append(person(QStringLiteral("bob%1").arg(i)));
        push("updateSystemAuthPrincipals", many);
        scene->settle();
        scene->find("principalListTile0")->forceActiveFocus(Qt::TabFocusReason);
        // Each row has two stops, itself and its button. From row 0 to row 19 that makes 19 times
        // 2, or 38 presses.
        for (int i = 0; i < 38; ++i) {
            scene->key(Qt::Key_Tab);
            // The list has to follow after each press, so that the next row is there to take the
            // focus.
            scene->settle();
        }
        QVERIFY(scene->find("principalListTile19")->hasActiveFocus());

        window.server.set("Authentication", "SystemAuth+Duo");
        open("security");
        click("duoAuthSetupButton");
        // The form opens with the keyboard in its first field.
        QVERIFY(scene->find("duoAuthIntegrationKeyInputTextField")->hasActiveFocus());
    }

    void aGroupIsAddedAsAGroup()
    {
        window.server.add("Authentication", "SystemAuth");
        open("usersAndPerms");
        changes();
        click("addPermissionsButton");
        click("addSysAuthTypeDropDown");
        click("addSysAuthTypeDropDownItemgroup");
        scene->enter("addSysAuthNameInputTextField", "staff");
        click("permissionDialogSaveButton");
        // The last value tells the host that the name is a group's.
        QCOMPARE(changes(), QStringList("addSystemAuthPrincipal staff true"));
    }

    // Only an administrator can still be added, once the form is open.
    void aViewerNeverBecomesAnAdministrator()
    {
        window.server.add("Authentication", "LumoAuth");
        open("usersAndPerms");
        // Both kinds can be added at first, and the form opens for a viewer.
        push("setAvailableLumoUsers", QVariantList{true, true});
        push("updateLumoAuthPrincipals", QVariantList{person("")});
        scene->settle();
        changes();
        click("addPermissionsButton");
        type("123456", "123456");
        // The viewer becomes impossible while the form is open. Saving has to say so and send
        // nothing, instead of quietly taking the kind that is left.
        push("setAvailableLumoUsers", QVariantList{false, true});
        click("permissionDialogSaveButton");
        QCOMPARE(changes(), QStringList());
        QCOMPARE(scene->property("lumoAuthPasswordErrorText", "text"), QVariant("View-only couldn't be added."));
        // The choice of an administrator has to be made by hand. What was typed is still there and
        // goes out with it.
        click("addLumoAuthUserTypeDropdown");
        click("lumoAuthUserTypeDropdownItemAdmin");
        click("permissionDialogSaveButton");
        QCOMPARE(changes(), QStringList("setLumoAuthPassword 2 123456 123456"));
    }

    void whatAPolicyLocksStays()
    {
        window.server.add("Authentication", "SystemAuth");
        open("usersAndPerms");
        // A copy of an ordinary permission, marked as held by a policy.
        QVariantMap locked = permission(7);
        locked["isPolicyLocked"] = true;
        push("updateSystemAuthPrincipals",
             QVariantList{person("ann", {{"permission", QVariantList{permission(1), locked}}})});
        scene->settle();
        changes();
        click("permissionCheckbox7");
        click("permissionCheckbox1");
        // Two boxes were clicked and one order went out. The 0 is the index of ann, not the number
        // of a permission.
        QCOMPARE(changes(), QStringList("setPermission SystemAuth 0"));
    }

    void aRefusedMethodIsShownWithTheReason()
    {
        // The host turns down each write of this parameter from here on.
        window.server.refused.append("Authentication");
        open("security");
        click("settingsDropDownAuthentication");
        // The menu may not stay at System, as the host kept its method. It goes back to "Account".
        click("settingsDropDownAuthenticationItem1");
        QVERIFY(scene->find("authMethodRefusal"));
        QCOMPARE(scene->property("settingsDropDownAuthentication", "text"), QVariant("Account"));
        click("settingsDropDownAuthentication");
        // None is asked about first. The dialog closes after the answer even though the write is
        // refused, and the reason is shown on the page.
        click("settingsDropDownAuthenticationItem5");
        click("thisDeviceResetAuthMethodDialogConfirmButton");
        QVERIFY(!scene->find("resetAuthMethodDialog"));
        QVERIFY(scene->find("authMethodRefusal"));
        QCOMPARE(scene->property("settingsDropDownAuthentication", "text"), QVariant("Account"));
    }

    void secondStepsHaveFormsOfTheirOwn()
    {
        window.server.add("Authentication", "SystemAuth+Duo");
        window.server.add("DuoCredentials", "");
        for (const char *name : {"RadiusServer", "RadiusSecret", "RadiusTimeout"})
            window.server.add(name, "");
        // The form needs its parameters on the server, and this one has a fixed set of values to
        // choose from.
        window.server.add("RadiusAuthenticationProtocol", "PAP", {.type = "enum", .allowedValues = {"PAP", "CHAP"}});
        push("updateDuoSettings", QVariantList{"key", "secret", "duo.example.com"});
        open("security");
        click("duoAuthSetupButton");
        scene->enter("duoAuthSecretKeyInputTextField", "other");
        changes();
        click("duoAuthFinishSetupButton");
        // Just the secret was typed. The other two come from what the host had pushed, as the
        // three are sent together.
        QCOMPARE(changes(), QStringList("setDuoParam key other duo.example.com"));

        // The method changes while the page is open, and the button for the other form has to
        // appear without opening it again.
        window.server.set("Authentication", "SystemAuth+Radius");
        scene->settle();
        click("radiusAuthSetupButton");
        scene->enter("settingsInputRadiusSecretTextField", "hush");
        click("radiusAuthFinishSetupButton");
        // Radius is kept in parameters of the server, so it is written as one, where Duo has an
        // order of its own.
        QCOMPARE(window.server.writes.constLast(), (QVariantList{"RadiusSecret", "hush", true}));
    }

    void withoutAMethodThePageSaysWhereToSetOne()
    {
        // The empty value is the one that None has in the list from init().
        window.server.add("Authentication", "");
        open("usersAndPerms");
        QVERIFY(scene->find("usersAndPermsNoOngoingAccess"));
        QVERIFY(!scene->find("addPermissionsButton"));
    }
};

// The class with Q_OBJECT is in a source file, so the output of moc has to be included after it.
TEST_CASE(AccessPagesTest)
#include "AccessPagesTest.moc"
