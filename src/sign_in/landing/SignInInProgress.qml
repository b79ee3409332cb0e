import QtQuick
import Ostrane.Account
import Ostrane.SignIn

// The account is there, and what belongs to it is on its way.
SignInProgressPage {
    objectName: "signInInProgress"

    Timer {
        id: patience
        onTriggered: SignInModel.giveUpWaiting()
    }
    // As long as the host said when it began.
    Component.onCompleted: {
        patience.interval = SignInModel.inProgressTimeout * 1000
        patience.start()
    }
}
