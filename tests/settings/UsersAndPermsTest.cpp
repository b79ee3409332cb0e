/*
 * Checks that commands for users and permissions reach the person who was meant, and that people
 * are told when they don't. No QML is involved: a test builds a World, pushes lists into it as the
 * host would, operates the model or one of the parts on top of it (list, permissions, password
 * form, group lookup), and compares the calls that the FakeHost recorded. Much turns on one
 * difference: the host names a person by the place in its list, the window by a key, so each new
 * list can change the place that belongs to a key. Reading the calls with take() or sent() also
 * empties the record, so each check sees only what came since the last.
 */
#include "FakeStore.h"
#include "People.h"

#include "my_device/server/ServerUiChannel.h"
#include "settings/parameters/SettingsStores.h"
#include "settings/users/CloudAuthLookupCubit.h"
#include "settings/users/DevicePasswordForm.h"
#include "settings/users/PersonalPermissions.h"
#include "settings/users/PrincipalList.h"
#include "support/TestCase.h"

#include <QSignalSpy>

using namespace std::chrono_literals;

namespace {

const QString channel = QStringLiteral("com.ostrane.dazozev/serverUi");
// Each kind of sign-in has a list of its own, and a push replaces that one list as a whole.
const char *const systemList = "updateSystemAuthPrincipals";
const char *const cloudList = "updateCloudAuthPrincipals";
const char *const passwordList = "updateLumoAuthPrincipals";

// A host with the parts of the window that talk to it. Members are built in the order of their
// declaration and the later ones are given the earlier, so host has to stay first, and serverUi
// and stores before model.
struct World
{
    FakeHost host;
    ServerUiChannel serverUi{host};
    SettingsStores stores{host};
    InboundUsersAndPermsModel model{serverUi, *stores.server()};
    // A lookup without a result ends as ConnectionError. The 50 ms keep the cases short in which
    // aGroupIsLookedUp() waits for just that.
    GroupLookup directory{serverUi, 50ms};
    // What people are told, with the host's reason.
    QStringList told;

    // Lets the host accept all commands. A test that needs something else puts refuse() or hold()
    // over it.
    World()
    {
        for (const char *method :
             {"remove", "setPermission", "setPermissionGroup", "requestUsersAndPermissions", "addSystemAuthPrincipal",
              "addCloudAuthGroup", "setLumoAuthPassword", "lookupGroupByName", "lookupGroupByUuid"})
            host.answer(channel, method);
        // Writes down the name and then the reason, so a refusal without a reason ends in a bare
        // colon and blank, as in "robin: ". The lambda keeps this, so a World has to stay where it
        // was built.
        host.orderRefused = [this](const QString &name, const QString &reason) { told.append(name + ": " + reason); };
    }
    // Finds a key by name in the model's present list. Of two with the same name the first is
    // taken, and a name that isn't listed gives an empty key. The empty name is a proper one: it
    // belongs to the entry for everybody.
    QString key(Principal::Kind kind, const QString &name) const
    {
        for (const Principal &person : model.principals(kind)) {
            if (person.name == name)
                return person.key;
        }
        return {};
    }
    // The arguments of the one call since the last time.
    QVariant sent(const QString &method)
    {
        // No call, more than one or another method all end in "something else", which isn't an
        // argument that a test expects. So a command that was sent twice fails just like one that
        // wasn't sent.
        const QList<FakeHost::Call> calls = host.take(channel);
        return calls.size() == 1 && calls.first().method == method ? calls.first().argument
                                                                   : QVariant("something else");
    }
};

// In the order of the list, so a comparison covers who is shown as well as where.
QStringList names(const PrincipalList &list)
{
    QStringList names;
    for (const Principal &person : list.items())
        names.append(person.name);
    return names;
}

} // namespace

