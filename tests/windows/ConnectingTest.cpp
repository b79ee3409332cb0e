#include "support/TestCase.h"
#include "support/TestProgram.h"

class ConnectingTest : public QObject
{
    Q_OBJECT

private slots:
    // As a person does it who mistypes the password once.
    void leadsFromTheIdentityCheckToTheDesktop()
    {
        TestProgram host(QStringLiteral("ostrane-host"), {"--log", "debug", "--do", "connect mill-accounts"});
        host.start();
        host.write("window session-1\n"
                   "press securityWarningButtonsPanel.connectionButtonsPanelSubmitButton\n"
                   "text userPasswordAuthPasswordField s3cret\n"
                   "enter userPasswordAuthPasswordField\n"
                   "press msgBoxDialogKey.dialogYesButton\n"
                   "text userPasswordAuthPasswordField rarirev\n"
                   "press userPasswordAuthButtonsPanel.connectionButtonsPanelSubmitButton\n"
                   "press sessionToolbar.toolbarDisconnectButtonKey\n"
                   "press disconnectDialogKey.cancelTerminateSessionButton\n"
                   "state remoteDesktop\n"
                   "quit\n");
        QCOMPARE(host.waitForEnd(60'000), 0);
        QVERIFY2(host.console().contains(u"shown 1"), qPrintable(host.console()));
        QVERIFY(!host.console().contains(u"s3cret"));
    }
};

TEST_CASE(ConnectingTest)
#include "ConnectingTest.moc"
