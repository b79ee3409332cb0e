/*
 * Tests what follows from choosing a method, and how the model and the Duo form take what the host
 * pushes, by calling the objects directly instead of clicking through a page. World puts them all
 * on one fake host that answers at once unless told to hold. A test makes a choice, gives the
 * answers a person would give and reads steps(), which empties the record of calls. Holding and
 * releasing an answer lets something else happen first, such as leaving the page.
 */
#include "FakeStore.h"

#include "my_device/server/ServerUiChannel.h"
#include "settings/authentication/AuthMethodChoice.h"
#include "settings/authentication/DuoForm.h"
#include "settings/parameters/SettingsStores.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

#include <QSignalSpy>

namespace {

const QString channel = QStringLiteral("com.ostrane.dazozev/serverUi");

struct World
{
    // The order of these members matters: those below are built on the ones above and are
    // destroyed before them.
    FakeHost host;
    ServerUiChannel serverUi{host};
    SettingsStores stores{host};
    FakeStore store{host, "serverSettings"};
    InboundAuthModel model{serverUi};
    AuthMethodChoice change{model, *stores.server()};

    explicit World(const QString &method = {})
    {
        // The log of a test program is its window's.
        windowHost();
        store.add("Authentication", method);
        // There are passwords to remove but none for this device. Leaving LumoAuth therefore leads
        // to a question about removal, and going to it to one about a password.
        host.answer(channel, "hasPasswords", true);
        host.answer(channel, "hasPassword", false);
        host.answer(channel, "removePasswords");
        host.answer(channel, "setDuoParam");
    }
    // What was asked and written, in its order.
    QStringList steps()
    {
        QStringList steps;
        // A write shows its value without the name of the parameter, so "write " with nothing
        // after it is the empty method. Other calls show just their name.
        for (const FakeHost::Call &call : std::exchange(host.calls, {}))
            steps.append(call.method == "setParamValue" ? "write " + call.argument.toList().value(1).toString()
                                                        : call.method);
        return steps;
    }
};

} // namespace

class AuthenticationTest : public QObject
{
    Q_OBJECT
private slots:
    void methodsAreTakenInWholeOrNotAtAll()
    {
        World world;
        // Both System entries have the same value, and of the three entries two are kept.
        world.host.push(channel, "updateAuthMethods",
                        QVariantList{QVariant(QVariantList{"System", "How", "SystemAuth", "more"}),
                                     QVariant(QVariantList{"System", "How", "SystemAuth"}),
                                     QVariant(QVariantList{"Nothing", "", ""})});
        QCOMPARE(world.model.methods().size(), 2);
        // The method with the empty value gets a text of its own instead of the title that came
        // with it.
        QCOMPARE(world.model.items()[1].toMap()["text"], QVariant("Disable unattended access"));
        // A good entry beside a stray text, an entry with a part too few, and no list at all. Each
        // is answered with an error, and the methods from before stay, even where part of the push
        // was good.
        for (const QVariant &wrong : {QVariant(QVariantList{QVariant(QVariantList{"A", "B", "C"}), "x"}),
                                      QVariant(QVariantList{QVariant(QVariantList{"A", "B"})}), QVariant("x")})
            QVERIFY(!world.host.push(channel, "updateAuthMethods", wrong).error.isEmpty());
        QCOMPARE(world.model.methods().size(), 2);
    }

    void whatIsAskedBeforeAMethodIsWritten()
    {
        struct Case
        {
            const char *current;
            const char *chosen;
            QStringList steps;
            const char *question;
        };
        // Choosing the same method again still writes it. Where a question is asked, nothing is
        // written yet. The host is asked about passwords just for the two ways between LumoAuth
        // and SystemAuth: from or to the empty method the question is clear without it.
        const Case cases[] = {
            {"SystemAuth", "SystemAuth", {"write SystemAuth"}, ""},
            {"SystemAuth", "CloudSso", {"write CloudSso"}, ""},
            {"", "SystemAuth", {"write SystemAuth"}, ""},
            {"SystemAuth", "", {}, "disable"},
            {"LumoAuth", "", {}, "disable"},
            {"LumoAuth", "SystemAuth", {"hasPasswords"}, "removal"},
            {"SystemAuth", "LumoAuth", {"hasPassword"}, "password"},
            {"", "LumoAuth", {}, "setUp"},
        };
        for (const Case &each : cases) {
            // A fresh one for each row, so that no open question or record passes from one to the
            // next.
            World world(each.current);
            QString question;
            // Connected before the choice, because the host answers at once and the signal comes
            // while choose() is still running.
            connect(&world.change, &AuthMethodChoice::disableAsked, this, [&] { question = "disable"; });
            connect(&world.change, &AuthMethodChoice::removalAsked, this, [&] { question = "removal"; });
            connect(&world.change, &AuthMethodChoice::passwordAsked, this, [&] { question = "password"; });
            connect(&world.change, &AuthMethodChoice::setUpAsked, this, [&] { question = "setUp"; });
            world.change.choose(each.current, each.chosen);
            QCOMPARE(world.steps(), each.steps);
            QCOMPARE(question, QString(each.question));
        }
    }