class UsersAndPermsTest : public QObject
{
    Q_OBJECT
private slots:
    void aCommandNamesThePersonByTheHostsPlace()
    {
        const QVariantList people{person("alice"), person("bob"), person("carol", {{"isGuest", true}})};
        for (const auto &[kind, push, authType] : {std::tuple(Principal::DevicePassword, passwordList, "LumoAuth"),
                                                   {Principal::SystemAccount, systemList, "SystemAuth"},
                                                   {Principal::CloudGroup, cloudList, "CloudSso"}}) {
            // The host's places don't count the entry for everybody. With it in front bob is the
            // third in the list pushed and still has index 1, the same as without it.
            for (const bool hasEverybody : {true, false}) {
                World world;
                QVariantList all = people;
                if (hasEverybody)
                    all.prepend(person(QString()));
                // The same names elsewhere are other people.
                for (const char *other : {passwordList, systemList, cloudList})
                    world.host.push(channel, other, QVariantList{person("bob"), person("alice")});
                // Comes last, so that it replaces the swapped pair under its own kind. The other
                // two kinds keep bob at 0, and a command that looked him up there would carry the
                // wrong index.
                world.host.push(channel, push, all);
                const QString bob = world.key(kind, "bob");

                world.model.setPermission(bob, 4, false);
                QCOMPARE(
                    world.sent("setPermission"),
                    QVariant(QVariantMap(
                        {{"index", 1}, {"isGuest", false}, {"code", 4}, {"allow", false}, {"authType", authType}})));
                world.model.setPermissionGroup(bob, PermissionGroup::Admin);
                // A group goes out as a code of its own, here "f" for Admin, in the same field
                // that has the number for a single permission.
                QCOMPARE(
                    world.sent("setPermissionGroup"),
                    QVariant(QVariantMap({{"index", 1}, {"isGuest", false}, {"code", "f"}, {"authType", authType}})));
                world.model.setPermission(world.key(kind, "carol"), 4, true);
                QCOMPARE(world.sent("setPermission"),
                         QVariant(QVariantMap(
                             {{"index", 2}, {"isGuest", true}, {"code", 4}, {"allow", true}, {"authType", authType}})));
                // NoAccess has no code: the field is left out and not sent empty.
                world.model.setPermissionGroup(world.key(kind, "carol"), PermissionGroup::NoAccess);
                QCOMPARE(world.sent("setPermissionGroup"),
                         QVariant(QVariantMap({{"index", 2}, {"isGuest", true}, {"authType", authType}})));
                world.model.remove(world.key(kind, "alice"));
                // For a removal the place and the kind of list are enough, so neither isGuest nor
                // a code goes along.
                QCOMPARE(world.sent("remove"), QVariant(QVariantMap({{"index", 0}, {"authType", authType}})));
            }
        }
    }

    void aListIsTakenInWholeOrNotAtAll()
    {
        World world;
        world.host.push(channel, systemList, QVariantList{person("alice"), person("bob")});
        QSignalSpy changed(&world.model, &InboundUsersAndPermsModel::changed);
        // A permission that lacks its "denied", for the third of the lists below.
        QVariantMap unclear = permission(1);
        unclear.remove("denied");
        // The lists begin with a proper carol and go wrong only at bob; the last value isn't a
        // list at all. Were people taken over one by one, carol would already be in place 0 when
        // the fault turns up.
        const QVariant wrong[] = {
            QVariantList{person("carol"), "bob"},
            QVariantList{person("carol"), QVariantMap{{"name", "bob"}}},
            QVariantList{person("carol"), person("bob", {{"permission", QVariantList{unclear}}})},
            QVariantList{person("carol"), person("bob", {{"enabled", "yes"}})},
            QVariant("bob"),
        };
        // push() hands back the window's reply, so the host gets an error and isn't left to
        // believe that its list was taken.
        for (const QVariant &list : wrong)
            QVERIFY(!world.host.push(channel, systemList, list).error.isEmpty());
        QCOMPARE(changed.size(), 0);
        world.model.setPermission(world.key(Principal::SystemAccount, "bob"), 4, true);
        // bob is still behind alice, at 1, so the old list is whole and commands go by it.
        QCOMPARE(world.sent("setPermission").toMap()["index"], QVariant(1));
    }

