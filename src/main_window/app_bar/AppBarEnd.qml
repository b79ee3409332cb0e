import QtQuick
import Ostrane.Notifications
import Ostrane.SignIn

// What stands at the end of the app bar. The account is the last.
Row {
    spacing: 16

    NotificationBell { anchors.verticalCenter: parent.verticalCenter }
    SignInStatusControl { anchors.verticalCenter: parent.verticalCenter }
}