    void answersLeadToTheChosenMethod()
    {
        World world("LumoAuth");
        world.change.choose("LumoAuth", "SystemAuth");
        world.steps();
        world.change.answerRemoval(true);
        // The method is written first and the passwords go after it.
        QCOMPARE(world.steps(), QStringList({"write SystemAuth", "removePasswords"}));
        world.change.choose("LumoAuth", "SystemAuth");
        world.change.answerRemoval(false);
        // A no to the removal still changes the method, it just keeps the passwords. The record
        // also holds the question, as it wasn't emptied after the choice.
        QCOMPARE(world.steps(), QStringList({"hasPasswords", "write SystemAuth"}));

        // The question of a page that was left.
        world.change.choose("SystemAuth", "LumoAuth");
        world.change.leave();
        world.steps();
        // A password set after leaving belongs to no question any more, so it may not write the
        // method.
        world.change.passwordSet();
        QCOMPARE(world.steps(), QStringList());
    }

    // The passwords are the only way in until the host has taken another one.
    void passwordsOutliveARefusedMethod()
    {
        const QString store = QStringLiteral("com.ostrane.dazozev/serverSettings");
        // The same course twice, with the write refused and then accepted.
        for (const bool isRefused : {true, false}) {
            World world("LumoAuth");
            if (isRefused)
                world.store.refused.append("Authentication");
            // The write stays without an answer until release(), which leaves time to go away from
            // the page.
            world.host.hold(store, "setParamValue");
            world.change.choose("LumoAuth", "SystemAuth");
            world.change.answerRemoval(true);
            // The page is left and opened again meanwhile.
            world.change.leave();
            // The passwords aren't touched while the answer is out.
            QCOMPARE(world.steps(), QStringList({"hasPasswords", "write SystemAuth"}));
            world.host.release();
            // Removal hangs on the host's yes alone. It happens although the page was left, and
            // after a refusal it doesn't happen at all.
            QCOMPARE(world.steps(), isRefused ? QStringList() : QStringList("removePasswords"));
            // The refusal came after leave(), so it is still there for the page that is opened
            // next.
            QCOMPARE(world.change.refusal().isEmpty(), !isRefused);
        }
    }

    void anAnswerToAnEarlierChoiceChangesNothing()
    {
        World world("LumoAuth");
        // Without passwords there is nothing to ask, so this answer would lead straight to a
        // write.
        world.host.answer(channel, "hasPasswords", false);
        world.host.hold(channel, "hasPasswords");
        world.change.choose("LumoAuth", "SystemAuth");
        // The second choice makes the first one void while its answer is still out. What it sends
        // itself is dropped by steps().
        world.change.choose("LumoAuth", "LumoAuth");
        world.steps();
        // Now the late answer comes, and SystemAuth may not be written on it.
        world.host.release();
        QCOMPARE(world.steps(), QStringList());
    }

    void aRefusedMethodIsSaid()
    {
        const QString refusal = QStringLiteral("Authentication method couldn't be changed. It is as it was before.");
        World world("SystemAuth");
        world.store.refused.append("Authentication");
        world.change.choose("SystemAuth", "CloudSso");
        QCOMPARE(world.change.refusal(), refusal);
        // A reason from the host is put behind the usual sentence, with a space between.
        world.host.refuse("com.ostrane.dazozev/serverSettings", "setParamValue", "Ask your company.");
        world.change.choose("SystemAuth", "CloudSso");
        QCOMPARE(world.change.refusal(), refusal + " Ask your company.");
        // What isn't known isn't written either.
        world.host.answer(channel, "hasPassword", "perhaps");
        world.steps();
        world.change.choose("SystemAuth", "LumoAuth");
        QCOMPARE(world.steps(), QStringList("hasPassword"));
        QCOMPARE(world.change.refusal(), refusal);
        // Leaving clears a refusal that has already been shown.
        world.change.leave();
        QCOMPARE(world.change.refusal(), QString());
    }

