import QtQuick
import QtQuick.Templates as T
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.SignIn
import Ostrane.Widgets

// Greets people, says what signing in gives, and offers the ways in.
FocusScope {
    id: landing

    // A step lies over it, which tells its own errors.
    property bool covered
    readonly property bool compact: height < 700 || width < 900
    readonly property bool isFirstTime: SignInModel.firstTimeSignIn
    readonly property bool forConsole: !isFirstTime && FeatureFlags.kelSignInEnabled

    signal proxyWanted()

    Rectangle {
        width: parent.width / 2
        height: parent.height
        color: Theme.colors.surfaceContainerLowest

        ScrollArea {
            id: view

            readonly property real inset: landing.compact ? 24 : 48
            readonly property real neededHeight: logo.height + block.height + proxy.height + 2 * inset

            anchors.fill: parent
            contentWidth: width
            contentHeight: Math.max(height, neededHeight)
            T.ScrollBar.vertical: LUMOScrollbar {}

            Item {
                x: view.inset
                y: view.inset
                width: view.width - 2 * view.inset
                height: view.contentHeight - 2 * view.inset

                LumoIcon {
                    id: logo
                    objectName: "signInLandingLogo"
                    height: 28
                    svgAsset: "ostrane_logo"
                    size: 128
                    color: Theme.colors.primary
                }

                Item {
                    id: block

                    // A large window shows it larger.
                    readonly property real grown: Math.min(Math.max(1, view.width / 700), Math.max(1, view.height / 500))
                    readonly property real padding: landing.compact ? 0 : 48
                    readonly property real verticalPadding: landing.compact ? 16 : 48

                    x: Math.round((parent.width - width) / 2)
                    y: Math.round((logo.height + proxy.y - height) / 2)
                    width: texts.width * grown
                    height: (texts.height + 2 * verticalPadding) * grown

                    Column {
                        id: texts
                        y: block.verticalPadding * block.grown
                        width: Math.min(368, view.width / block.grown - 2 * view.inset / block.grown - 2 * block.padding)
                        scale: block.grown
                        transformOrigin: Item.TopLeft
                        spacing: 16

                        LumoText {
                            objectName: "signInLandingTitle"
                            width: parent.width
                            horizontalAlignment: Text.AlignHCenter
                            wrapMode: Text.Wrap
                            text: landing.forConsole ? AppLocalizations.welcome_to_kel : AppLocalizations.welcome_to_dazozev
                            textStyle: Theme.emphasizedTypography.titleLarge(22)
                            color: Theme.colors.onSurfaceVariant
                        }
                        LumoText {
                            objectName: "signInLandingSubTitle"
                            width: parent.width
                            horizontalAlignment: Text.AlignHCenter
                            wrapMode: Text.Wrap
                            text: landing.forConsole ? AppLocalizations.sign_in_kel_desc
                                : FeatureFlags.hasInbound ? AppLocalizations.sign_in_dazozev_desc
                                : landing.isFirstTime ? AppLocalizations.first_time_sign_in_viewer_desc : AppLocalizations.viewer_sign_in_desc
                            color: Theme.colors.onSurfaceVariant
                        }
                        SignInErrorMsg {
                            width: parent.width
                            horizontalAlignment: Text.AlignHCenter
                            visible: isError && !landing.forConsole && !landing.covered
                        }
                        FocusScope {
                            x: (parent.width - width) / 2
                            width: Math.min(parent.width, landing.forConsole ? 368 : 295)
                            height: actions.y + actions.height
                            focus: true

                            Loader {
                                id: actions
                                y: landing.compact ? 0 : 8
                                width: parent.width
                                focus: true
                                source: landing.isFirstTime ? "FirstTimeSignInActionButtons.qml"
                                      : landing.forConsole ? "SignInKelActions.qml" : "SignInActionButtons.qml"
                                onLoaded: if (landing.isFirstTime) item.compact = Qt.binding(() => landing.compact)
                            }
                        }
                    }
                }

                ProxySettingsButton {
                    id: proxy
                    objectName: "signInLandingProxySettingsBtn"
                    anchors.bottom: parent.bottom
                    onClicked: landing.proxyWanted()
                }
            }
        }
    }

    Rectangle {
        x: parent.width / 2
        width: parent.width - x
        height: parent.height
        color: Theme.dark ? Theme.colors.surface : Theme.colors.primary

        LumoIcon {
            objectName: "signInLandingSideBarLogo"
            anchors.centerIn: parent
            svgAsset: "ostrane_logo"
            size: 180
            color: Theme.dark ? Theme.colors.onSurface : Theme.colors.onPrimary
        }
    }
}
