#include "sign_in/set_up/AuthMethodChange.h"
#include "my_device/server/ServerUiChannel.h"
#include "platform/messages/NativeTypes.h"
#include "settings/parameters/SettingsRepository.h"
#include "settings/users/InboundUsersAndPermsModel.h"
#include "support/TestCase.h"
#include "support/TestWindow.h"

class AuthMethodChangeTest : public QObject
{
    Q_OBJECT

private slots:
    // Without a password nobody could get in any more.
    void aRefusedPasswordBringsTheEarlierMethodBack()
    {
        const QString settings = QStringLiteral("com.ostrane.dazozev/serverSettings");
        const QString server = QStringLiteral("com.ostrane.dazozev/serverUi");
        FakeHost host;
        host.answer(settings, "setParamValue", true);
        host.answer(server, "setLumoAuthPassword");
        const NativeValue earlier = std::make_shared<const SettingsParameter>("Authentication", "SystemAuth", "enum",
                                                                              "", true, false, "", QStringList());
        host.answer(settings, "requestParams", QVariantList{QVariant::fromValue(earlier)});
        SettingsRepository repository(host, settings);
        ServerUiChannel channel(host);
        InboundUsersAndPermsModel people(host, channel, repository);
        AuthMethodChange change(repository, people);

        for (const bool isTaken : {false, true}) {
            QStringList outcome;
            host.calls.clear();
            change.change("LumoAuth", "sixsix", [&](bool isChanged, const QString &reason) {
                outcome = {isChanged ? "changed" : "refused", reason};
            });
            QVERIFY(host.methods(settings) == QStringList{"initConfig"});
            host.push(settings, "configReady", true);
            QCOMPARE(host.take(server).last().argument, QVariant(QVariantList{0, "sixsix", "sixsix"}));
            QCOMPARE(host.take(settings).last().argument, QVariant(QVariantList{"Authentication", "LumoAuth", false}));
            if (isTaken) {
                host.push(server, "lumoPasswdSet");
                QCOMPARE(outcome, (QStringList{"changed", ""}));
                QVERIFY(host.take(settings).isEmpty());
            } else {
                host.push(server, "setLumoPasswdError", "Too simple");
                QCOMPARE(outcome, (QStringList{"refused", "Too simple"}));
                QCOMPARE(host.take(settings).last().argument,
                         QVariant(QVariantList{"Authentication", "SystemAuth", false}));
            }
        }

        host.calls.clear();
        QString outcome;
        change.change("SystemAuth", {}, [&](bool isChanged, const QString &) { outcome = isChanged ? "yes" : "no"; });
        host.push(settings, "configReady", false);
        QCOMPARE(outcome, "no");
        QCOMPARE(host.methods(settings), QStringList{"initConfig"});
    }
};

TEST_CASE(AuthMethodChangeTest)
#include "AuthMethodChangeTest.moc"