    // Two quick presses: after the first the host has other places than the window knows.
    void aCommandWaitsWhilePlacesMayChange()
    {
        World world;
        world.host.push(channel, systemList, QVariantList{person("alice"), person("bob"), person("carol")});
        const QString alice = world.key(Principal::SystemAccount, "alice");
        const QString bob = world.key(Principal::SystemAccount, "bob");
        // The host's answer is kept back until release(). In between nobody knows whether alice
        // still has her place.
        world.host.hold(channel, "remove");
        world.model.remove(alice);
        QCOMPARE(world.sent("remove").toMap()["index"], QVariant(0));
        world.model.remove(bob);
        // Once alice is out bob moves from 1 to 0, and a removal of index 1 would hit carol. So
        // this one isn't sent but marked as waiting.
        QVERIFY(world.model.principals(Principal::SystemAccount)[1].isWaiting);
        // The page is left and opened again.
        world.model.init();
        // init() may ask the host for things again. Those calls are taken away, so that the check
        // below sees only what the list sets off.
        world.host.take(channel);
        // One that was on its way already.
        world.host.push(channel, systemList, QVariantList{person("alice"), person("bob"), person("carol")});
        // alice is still in it, so this list is from before the removal and says nothing about the
        // places after it. The command for bob goes on waiting.
        QCOMPARE(world.host.take(channel).size(), 0);

        world.host.release();
        // With the answer the window asks for the lists anew, as only one that comes after the
        // removal has the right places.
        QVERIFY(world.host.methods(channel).contains("requestUsersAndPermissions"));
        world.host.take(channel);
        world.host.push(channel, systemList, QVariantList{person("bob"), person("carol")});
        // The waiting command goes out by itself now, with bob's new place instead of the 1 he had
        // when it was given.
        QCOMPARE(world.sent("remove").toMap()["index"], QVariant(0));

        // Nor once the host has said that it has another list.
        world.host.push(channel, systemList, QVariantList{person("carol"), person("dan")});
        // Says that something has changed but not what. dan's place 1 can't be relied on from here
        // until the next list comes, which has him at 0.
        world.host.push(channel, "permissionsUpdated");
        world.host.take(channel);
        world.model.setPermission(world.key(Principal::SystemAccount, "dan"), 4, false);
        world.host.take(channel);
        world.host.push(channel, systemList, QVariantList{person("dan")});
        QCOMPARE(world.sent("setPermission").toMap()["index"], QVariant(0));
        QVERIFY(!world.model.principals(Principal::SystemAccount)[0].isWaiting);
        // Waiting isn't a refusal: both commands went out in the end, so there was nothing to
        // tell.
        QCOMPARE(world.told, QStringList());
    }

    // Whoever presses a bin and goes on believes that somebody is out.
    void whatTheHostRefusesIsTold()
    {
        World world;
        const QString store = QStringLiteral("com.ostrane.dazozev/serverSettings");
        for (const char *method :
             {"remove", "setPermission", "setPermissionGroup", "addSystemAuthPrincipal", "addCloudAuthGroup"})
            world.host.refuse(channel, method, "no");
        // Permissions for everybody are written as parameters of the server's store, so refusing
        // the commands on the channel wouldn't reach them.
        world.host.refuse(store, "setParamValue", "no");
        // Ties permission 4 to the parameter "A", which gives the change for everybody below
        // something to write.
        const QVariantList everybodys{permission(4, true, {"A"})};
        const auto tell = [&] {
            world.host.push(channel, systemList,
                            QVariantList{person("", {{"permission", everybodys}}), person("bob"),
                                         person("Guest", {{"isGuest", true}})});
        };
        tell();
        world.model.remove(world.key(Principal::SystemAccount, "bob"));
        // A refused removal must not leave bob looking as if he was about to go.
        QVERIFY(!world.model.principals(Principal::SystemAccount)[1].isWaiting);
        // The list comes again after the attempt to remove somebody, so that the commands below
        // have fresh places to go by.
        tell();
        world.model.setPermission(world.key(Principal::SystemAccount, "bob"), 4, false);
        world.model.setPermission(world.key(Principal::SystemAccount, "Guest"), 4, false);
        world.model.setPermissionGroup(world.key(Principal::SystemAccount, "bob"), PermissionGroup::Admin);
        world.model.setPermission(world.key(Principal::SystemAccount, ""), 4, false);
        world.model.addSystemPrincipal("eve", false);
        // The directory has no name for it.
        world.model.addCloudGroup("1-2", "");
        // Each refusal has the best name there is: "Global" for the entry without a name, the
        // guest's description with the account in brackets, and the id "1-2" for a group without a
        // display name. A single permission adds its number; removing, adding and changing the
        // group don't.
        QCOMPARE(world.told,
                 (QStringList{"bob: no", "bob, Permission 4: no", "LUMO guest user (Guest), Permission 4: no",
                              "bob: no", "Global, Permission 4: no", "eve: no", "1-2: no"}));
    }

