import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "recordToolbarButtonKey"
    eventName: ScreenRecorderModel.isRecording ? "recordStop" : "recordStart"
    label: ScreenRecorderModel.isRecording ? AppLocalizations.session_toolbar_record_stop : AppLocalizations.session_toolbar_record_start
    svg: ScreenRecorderModel.isRecording ? "icn_screen_recorder_active" : "icn_screen_recorder_idle"
    isThere: ScreenRecorderModel.enabled
    layer: "ScreenRecorderMessages.qml"
    isLayerShown: DesktopWindowModel.isFocused && (ScreenRecorderModel.showResult || ScreenRecorderModel.showType !== ScreenRecorderModel.None)
    onTapped: ScreenRecorderModel.toggleRecordingButton()
}
