import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// A dialog of the sign-in, in the middle of the page. What has no room scrolls.
FocusScope {
    id: page

    property real maximumWidth: 440
    // The way back. Without a key there is none.
    property string backKey
    property string backEvent
    // Where people type again when something was refused.
    property Item entry
    readonly property bool hasFailed: SignInModel.state === SignInModel.SignInState.Error
    default property alias content: column.data
    property alias spacing: column.spacing

    // The Escape key leads back too.
    signal back()

    focus: true
    Keys.onEscapePressed: back()
    onHasFailedChanged: if (hasFailed && entry) entry.focus = true

    CenteredScrollView {
        anchors.fill: parent

        Item {
            width: box.width
            height: box.height + 48

            Rectangle {
                id: box
                y: 24
                width: Math.min(page.maximumWidth + 48, page.width - 80)
                height: column.y + column.height + 24
                radius: Theme.dialog.radius
                color: Theme.dialog.background

                LumoTextButton {
                    id: backButton
                    objectName: page.backKey
                    x: 4
                    y: 16
                    visible: page.backKey !== ""
                    size: LumoButtonSize.Sm
                    eventName: page.backEvent
                    icon.name: "arrowLeft"
                    text: AppLocalizations.btn_back
                    onClicked: page.back()
                }
                Column {
                    id: column
                    x: 24
                    y: backButton.visible ? backButton.y + backButton.height + 16 : 24
                    width: box.width - 48
                }
            }
        }
    }
}