    // As most users on Linux have one.
    void aGroupWithTheUsersName()
    {
        World world;
        const QVariantList before{person(""), person("robin"), person("zoe")};
        // The group stands next to the user under the same name, so robin is there twice and the
        // name alone no longer finds one person.
        const QVariantList after{person(""), person("robin"), person("robin"), person("zoe")};
        world.host.push(channel, systemList, before);
        PrincipalList list;
        list.setSource(&world.model);
        list.setAuthentication("SystemAuth");
        list.select(world.key(Principal::SystemAccount, "robin"));
        // Keeps the addition unanswered while the permission is set, so that the permission has to
        // wait for the list with the two robins.
        world.host.hold(channel, "addSystemAuthPrincipal");
        world.model.addSystemPrincipal("robin", true);
        world.model.setPermission(list.selected(), 4, false);
        world.host.release();
        world.host.take(channel);
        world.host.push(channel, systemList, after);
        // Nobody can tell which of them was meant.
        QCOMPARE(world.host.take(channel).size(), 0);
        // The waiting permission is dropped instead of going to one of the two by chance, and that
        // is told like a refusal, only without a reason.
        QCOMPARE(world.told, QStringList("robin: "));
        // The selection has to stay on somebody in the present list, both with two robins and once
        // there is one again. find() is followed at once, so a key that fits nobody wouldn't get
        // through here.
        QCOMPARE(world.model.find(list.selected())->name, QStringLiteral("robin"));
        world.host.push(channel, systemList, before);
        QCOMPARE(world.model.find(list.selected())->name, QStringLiteral("robin"));
    }

    void whoeverWasAddedHereIsChosen()
    {
        World world;
        PrincipalList list;
        list.setSource(&world.model);
        list.setAuthentication("SystemAuth");
        world.host.push(channel, systemList, QVariantList{person(""), person("ann")});
        world.model.addSystemPrincipal("bob", false);
        world.host.push(channel, systemList, QVariantList{person(""), person("ann"), person("bob")});
        // ann was the first to be listed, but the choice moves to bob because the window itself
        // had asked for him.
        QCOMPARE(world.model.find(list.selected())->name, QStringLiteral("bob"));
        // Somebody else has added this one.
        world.host.push(channel, systemList, QVariantList{person(""), person("ann"), person("bob"), person("eve")});
        QCOMPARE(world.model.find(list.selected())->name, QStringLiteral("bob"));
        // A group that is called like a user.
        world.model.addSystemPrincipal("ann", true);
        world.host.push(channel, systemList, QVariantList{person(""), person("ann"), person("bob"), person("ann")});
        // Two are called ann now and the later one is the group just added. Without counting the
        // entry for everybody, ann has 0, bob 1 and the group 2.
        QCOMPARE(world.model.find(list.selected())->index, 2);

        // With a password, which activates a user who has a place already.
        list.setAuthentication("LumoAuth");
        const QVariantMap inactive{{"isActive", false}};
        // viewer is listed from the start but inactive, so no new entry will show up that could be
        // recognised as the one added.
        world.host.push(channel, passwordList, QVariantList{person("standard"), person("viewer", inactive)});
        // Place 1 is viewer's. The list that has him active comes before the host confirms the
        // password, and after both he has to be the chosen one.
        world.model.setPassword(1, "secret", "secret", this, [](const std::optional<QString> &) {});
        world.host.push(channel, passwordList, QVariantList{person("standard"), person("viewer")});
        world.host.push(channel, "lumoPasswdSet");
        QCOMPARE(world.model.find(list.selected())->name, QStringLiteral("viewer"));
    }

    void whoIsGoneGetsNothing()
    {
        World world;
        // Two that nobody can tell apart.
        world.host.push(channel, systemList, QVariantList{person("staff"), person("staff"), person("bob")});
        // A copy with the keys of the first list, to be used when that list has been replaced.
        const QList<Principal> people = world.model.principals(Principal::SystemAccount);
        world.model.setPermission(people[1].key, 4, false);
        // The names are the same but the keys differ: as long as both are listed, the second has
        // its own place 1.
        QCOMPARE(world.sent("setPermission").toMap()["index"], QVariant(1));
        // One staff is left, and nothing says which of the two it is. Neither key may be used for
        // it, or somebody could get the rights meant for the other. bob is gone altogether.
        world.host.push(channel, systemList, QVariantList{person("staff")});
        for (const Principal &person : people) {
            world.model.setPermission(person.key, 4, false);
            world.model.setPermissionGroup(person.key, PermissionGroup::Admin);
            world.model.remove(person.key);
        }
        // Three commands for each of the three old keys, and none of them goes out.
        QCOMPARE(world.host.take(channel).size(), 0);
    }

