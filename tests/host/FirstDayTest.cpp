/*
 * Takes the whole host program through a first day by pressing buttons and filling in fields:
 * signing in with a code, setting a password, an invitation that is tried again, signing out, and
 * another person signing in. The commands are written in one piece, and each needs the dialog that
 * the one before has led to, so none can be left out or moved.
 */
#include "support/HostProgram.h"
#include "support/TestCase.h"

class FirstDayTest : public QObject
{
    Q_OBJECT

private slots:
    // From a new computer to an invited colleague, and on to the next person.
    void theHostKnowsWhatTheFirstDayAsks()
    {
        HostProgram host({"--first-time"});
        // Without these two the program finds neither an X11 nor a Wayland display, whatever the
        // computer that runs the test has.
        host.environment.remove(QStringLiteral("DISPLAY"));
        host.environment.remove(QStringLiteral("WAYLAND_DISPLAY"));
        host.start();
        host.write("press firstTimeSignInBtn\n"
                   "press SignInViaPortalProgressRedirectBtn\n"
                   "text signInUserNameTextField totp@example.com\n"
                   "text signInPasswordTextField any\n"
                   "press signInContinueButton\n"
                   "text signInCodeInputField 123456\n"
                   "press signInContinueButton\n"
                   "text setUpPasswordField sixsix\n"
                   "press setUpConfirmBtn\n"
                   "wait 2500\n"
                   "press sideBarDeviceAccessButton\n"
                   "press addDeviceButton\n"
                   "press inviteFlowInviteUsersButton\n"
                   "text inviteFlowUnsentFieldsTextField bounce@example.com,\n"
                   "press inviteFlowInviteUsersSendInvitesButton\n"
                   "press inviteFlowInviteUsersRetryButton\n"
                   "press inviteFlowInviteUsersFinishButton\n"
                   "press accountButton\n"
                   "press accountPanelSignOut\n"
                   "press signOutButton\n"
                   "press signInWithSsoBtn\n"
                   "text signInSsoField mara.lind@example.com\n"
                   "press signInSsoSubmitBtn\n");
        // The question goes a moment after the account is there.
        QTRY_VERIFY_WITH_TIMEOUT(!host.answer("dialogs").contains(u"signInSso"), 20000);
        // The state is asked for before the program is told to quit, and the console is read after
        // its end, when everything has been printed.
        host.write("press accountButton\nstate accountPanelEmail\nquit\n");
        QCOMPARE(host.waitForEnd(), 0);
        QVERIFY2(host.console().contains(u"mara.lind@example.com"), qPrintable(host.console()));
    }
};

TEST_CASE(FirstDayTest)
#include "FirstDayTest.moc"
