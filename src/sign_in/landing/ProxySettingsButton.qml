import Ostrane.L10n
import Ostrane.LumoTheme

// People behind a proxy have to set it before they can sign in.
LumoTextButton {
    size: LumoButtonSize.Xs
    eventName: "signInOpenProxySettings"
    icon.name: "linkVariant"
    text: AppLocalizations.sign_in_proxy_settings
    foregroundColor: Theme.colors.outline
}