    void theChoiceStaysOnThePerson()
    {
        World world;
        // Two groups that differ in nothing but the groupId. A choice kept by name could jump from
        // one to the other.
        world.host.push(
            channel, cloudList,
            QVariantList{person(""), person("sales", {{"groupId", "1"}}), person("sales", {{"groupId", "2"}})});
        world.host.push(channel, systemList, QVariantList{person("sales"), person("bob")});
        PrincipalList list;
        list.setSource(&world.model);
        list.setAuthentication("CloudSso");
        // principals() does count the entry for everybody, so [2] is the group with the groupId
        // "2".
        const QString second = world.model.principals(Principal::CloudGroup)[2].key;
        list.select(second);
        // Puts art in front and turns the two sales round. The chosen one moves from the third
        // entry to the second and its old place now belongs to the other.
        world.host.push(channel, cloudList,
                        QVariantList{person("art", {{"groupId", "3"}}), person("sales", {{"groupId", "2"}}),
                                     person("sales", {{"groupId", "1"}})});
        QCOMPARE(list.selected(), second);
        QCOMPARE(world.model.find(list.selected())->groupId, QStringLiteral("2"));
        // Of the other kind it is somebody else, and nobody was chosen there.
        list.setAuthentication(" SystemAuth +Duo");
        // The blanks and the part behind the plus make no difference: this is still the list of
        // system accounts. bob and a namesake of the chosen group are there, and the first is
        // shown.
        QCOMPARE(list.selected(), world.model.principals(Principal::SystemAccount)[0].key);
        // Without the chosen one the first is shown.
        list.setAuthentication("CloudSso");
        world.host.push(channel, cloudList, QVariantList{person("art", {{"groupId", "3"}})});
        QCOMPARE(world.model.find(list.selected())->name, QStringLiteral("art"));
    }

    void theWayInSaysWhoIsListed()
    {
        World world;
        // robin is inactive and isn't shown for LumoAuth, but still has place 0.
        world.host.push(channel, passwordList,
                        QVariantList{person("robin", {{"isActive", false}}), person("kim", {{"canBeDeleted", true}})});
        world.host.push(channel, systemList, QVariantList{person("bob")});
        world.host.push(channel, cloudList, QVariantList{person("sales")});
        PrincipalList list;
        list.setSource(&world.model);
        // Exactly one of the three kinds has to be named for people to be shown. Radius and Duo
        // have no list here and don't disturb, so "Radius, CloudSso" gives sales. Two kinds at
        // once, joined by comma or plus, give nobody, and so does a value without any of the
        // three.
        const std::pair<const char *, QStringList> cases[] = {
            {"LumoAuth", {"kim"}},
            {"SystemAuth+Duo", {"bob"}},
            {"Radius, CloudSso", {"sales"}},
            {"SystemAuth,LumoAuth", {}},
            {"CloudSso+SystemAuth", {}},
            {"Certificate", {}},
            {"", {}},
        };
        for (const auto &[authentication, people] : cases) {
            list.setAuthentication(authentication);
            QCOMPARE(names(list), people);
        }
        // Whoever isn't used still counts.
        world.model.remove(world.key(Principal::DevicePassword, "kim"));
        // kim is the only one shown, yet the command says 1, since robin comes first in the host's
        // list.
        QCOMPARE(world.sent("remove").toMap()["index"], QVariant(1));
    }

