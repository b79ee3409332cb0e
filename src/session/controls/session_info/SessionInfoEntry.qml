import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "menuAboutThisSessionKey"
    label: AppLocalizations.menu_about_this_session
    inMenu: true
    layer: "SessionInfoDialog.qml"
    isLayerShown: SessionInfoModel.isShown
    onTapped: SessionInfoModel.show()
}
