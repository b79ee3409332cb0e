import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// Tells where the film is.
LumoDialog {
    id: dialog

    objectName: "screenRecorderResultDialogKey"
    visible: ScreenRecorderModel.showResult
    implicitWidth: Math.min(380, parent.width)
    implicitHeight: 200
    padding: 16
    closePolicy: T.Popup.CloseOnEscape
    onClosed: ScreenRecorderModel.hideResult()

    background: Rectangle {
        radius: 4
        color: Theme.colors.surfaceContainerLowest
    }

    contentItem: Item {
        LumoText {
            id: title
            width: parent.width
            text: AppLocalizations.screen_recorder_has_stopped
            textStyle: Theme.typography.labelLarge(14)
        }
        LumoText {
            objectName: "screenRecorderResultMessage"
            anchors.top: title.bottom
            anchors.bottom: close.top
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            verticalAlignment: Text.AlignVCenter
            wrapMode: Text.Wrap
            elide: Text.ElideRight
            text: AppLocalizations.screen_recorder_folder_text(ScreenRecorderModel.videoFolder)
            textStyle: Theme.typography.labelLarge(12)
        }
        TransparentTextButton {
            id: close
            objectName: "screenRecorderResultCloseButton"
            anchors.bottom: parent.bottom
            text: AppLocalizations.btn_close
            textStyle: Theme.typography.labelLarge(12)
            onTapped: ScreenRecorderModel.hideResult()
        }
        TransparentTextButton {
            objectName: "screenRecorderOpenFolderButton"
            anchors.bottom: parent.bottom
            anchors.right: parent.right
            text: AppLocalizations.screen_recorder_folder_button_text
            textStyle: Theme.typography.labelLarge(12)
            onTapped: ScreenRecorderModel.openRecordingLocation()
        }
    }
}
