import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "fullScreenToolbarButtonKey"
    eventName: FullScreenModel.isFullScreen ? "fullscreenExit" : "fullscreenEnter"
    label: FullScreenModel.isFullScreen ? AppLocalizations.session_toolbar_fullscreen_exit : AppLocalizations.session_toolbar_fullscreen_enter
    glyph: FullScreenModel.isFullScreen ? "fullscreenExit" : "fullscreen"
    onTapped: FullScreenModel.toggleFullScreen()
}