    void permissionsShowWhatTheHostSays()
    {
        World world;
        QVariantMap silent = permission(1);
        silent["allowed"] = false;
        // Number 2 has no value but two parameters, 3 is granted and has one, 1 and 4 have none.
        // So a single list brings up an open, a ticked and an unticked box as well as permissions
        // that are no settings.
        const QVariantList all{silent, permission(2, QVariant(), {"A", "B"}), permission(3, true, {"C"}),
                               permission(4, false)};
        world.host.push(channel, systemList,
                        QVariantList{person("", {{"permission", all}}),
                                     person("bob", {{"permission", all}, {"permissionGroup", "from a later version"}}),
                                     person("old", {{"permission", all}, {"enabled", false}})});
        // Writes a box as number, state and lock: "2?" is open, "3+" ticked, "4-" unticked, and
        // "1-locked" can't be changed. The last entry is the name of the group, followed by "..."
        // if another may be chosen.
        const auto boxes = [&world](const QString &name) {
            PersonalPermissions permissions;
            permissions.setSource(&world.model);
            permissions.setPerson(world.key(Principal::SystemAccount, name));
            QStringList boxes;
            for (const PermissionBox &box : permissions.items())
                boxes.append(QString::number(box.code)
                             + (!box.isChecked       ? "?"
                                    : *box.isChecked ? "+"
                                                     : "-")
                             + (box.isLocked ? "locked" : ""));
            boxes.append(permissions.groupName() + (permissions.canChangeGroup() ? "..." : ""));
            return boxes;
        };
        // Everybody's are those that are settings.
        QCOMPARE(boxes(""), QStringList({"2?", "3+", "Normal permissions"}));
        // Number 2 has no value, which is open for everybody but unticked for a single person.
        // bob's group is one that this window doesn't know: it has no name, but it can be changed,
        // which leaves just "...".
        QCOMPARE(boxes("bob"), QStringList({"1-locked", "2-", "3+", "4-", "..."}));
        // Somebody who isn't enabled has nothing, whatever the list says: even 3, which is granted
        // there, is unticked. All of it is locked, the group included.
        QCOMPARE(boxes("old"), QStringList({"1-locked", "2-locked", "3-locked", "4-locked", "Normal permissions"}));
        world.host.push(channel, "permissionIsPolicyLocked", true);
        // The policy locks the boxes but doesn't change what they say: 3 stays ticked, unlike for
        // the one who isn't enabled.
        QCOMPARE(boxes("bob"), QStringList({"1-locked", "2-locked", "3+locked", "4-locked", ""}));
    }

    void permissionsForEverybodyAreSettings()
    {
        World world;
        world.host.push(channel, systemList,
                        QVariantList{person("", {{"permission", QVariantList{permission(2, true, {"A", "B"})}}})});
        world.model.setPermission(world.key(Principal::SystemAccount, ""), 2, false);
        QCOMPARE(world.host.take(channel).size(), 0);
        const QString store = QStringLiteral("com.ostrane.dazozev/serverSettings");
        // The one permission stands for both parameters, so each gets a write of its own, in the
        // store's channel and as the text "false".
        QCOMPARE(world.host.take(store),
                 QList<FakeHost::Call>({{store, "setParamValue", QVariantList{"A", "false", false}},
                                        {store, "setParamValue", QVariantList{"B", "false", false}}}));
    }

    void customIsChosenHereAndEditedThere()
    {
        World world;
        world.host.push(channel, systemList, QVariantList{person("bob")});
        PersonalPermissions permissions;
        permissions.setSource(&world.model);
        permissions.setPerson(world.key(Principal::SystemAccount, "bob"));
        // Custom is chosen in the window alone: the name changes at once and the host gets no
        // call.
        permissions.setGroup(PermissionGroup::Custom);
        QCOMPARE(permissions.groupName(), QStringLiteral("Custom permissions"));
        QCOMPARE(world.host.take(channel).size(), 0);
        QCOMPARE(permissions.groups().size(), 4);
        world.host.push(channel, "allowCustomPermissions", false);
        // The host's word takes Custom out of the choice, even though it is the one chosen here,
        // and leaves the other three.
        QCOMPARE(permissions.groups().size(), 3);
    }

