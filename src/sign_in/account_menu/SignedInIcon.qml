import QtQuick
import Ostrane.Account
import Ostrane.LumoTheme

// The account's picture: the initials of its owner.
LumoRectangle {
    id: avatar

    property real size: 32
    property color initialsColor: Theme.colorExt.white
    property var textStyle: Theme.typography.headlineMedium(28)

    implicitWidth: size
    implicitHeight: size
    Accessible.role: Accessible.Graphic
    Accessible.name: SignInModel.user.name

    Loader {
        anchors.centerIn: parent
        scale: Math.min(1, avatar.width * 0.6 / Math.max(1, width), avatar.height * 0.8 / Math.max(1, height))
        sourceComponent: !SignInModel.hasUser ? unknown : SignInModel.user.initials === "" ? person : initials
    }

    Component {
        id: unknown
        LumoCircularProgressIndicator { size: Math.min(40, avatar.size) }
    }
    Component {
        id: person
        LumoIcon {
            icon: "account"
            color: avatar.initialsColor
        }
    }
    Component {
        id: initials
        LumoText {
            text: SignInModel.user.initials.toUpperCase()
            textStyle: avatar.textStyle
            color: avatar.initialsColor
        }
    }
}
