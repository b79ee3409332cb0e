#include "support/HostProgram.h"
#include "support/TestCase.h"

class WhoMayConnectTest : public QObject
{
    Q_OBJECT

private slots:
    // From a password of this computer's own to a colleagues' group that may do everything but one thing.
    void theHostGetsExactlyWhatSomebodyChanged()
    {
        HostProgram host({QStringLiteral("--still")});
        host.start();
        host.write("push com.ostrane.dazozev/serverUi configEventResolve \"security\"\n"
                   "press settingsDropDownAuthentication\n"
                   "press settingsDropDownAuthenticationItem0\n"
                   "text lumoAuthPasswordInputTextField correct horse\n"
                   "text lumoAuthPasswordRepeatInputTextField correct horse\n"
                   "press resetAuthDialogConfirmButton\n"
                   // Until the host has stored it.
                   "wait 1500\n"
                   "press settingsDropDownAuthentication\n"
                   "press settingsDropDownAuthenticationItem4\n"
                   "press dialogNoButton\n"
                   "wait 500\n"
                   "push com.ostrane.dazozev/serverUi configEventResolve \"permissions\"\n"
                   "press addPermissionsButton\n"
                   "press cloudAuthModeRadioName\n"
                   "text cloudAuthPrimaryFieldInputTextField Design\n"
                   "press cloudAuthValidateButton\n"
                   "press cloudAuthLookupFound\n"
                   "press permissionDialogSaveButton\n"
                   // The dialog lies over the list until it has faded.
                   "wait 500\n"
                   "press principalListTile2\n"
                   "press permissionCheckbox4\n"
                   "wait 300\n"
                   "access\n"
                   "quit\n");
        QCOMPARE(host.waitForEnd(), 0);
        QCOMPARE(host.console().section(QStringLiteral("Standard user"), 1).section(u'\n', 0, 4),
                 QStringLiteral(" has a new password\n"
                                "Authentication is \"LumoAuth\"\n"
                                "Authentication is \"CloudSso\"\n"
                                "added group Design\n"
                                "Design [example.com] may not: Transfer files"));
    }
};

TEST_CASE(WhoMayConnectTest)
#include "WhoMayConnectTest.moc"
