import QtQuick
import Ostrane.SignIn

// The same page on a computer that is set up already.
SetupFlowDialog {
    Component.onCompleted: SetUpFlowBloc.configureAuthMethod()
}
