#include "support/TestAccount.h"
#include "support/TestCase.h"

#include <QSignalSpy>

class InviteUsersServiceTest : public QObject
{
    Q_OBJECT

private slots:
    // A failure is one, whether or not the host has words for it.
    void tellsAFailureFromASuccess()
    {
        FakeHost host;
        TestAccount account(host);
        QList<InviteUsersSendResult> results;
        connect(&account.module.invitations, &InviteUsersService::invitesSent, this,
                [&](const InviteUsersSendResult &result) { results.append(result); });
        const QString channel = QStringLiteral("com.ostrane.dazozev/inviteUsersC2D");
        const auto report = [&](const QVariantList &result) { return host.push(channel, "invitesSent", result).error; };

        const QVariantMap silent{{"emails", QVariantList{"a@example.com"}}};
        const QVariantMap told{{"errorMessage", "Blocked"}, {"emails", QVariantList{"b@example.com"}}};
        QCOMPARE(report({true, {}}), QString());
        QCOMPARE(report({false, QVariantList{QVariant(silent), QVariant(told)}}), QString());
        QCOMPARE(report({false, QVariantList{QVariant(told)}}), QString());
        QCOMPARE(report({false, QVariantList()}), QString());
        QCOMPARE(results.size(), 4);
        QVERIFY(results[0].success && !results[1].success && !results[2].success && !results[3].success);
        QCOMPARE(results[1].failedEmails, (QStringList{"a@example.com", "b@example.com"}));
        QCOMPARE(results[2].errorMessage, "Blocked");

        for (const QVariant &malformed :
             {QVariant(true), QVariant(QVariantList{"yes"}),
              QVariant(QVariantList{false, QVariantList{QVariant(QVariantMap{{"emails", "a"}})}})})
            QVERIFY(!host.push(channel, "invitesSent", malformed).error.isEmpty());
        QVERIFY(!host.push(channel, "teamsForInvites", QVariantList{QVariant(QVariantMap{{"id", 1}, {"name", "A"}})})
                     .error.isEmpty());
        QVERIFY(!host.push(channel, "abilities", QVariantMap{{"canAddDevices", 1}}).error.isEmpty());
        QCOMPARE(results.size(), 4);
    }
};

TEST_CASE(InviteUsersServiceTest)
#include "InviteUsersServiceTest.moc"
