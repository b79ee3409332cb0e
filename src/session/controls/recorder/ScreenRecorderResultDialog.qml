import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// Tells where the film is. A recording also ends by itself, while people work: the remote computer keeps the keyboard.
DesktopPanel {
    id: panel

    objectName: "screenRecorderResultDialogKey"
    color: Theme.colors.surfaceContainerLowest

    LumoText {
        id: title
        x: 16
        y: 16
        width: panel.width - 32
        text: AppLocalizations.screen_recorder_has_stopped
        textStyle: Theme.typography.labelLarge(14)
    }
    LumoText {
        objectName: "screenRecorderResultMessage"
        anchors.top: title.bottom
        anchors.bottom: close.top
        x: 16
        width: panel.width - 32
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
        x: 16
        y: panel.height - height - 16
        focusPolicy: Qt.NoFocus
        text: AppLocalizations.btn_close
        textStyle: Theme.typography.labelLarge(12)
        onTapped: ScreenRecorderModel.hideResult()
    }
    TransparentTextButton {
        objectName: "screenRecorderOpenFolderButton"
        x: panel.width - width - 16
        y: close.y
        focusPolicy: Qt.NoFocus
        text: AppLocalizations.screen_recorder_folder_button_text
        textStyle: Theme.typography.labelLarge(12)
        onTapped: ScreenRecorderModel.openRecordingLocation()
    }
}
