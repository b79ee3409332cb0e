import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Covers the sign-in while something goes on elsewhere.
Rectangle {
    id: page

    property string title: AppLocalizations.signing_in_progress
    property bool cancellable
    default property alias content: column.data

    signal cancelled()

    color: Theme.colors.surfaceContainerLowest
    focus: true
    Keys.onEscapePressed: if (cancellable) cancelled()

    Column {
        id: column
        anchors.centerIn: parent
        width: parent.width - 48
        spacing: 24

        LumoMorphingProgressIndicator {
            objectName: "signInInProgressIndicator"
            anchors.horizontalCenter: parent.horizontalCenter
            size: 48
        }
        LumoText {
            objectName: "signInInProgressTitle"
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            text: page.title
            textStyle: Theme.emphasizedTypography.bodyMedium(14)
            color: Theme.colors.onSurfaceVariant
        }
        LumoOutlinedButton {
            objectName: "signInInProgressCancelBtn"
            anchors.horizontalCenter: parent.horizontalCenter
            visible: page.cancellable
            size: LumoButtonSize.Sm
            text: AppLocalizations.btn_cancel
            foregroundColor: Theme.colors.primary
            borderColor: Theme.colors.outlineVariant
            onClicked: page.cancelled()
        }
    }
}