    void aPasswordGoesToThePersonItWasTypedFor()
    {
        World world;
        world.host.push(channel, passwordList, QVariantList{person("alice"), person("bob")});
        DevicePasswordForm form;
        form.setSource(&world.model);
        form.setPerson(world.key(Principal::DevicePassword, "bob"));
        QSignalSpy done(&form, &DevicePasswordForm::done);
        // Fills in the form as somebody at the window would, with both fields alike. The fields
        // are set as properties, by name, the way QML reaches them.
        const auto type = [&form](const QString &password) {
            form.edit();
            form.setProperty("password", password);
            form.setProperty("repeated", password);
            form.send();
        };
        // Five characters, one too few. The form says so itself and the host isn't bothered.
        type("12345");
        QCOMPARE(form.error(), QStringLiteral("Password must be at least 6 characters."));
        QCOMPARE(world.host.take(channel).size(), 0);

        // bob had place 1 and now has 0, as the entry for everybody doesn't count. alice has his
        // old place, and a form that had kept the number would give her his password.
        world.host.push(channel, passwordList, QVariantList{person(""), person("bob"), person("alice")});
        type("123456");
        QCOMPARE(world.sent("setLumoAuthPassword"), QVariant(QVariantList{0, "123456", "123456"}));
        // The first attempt hasn't been answered yet, so a second press sends nothing.
        form.send();
        QCOMPARE(world.host.take(channel).size(), 0);
        world.host.push(channel, "setLumoPasswdError", "Too simple");
        QCOMPARE(form.error(), QStringLiteral("Too simple"));
        type("1234567");
        // The new attempt takes away the old error before the host has said anything.
        QCOMPARE(form.error(), QString());
        world.host.push(channel, "lumoPasswdSet");
        QCOMPARE(done.size(), 1);

        // A refusal without a word is one.
        type("1234567");
        world.host.push(channel, "setLumoPasswdError", "");
        // An empty reason must not pass for no error. The form needs a text of its own here and
        // has to allow another try.
        QVERIFY(!form.error().isEmpty() && form.canSend());

        // The answer to a form that was closed isn't another one's.
        {
            // Sends and is gone before the answer comes. The answers don't say which form they are
            // for, so they have to be matched by the order of sending.
            DevicePasswordForm closed;
            closed.setSource(&world.model);
            closed.setProperty("password", "first password");
            closed.setProperty("repeated", "first password");
            closed.send();
        }
        type("1234567");
        world.host.push(channel, "lumoPasswdSet");
        // This success was for the closed form, which sent first. done stays at the 1 from before,
        // and the next answer is the one for this form.
        QCOMPARE(done.size(), 1);
        world.host.push(channel, "setLumoPasswdError", "They differ");
        QCOMPARE(form.error(), QStringLiteral("They differ"));

        // Nobody else takes the place of one who has gone.
        world.host.take(channel);
        // alice moves up to place 0, the one that the form last sent bob's password to.
        world.host.push(channel, passwordList, QVariantList{person(""), person("alice")});
        type("12345678");
        QVERIFY(!form.canEdit());
        QCOMPARE(form.error(), QStringLiteral("bob isn't listed any more."));
        QCOMPARE(world.host.take(channel).size(), 0);

        // bob is back and the same form works for him again. This time the call itself is refused
        // instead of being followed by setLumoPasswdError, and the reason has to show in the same
        // way.
        world.host.push(channel, passwordList, QVariantList{person("bob")});
        world.host.refuse(channel, "setLumoAuthPassword", "Not today");
        type("123456789");
        QCOMPARE(form.error(), QStringLiteral("Not today"));
        QVERIFY(form.canSend());
    }

