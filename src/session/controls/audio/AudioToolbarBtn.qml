import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "audioToolbarButtonKey"
    eventName: AudioSettingsModel.muted ? "audioUnmute" : "audioMute"
    label: AudioSettingsModel.muted ? AppLocalizations.audio_toolbar_unmute : AppLocalizations.audio_toolbar_mute
    glyph: AudioSettingsModel.muted ? "volumeMute" : "volumeHigh"
    isThere: AudioSettingsModel.enabled
    onTapped: AudioSettingsModel.toggleAudio()
}
