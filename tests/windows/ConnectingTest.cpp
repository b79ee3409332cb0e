/*
 * Plays whole sessions against the host program: a script of commands is written to it in one go,
 * and the exit code and console output are checked after it has ended. The commands press, fill in
 * and query controls by name, so the scripts depend on these names and on the order of the
 * screens.
 */
#include "support/HostProgram.h"
#include "support/TestCase.h"

class ConnectingTest : public QObject
{
    Q_OBJECT

private slots:
    // As a person does it who mistypes the password once.
    void leadsFromTheIdentityCheckToTheDesktop()
    {
        // Logs at debug level, so that the check for the password below covers detailed output
        // too.
        HostProgram host({"--log", "debug", "--do", "connect mill-accounts"});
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
        // The script ends with quit, without which the host would not end by itself here.
        QCOMPARE(host.waitForEnd(), 0);
        QVERIFY2(host.console().contains(u"shown 1"), qPrintable(host.console()));
        // The first password was typed into a field and submitted, but must not turn up in the
        // output.
        QVERIFY(!host.console().contains(u"s3cret"));
    }

    // By the quick search, then by the list with a filter.
    void findsOneComputerAmongTenThousand()
    {
        HostProgram host({"--devices", "10000"});
        host.start();
        // The quick search connects to one computer. The filter then narrows the list to another,
        // whose name is read from the first row before its button is pressed. The pauses give the
        // list and the connection time to follow.
        host.write("text searchOverlayDeviceSearchBar Desk 00096\n"
                   "enter searchOverlayDeviceSearchBar\n"
                   "press daFilterButton\n"
                   "press daFilterOptionName\n"
                   "press sideBarDeviceAccessButton\n"
                   "press daActiveFilternameButton\n"
                   "text filterName 00072\n"
                   "enter filterName\n"
                   "wait 500\n"
                   "press sideBarDeviceAccessButton\n"
                   "state listDeviceItem_0_name.name\n"
                   "press listDeviceItem_0_actions.dazozev\n"
                   "wait 500\n"
                   "window\n"
                   "quit\n");
        QCOMPARE(host.waitForEnd(), 0);
        // The script types only the number, so the full name comes from the row that the filter
        // left first.
        QVERIFY2(host.console().contains(u"Desk 00072"), qPrintable(host.console()));
        // The connection from the quick search came first, so the one from the list is the second
        // session.
        QVERIFY2(host.console().contains(u"session-2"), qPrintable(host.console()));
    }
};

TEST_CASE(ConnectingTest)
#include "ConnectingTest.moc"
