#include "sign_in/set_up/AuthMethodChange.h"
#include "my_device/server/ServerUiChannel.h"
#include "platform/messages/NativeTypes.h"
#include "settings/parameters/SettingsRepository.h"
#include "settings/users/InboundUsersAndPermsModel.h"
#include "support/TestCase.h"
#include "support/TestWindow.h"

namespace {

const QString settings = QStringLiteral("com.ostrane.dazozev/serverSettings");
const QString server = QStringLiteral("com.ostrane.dazozev/serverUi");

// This computer's settings, by which people come in with their system account.
struct Computer
{
    explicit Computer(FakeHost &fakeHost) : host(fakeHost)
    {
        host.answer(settings, "initConfig");
        host.answer(settings, "setParamValue", true);
        host.answer(server, "setLumoAuthPassword");
        setMethod("SystemAuth");
    }
    void setMethod(const QString &method)
    {
        const NativeValue earlier = std::make_shared<const SettingsParameter>("Authentication", method, "enum", "",
                                                                              true, false, "", QStringList());
        host.answer(settings, "requestParams", QVariantList{QVariant::fromValue(earlier)});
    }
    void changeTo(const QString &method, const QString &password = {})
    {
        outcome.clear();
        change.change(method, password, [this](bool isChanged, const QString &reason) {
            outcome = {isChanged ? "changed" : "refused", reason};
        });
    }

    FakeHost &host;
    SettingsRepository repository{host, settings};
    ServerUiChannel channel{host};
    InboundUsersAndPermsModel people{channel, repository};
    AuthMethodChange change{repository, people};
    QStringList outcome;
};

} // namespace

class AuthMethodChangeTest : public QObject
{
    Q_OBJECT

private slots:
    // Without a password nobody could get in any more.
    void aRefusedPasswordBringsTheEarlierMethodBack()
    {
        FakeHost host;
        Computer computer(host);
        for (const bool isTaken : {false, true}) {
            host.calls.clear();
            computer.changeTo("LumoAuth", "sixsix");
            QCOMPARE(host.methods(settings), QStringList{"initConfig"});
            host.push(settings, "configReady", true);
            QCOMPARE(host.take(server).last().argument, QVariant(QVariantList{0, "sixsix", "sixsix"}));
            QCOMPARE(host.take(settings).last().argument, QVariant(QVariantList{"Authentication", "LumoAuth", false}));
            if (isTaken) {
                host.push(server, "lumoPasswdSet");
                QCOMPARE(computer.outcome, (QStringList{"changed", ""}));
                QVERIFY(host.take(settings).isEmpty());
            } else {
                host.push(server, "setLumoPasswdError", "Too simple");
                QCOMPARE(computer.outcome, (QStringList{"refused", "Too simple"}));
                QCOMPARE(host.take(settings).last().argument,
                         QVariant(QVariantList{"Authentication", "SystemAuth", false}));
            }
        }

        // By now it's another one.
        computer.setMethod("CloudSso");
        computer.changeTo("LumoAuth", "sixsix");
        host.push(settings, "configReady", true);
        host.push(server, "setLumoPasswdError", "Too simple");
        QCOMPARE(host.take(settings).last().argument, QVariant(QVariantList{"Authentication", "CloudSso", false}));
    }

    void aStoreThatCannotBeUsedEndsIt()
    {
        FakeHost host;
        Computer computer(host);
        computer.changeTo("SystemAuth");
        host.push(settings, "configReady", false);
        QCOMPARE(computer.outcome, (QStringList{"refused", ""}));
        for (const char *method : {"requestParams", "initConfig"}) {
            host.refuse(settings, method, "Locked");
            computer.changeTo("SystemAuth");
            host.push(settings, "configReady", true);
            QCOMPARE(computer.outcome, (QStringList{"refused", "Locked"}));
        }
        QVERIFY(!host.methods(settings).contains("setParamValue"));
    }

    void whatWasSkippedIsNotSet()
    {
        FakeHost host;
        Computer computer(host);
        computer.changeTo("LumoAuth", "skipped");
        computer.change.abandon();
        computer.changeTo("LumoAuth", "wanted");
        host.push(settings, "configReady", true);
        QCOMPARE(host.take(server).last().argument, QVariant(QVariantList{0, "wanted", "wanted"}));

        // One that the host has been told is completed or taken back, also by the next attempt.
        computer.change.abandon();
        computer.changeTo("LumoAuth", "better");
        host.push(settings, "configReady", true);
        host.push(server, "setLumoPasswdError", "Too simple");
        host.push(server, "setLumoPasswdError", "Too simple");
        QCOMPARE(computer.outcome, (QStringList{"refused", "Too simple"}));
        QCOMPARE(host.take(settings).last().argument, QVariant(QVariantList{"Authentication", "SystemAuth", false}));
    }
};

TEST_CASE(AuthMethodChangeTest)
#include "AuthMethodChangeTest.moc"
