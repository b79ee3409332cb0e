import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// A notice of the recorder, or the way to start it. Nobody types here, so the remote computer keeps the keyboard.
DesktopPanel {
    id: banner

    readonly property bool starts: ScreenRecorderModel.showType === ScreenRecorderModel.Start

    objectName: "screenRecorderInfoDialogKey"
    height: (starts ? folder.y + folder.height : title.y + title.height) + 20
    borderWidth: 2
    borderColor: Theme.alpha(Theme.colors.outlineVariant, 61)

    LumoText {
        id: title
        objectName: "screenRecorderInfoTitle"
        x: 20
        y: 16
        width: close.x - x - 8
        wrapMode: Text.Wrap
        text: ScreenRecorderModel.message
        textStyle: Theme.typography.labelLarge(14)
    }
    Clickable {
        id: close
        objectName: "screenRecorderInfoCloseButton"
        x: banner.width - width - 14
        y: 10
        width: 32
        height: 32
        recorded: false
        focusPolicy: Qt.NoFocus
        tooltip: AppLocalizations.btn_close
        onTapped: ScreenRecorderModel.hideMessage()

        LumoIcon {
            anchors.centerIn: parent
            icon: "close"
            size: 20
            color: Theme.colors.onSurface
        }
    }

    Clickable {
        id: folder
        objectName: "screenRecorderPickFolderButton"
        x: 20
        y: title.y + title.height + 20
        width: 32
        height: 32
        visible: banner.starts
        recorded: false
        focusPolicy: Qt.NoFocus
        tooltip: AppLocalizations.settings_recording_choose_folder
        onTapped: ScreenRecorderModel.pickFolder()

        background: LumoButtonBackground {
            radius: 4
            color: Theme.colors.primary
        }

        LumoIcon {
            anchors.centerIn: parent
            icon: "folderOpen"
            size: 20
            color: Theme.colors.onPrimary
        }
    }
    PrimaryButton {
        objectName: "screenRecorderStartButton"
        x: folder.x + folder.width + 20
        y: folder.y
        width: banner.width - x - 20
        visible: banner.starts
        focusPolicy: Qt.NoFocus
        text: AppLocalizations.screen_recorder_start_button_text
        onTapped: ScreenRecorderModel.startRecording()
    }
}
