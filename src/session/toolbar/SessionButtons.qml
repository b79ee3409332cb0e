import QtQml
import Ostrane.L10n
import Ostrane.Session
import Ostrane.Widgets

// The session's controls, in the order in which every bar and menu shows them. To add one:
//   1. make a folder for it in session/controls/, with its model if it has one (a member of SessionModule), its menu, and
//      what it lays over the desktop;
//   2. describe its button in this list: key, text, picture, when it's there, what it does, and the names of those files.
// A file of its own for each button would cost every session a fifth of a megabyte.
QtObject {
    id: controls

    readonly property list<SessionButton> all: [
        SessionButton {
            key: "localInputToolbarButtonKey"
            label: LocalInputCubit.disabled ? AppLocalizations.session_toolbar_unlock_local_inputs : AppLocalizations.session_toolbar_lock_local_inputs
            glyph: LocalInputCubit.disabled ? "lockOutline" : "lockOpenVariantOutline"
            isThere: LocalInputCubit.canControl
            onTapped: LocalInputCubit.toggleLocalInput()
        },
        SessionButton {
            key: "fullScreenToolbarButtonKey"
            eventName: FullScreenModel.isFullScreen ? "fullscreenExit" : "fullscreenEnter"
            label: FullScreenModel.isFullScreen ? AppLocalizations.session_toolbar_fullscreen_exit : AppLocalizations.session_toolbar_fullscreen_enter
            glyph: FullScreenModel.isFullScreen ? "fullscreenExit" : "fullscreen"
            onTapped: FullScreenModel.toggleFullScreen()
        },
        SessionButton {
            key: "scalingToolbarButtonKey"
            eventName: "scale"
            label: AppLocalizations.session_toolbar_scale
            glyph: "monitorScreenshot"
            showArrow: true
            isThere: ScalingModel.enabled
            menu: "ScalingMenu.qml"
        },
        SessionButton {
            key: "audioToolbarButtonKey"
            eventName: AudioSettingsModel.muted ? "audioUnmute" : "audioMute"
            label: AudioSettingsModel.muted ? AppLocalizations.audio_toolbar_unmute : AppLocalizations.audio_toolbar_mute
            glyph: AudioSettingsModel.muted ? "volumeMute" : "volumeHigh"
            isThere: AudioSettingsModel.enabled
            onTapped: AudioSettingsModel.toggleAudio()
        },
        SessionButton {
            key: "monitorSelectToolbarButtonKey"
            eventName: "monitorSelect"
            label: AppLocalizations.session_toolbar_monitor
            glyph: "monitorMultiple"
            isThere: MonitorSelectModel.allowMonitorSelection
            layer: "MonitorSelect.qml"
            isLayerShown: MonitorSelectModel.isChooserShown
            onTapped: MonitorSelectModel.showChooser()
        },
        SessionButton {
            key: "monitorSelectNextToolbarButtonKey"
            eventName: "monitorSelectNext"
            label: AppLocalizations.session_toolbar_next_monitor
            glyph: "monitorArrowDownVariant"
            isThere: MonitorSelectModel.hasNextMonitor
            onTapped: MonitorSelectModel.selectNextMonitor()
        },
        SessionButton {
            key: "fileManagerToolbarButtonKey"
            label: AppLocalizations.session_toolbar_file_transfer
            glyph: "fileArrowUpDown"
            isThere: FileManagerModel.enabled
            layer: "FileManagerDialog.qml"
            takesKeys: true
            isLayerShown: FileManagerModel.visible
            onTapped: FileManagerModel.startFileManager(true)
        },
        SessionButton {
            key: "ctrlAltDelToolbarButtonKey"
            eventName: "keyCombo"
            label: AppLocalizations.session_toolbar_key_combo
            svg: "icn_key_combo"
            onTapped: KeyComboModel.invokeSendKeyCombo()
        },
        SessionButton {
            key: "chatToolbarButtonKey"
            eventName: "chat"
            label: AppLocalizations.session_toolbar_chat
            glyph: "messageReply"
            isThere: ChatModel.isOffered
            layer: "ChatDialog.qml"
            takesKeys: true
            isLayerShown: ChatModel.isShown
            onTapped: ChatModel.startChat()
        },
        SessionButton {
            key: "recordToolbarButtonKey"
            eventName: ScreenRecorderModel.isRecording ? "recordStop" : "recordStart"
            label: ScreenRecorderModel.isRecording ? AppLocalizations.session_toolbar_record_stop : AppLocalizations.session_toolbar_record_start
            svg: ScreenRecorderModel.isRecording ? "icn_screen_recorder_active" : "icn_screen_recorder_idle"
            isThere: ScreenRecorderModel.enabled
            layer: "ScreenRecorderMessages.qml"
            isLayerShown: DesktopWindowModel.isFocused && (ScreenRecorderModel.showResult || ScreenRecorderModel.showType !== ScreenRecorderModel.None)
            onTapped: ScreenRecorderModel.toggleRecordingButton()
        },
        SessionButton {
            key: "toolbarDisconnectButtonKey"
            eventName: "disconnect"
            label: AppLocalizations.session_toolbar_disconnect
            svg: "icn_end_conn"
            layer: "DisconnectDialog.qml"
            isLayerShown: DisconnectDialogViewModel.isShown
            onTapped: DisconnectDialogViewModel.showDialog()
        },
        SessionButton {
            key: "elevateToolbarButtonKey"
            eventName: "elevate"
            label: AppLocalizations.session_toolbar_elevate
            glyph: "security"
            isThere: ElevateModel.enabled
            layer: "ElevationDialog.qml"
            isLayerShown: ElevationModel.isShown
            onTapped: ElevateModel.requestElevate()
        },
        SessionButton {
            key: "rebootToolbarButtonKey"
            eventName: "reboot"
            label: AppLocalizations.session_toolbar_reboot
            svg: "icn_reboot"
            isThere: RebootModel.enabled
            onTapped: RebootModel.requestReboot()
        },
        SessionButton {
            key: "toolbarAnnotate"
            eventName: "annotation"
            label: AppLocalizations.session_toolbar_annotate
            glyph: "draw"
            toggleable: true
            selected: AnnotationModel.enabled
            isThere: AnnotationModel.allowed
            layer: "AnnotationDialog.qml"
            isLayerShown: AnnotationModel.enabled
            onTapped: AnnotationModel.toggle()
        },
        SessionButton {
            key: "menuSettingsKey"
            label: AppLocalizations.menu_settings
            inMenu: true
            onTapped: Dialogs.open("qrc:/Ostrane/Settings/DeviceSettingsDialog.qml")
        },
        SessionButton {
            key: "menuAboutThisSessionKey"
            label: AppLocalizations.menu_about_this_session
            inMenu: true
            layer: "SessionInfoDialog.qml"
            isLayerShown: SessionInfoModel.isShown
            onTapped: SessionInfoModel.show()
        },
        SessionButton {
            key: "menuSendPasswdKeystrokesKey"
            label: AppLocalizations.menu_send_passwd_keystrokes
            inMenu: true
            isThere: SendPasswordKeystrokesModel.enabled
            onTapped: SendPasswordKeystrokesModel.sendPasswordKeystrokes()
        },
        SessionButton {
            key: "menuSendClipboardKeystrokesKey"
            label: AppLocalizations.menu_send_clipboard_keystrokes
            inMenu: true
            isThere: SendClipboardKeystrokesModel.enabled
            onTapped: SendClipboardKeystrokesModel.sendClipboardKeystrokes()
        }
    ]

    // The bars' own two.
    readonly property SessionButton more: SessionButton {
        key: "menuToolbarButtonKey"
        eventName: "menu"
        label: AppLocalizations.session_toolbar_menu
        glyph: "dotsVertical"
        menu: "ToolbarMenu.qml"
    }
    readonly property SessionButton pin: SessionButton {
        key: "pinToolbarButtonKey"
        label: DesktopPageModel.pinned ? AppLocalizations.session_toolbar_unpin : AppLocalizations.session_toolbar_pin
        glyph: DesktopPageModel.pinned ? "pinOff" : "pin"
        onTapped: DesktopPageModel.savePinnedToolbarValue(!DesktopPageModel.pinned)
    }

    readonly property var buttons: inMenu(false)
    readonly property var menuEntries: inMenu(true)
    // For a bar that begins at its lower end, with the pin above them all.
    readonly property var fromTheTop: {
        const turned = [pin]
        for (let i = buttons.length - 1; i >= 0; --i)
            turned.push(buttons[i])
        return turned
    }

    function inMenu(wanted: bool): var {
        const found = []
        for (let i = 0; i < all.length; ++i) {
            if (all[i].inMenu === wanted)
                found.push(all[i])
        }
        return found
    }
}
