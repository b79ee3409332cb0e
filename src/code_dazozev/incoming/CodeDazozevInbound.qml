import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme

// This computer's own code on the page about codes, or why there is none.
LumoOutlinedCard {
    id: card

    // Without any direction to choose the page says so as a whole.
    property bool codeDazozevDisabled
    readonly property bool isAllowed: CodeDazozevAvailability.enabled
    readonly property codeDazozevState code: CodeDazozevBloc.state

    padding: 20

    contentItem: Column {
        spacing: 17

        CodeDazozevInboundTitle {
            width: parent.width
            visible: card.isAllowed || card.codeDazozevDisabled
        }

        Column {
            width: parent.width
            visible: !card.isAllowed && !card.codeDazozevDisabled
            spacing: 16

            LumoText {
                text: AppLocalizations.side_bar_quick_dazozev
                textStyle: Theme.typography.labelLarge(16)
            }
            Row {
                width: parent.width
                spacing: 16

                LumoPicture {
                    name: "server_locked"
                    pictureWidth: 58
                }
                LumoText {
                    objectName: "codeDazozevInboundDisabledText"
                    anchors.verticalCenter: parent.verticalCenter
                    width: parent.width - 74
                    wrapMode: Text.Wrap
                    text: CodeDazozevAvailability.viaPolicy ? AppLocalizations.code_dazozev_container_disabled_policy
                                                            : AppLocalizations.code_dazozev_container_disabled_settings
                    textStyle: Theme.typography.headlineSmall(10)
                    color: Theme.colors.outline
                }
            }
        }

        LumoDecoratedBox {
            id: box
            width: parent.width
            visible: card.isAllowed && (card.code.isOn || card.code.hasError)

            contentItem: Column {
                bottomPadding: 16

                CodeDazozevStatusMessage {
                    width: box.availableWidth
                    TimedCode {}
                }
                DisableOneTimeAccess { x: 12 }
            }
        }
    }
}
