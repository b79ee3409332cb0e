import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "fileManagerToolbarButtonKey"
    label: AppLocalizations.session_toolbar_file_transfer
    glyph: "fileArrowUpDown"
    isThere: FileManagerModel.enabled
    layer: "FileManagerDialog.qml"
    isLayerShown: FileManagerModel.visible
    onTapped: FileManagerModel.startFileManager(true)
}