    void nobodyMayConnectOnceTheHostAgreed()
    {
        World world("LumoAuth");
        QSignalSpy disabled(&world.change, &AuthMethodChoice::disabled);
        world.store.refused.append("Authentication");
        world.change.choose("LumoAuth", "");
        world.change.disable();
        // The choice itself only asks. The rest comes with disable(), which finds out about
        // passwords before it writes the empty method.
        QCOMPARE(world.steps(), QStringList({"hasPasswords", "write "}));
        // The refused write is reported as false, no passwords are removed, and the choice is
        // ready for another try.
        QCOMPARE(disabled.takeFirst().first(), QVariant(false));
        QVERIFY(!world.change.refusal().isEmpty() && !world.change.isDisabling());

        world.store.refused.clear();
        // With no passwords there is no removal after the write.
        world.host.answer(channel, "hasPasswords", false);
        world.change.choose("LumoAuth", "");
        world.change.disable();
        QCOMPARE(world.steps(), QStringList({"hasPasswords", "write "}));
        QCOMPARE(disabled.takeFirst().first(), QVariant(true));
        QCOMPARE(world.change.refusal(), QString());

        // The way has changed while people were asked.
        world.host.answer(channel, "hasPasswords", true);
        world.change.choose("SystemAuth", "");
        // The choice was made under SystemAuth, but by the time of the yes the server has
        // LumoAuth. The parameters are read again so that the store knows.
        world.store.set("Authentication", "LumoAuth");
        world.stores.server()->requestParams({});
        world.steps();
        world.change.disable();
        // What counts is the method at the time of disable(), so the passwords of LumoAuth are
        // removed.
        QCOMPARE(world.steps(), QStringList({"hasPasswords", "write ", "removePasswords"}));

        // Nobody gets in, but the passwords are still there.
        QString told;
        world.host.orderRefused = [&told](const QString &name, const QString &reason) { told = name + ' ' + reason; };
        world.host.refuse(channel, "removePasswords", "Not today");
        world.change.choose("LumoAuth", "");
        world.change.disable();
        QCOMPARE(told, QStringLiteral("Password Not today"));
        // The method was switched off, so this is a success, and the failed removal is told apart
        // from it. The signal of the run before wasn't taken, so the last one is meant.
        QCOMPARE(disabled.takeLast().first(), QVariant(true));
    }

    void duoIsCopiedUntilSomebodyTypes()
    {
        World world;
        // Gives back the host's reply, so that a test can look for an error. The third value is
        // null and is accepted.
        const auto push = [&world](const QVariant &key) {
            return world.host.push(channel, "updateDuoSettings", QVariantList{key, "secret", QVariant()});
        };
        DuoForm form;
        form.setMethods(&world.model);
        push("one");
        form.open();
        QCOMPARE(form.integrationKey(), QStringLiteral("one"));
        // A number isn't a key. The push is answered with an error and the form keeps "one".
        QVERIFY(!push(7).error.isEmpty());
        push("two");
        QCOMPARE(form.integrationKey(), QStringLiteral("two"));
        // Typing in one field ends the copying for all of them, so the key stays "two" when
        // "three" arrives.
        form.setApiHost("duo.example.com");
        push("three");
        QCOMPARE(form.integrationKey(), QStringLiteral("two"));

        QStringList told;
        world.host.orderRefused = [&](const QString &name, const QString &reason) { told = {name, reason}; };
        world.host.refuse(channel, "setDuoParam", "Wrong key");
        world.host.hold(channel, "setDuoParam");
        form.finish();
        // The form closes and forgets the secret as soon as it is sent, before the host has
        // answered.
        QVERIFY(!form.isOpen() && form.secretKey().isEmpty());
        world.host.release();
        QCOMPARE(told, (QStringList{"Duo", "Wrong key"}));
        // After the refusal the form comes back with what was typed, so that nobody has to type it
        // again.
        QVERIFY(form.isOpen());
        QCOMPARE(form.apiHost(), QStringLiteral("duo.example.com"));
        world.host.answer(channel, "setDuoParam");
        // Drops the refused order, so that the next check sees just the new one.
        world.host.take(channel);
        form.finish();
        // The second call finds the form closed and sends nothing.
        form.finish();
        QCOMPARE(world.host.take(channel),
                 QList<FakeHost::Call>({{channel, "setDuoParam", QVariantList{"two", "secret", "duo.example.com"}}}));
        QVERIFY(!form.isOpen());
        form.open();
        // A form opened anew copies the host's values again, and "three" was the last key pushed,
        // though it came while somebody was typing.
        QCOMPARE(form.integrationKey(), QStringLiteral("three"));
    }
};

TEST_CASE(AuthenticationTest)
#include "AuthenticationTest.moc"