    void aGroupIsLookedUp()
    {
        const QString uuid = QStringLiteral("1c5e9a52-0f4b-4c3d-9d52-7f0c2f6a1e02");
        using Cubit = CloudAuthLookupCubit;
        // What the host answers to a lookup and what has to follow: the state, whether the group
        // can be added, and whether looking up by name can still be chosen. An empty answer stands
        // for none at all.
        struct Case
        {
            Cubit::Mode mode;
            QVariantMap answer;
            Cubit::LookupState state;
            bool canSave;
            bool nameIsPossible;
        };
        // With a uuid at hand a lookup that failed doesn't stand in the way, and only NotFound
        // forbids adding. By name it takes a result, as that brings the uuid. When the host
        // reports permissionDenied or connectionError, the way by name closes; when it just stays
        // silent, the state is ConnectionError too, but the name remains possible.
        const Case cases[] = {
            {Cubit::Uuid, {{"success", true}, {"displayName", "Design"}}, Cubit::Found, true, true},
            {Cubit::Uuid, {{"success", false}, {"error", "notFound"}}, Cubit::NotFound, false, true},
            {Cubit::Uuid, {{"success", false}, {"error", "permissionDenied"}}, Cubit::PermissionDenied, true, false},
            {Cubit::Uuid, {{"success", false}, {"error", "connectionError"}}, Cubit::ConnectionError, true, false},
            {Cubit::Uuid, {}, Cubit::ConnectionError, true, true},
            {Cubit::Name, {{"success", true}, {"uuid", uuid}}, Cubit::Found, true, true},
            {Cubit::Name, {{"success", true}, {"uuid", "AB"}}, Cubit::AlreadyExists, false, true},
            {Cubit::Name, {{"success", false}, {"error", "permissionDenied"}}, Cubit::PermissionDenied, false, false},
            {Cubit::Name, {{"success", false}, {"error", "connectionError"}}, Cubit::ConnectionError, false, false},
            {Cubit::Name, {}, Cubit::ConnectionError, false, true},
        };
        for (const Case &each : cases) {
            World world;
            // The known group has the id "ab" and one of the answers says "AB". They have to count
            // as the same group, hence AlreadyExists.
            world.host.push(channel, cloudList, QVariantList{person("Known [x]", {{"groupId", "ab"}})});
            Cubit lookup;
            lookup.setSource(&world.model);
            lookup.setProperty("directory", QVariant::fromValue(&world.directory));
            lookup.switchMode(each.mode);
            // Both inputs carry blanks, as pasted text often does.
            lookup.updatePrimaryField(each.mode == Cubit::Uuid ? ' ' + uuid : QStringLiteral(" Design "));
            lookup.performValidate();
            QCOMPARE(lookup.lookupState(), Cubit::Checking);
            // value(0) gives an empty call if there was none, so a lookup that wasn't sent fails
            // at the comparison below and doesn't read past the end of the list.
            const QVariantMap asked = world.host.take(channel).value(0).argument.toMap();
            QCOMPARE(asked["requestId"], QVariant("lookup_1"));
            // The answer to some other request. Were it taken for this one, each case would end as
            // NotFound.
            world.host.push(channel, "groupLookupResult",
                            QVariantMap{{"requestId", "lookup_0"}, {"success", false}, {"error", "notFound"}});
            QVariantMap answer = each.answer;
            answer.insert("requestId", "lookup_1");
            if (!each.answer.isEmpty())
                world.host.push(channel, "groupLookupResult", answer);
            // Polls, because the cases without an answer reach their state only when the lookup's
            // time is up.
            QTRY_COMPARE(lookup.lookupState(), each.state);
            QCOMPARE(lookup.canSave(), each.canSave);
            QCOMPARE(lookup.nameRadioDisabled(), !each.nameIsPossible);
            lookup.save();
            // save() is called in any case and has to hold back by itself where canSave() is
            // false.
            QCOMPARE(world.host.take(channel).size(), each.canSave ? 1 : 0);
        }
    }

    void aRefusedNameBecomesTheNameOfAUuid()
    {
        const QString uuid = QStringLiteral("1c5e9a52-0f4b-4c3d-9d52-7f0c2f6a1e02");
        World world;
        world.host.push(channel, cloudList, QVariantList{person("Sales [x]", {{"groupId", uuid.toUpper()}})});
        CloudAuthLookupCubit lookup;
        lookup.setSource(&world.model);
        lookup.setProperty("directory", QVariant::fromValue(&world.directory));
        lookup.updatePrimaryField(uuid + ' ');
        // The listed id is in capitals and the typed one ends in a blank, and still they match,
        // without asking the host. The name is told without its "[x]".
        QCOMPARE(lookup.fieldError(), QStringLiteral("Group already present as Sales"));
        QVERIFY(!lookup.canValidate());

        // An empty list makes the group unknown again, so that the rest starts without the error.
        world.host.push(channel, cloudList, QVariantList());
        lookup.switchMode(CloudAuthLookupCubit::Name);
        lookup.updatePrimaryField("Design");
        lookup.performValidate();
        world.host.take(channel);
        world.host.push(channel, "groupLookupResult",
                        QVariantMap{{"requestId", "lookup_1"}, {"success", false}, {"error", "permissionDenied"}});
        // Who may not look up names can still add by uuid, so the form changes over by itself. The
        // "Design" typed as the thing to look for is kept as the name to show.
        QCOMPARE(lookup.mode(), CloudAuthLookupCubit::Uuid);
        QCOMPARE(lookup.displayName(), QStringLiteral("Design"));
        QVERIFY(lookup.statusTitle().contains("group name"));
        lookup.updatePrimaryField(uuid);
        lookup.save();
        // Goes out without another lookup: the uuid typed now together with the name typed before.
        QCOMPARE(world.sent("addCloudAuthGroup"), QVariant(QVariantList{uuid, "Design"}));
        // It can't be added twice.
        world.host.push(channel, cloudList, QVariantList{person("Design", {{"groupId", uuid}})});
        // The new list alone is enough to forbid it, though nothing was typed since.
        QVERIFY(!lookup.canSave());
    }
};

TEST_CASE(UsersAndPermsTest)
#include "UsersAndPermsTest.moc"
