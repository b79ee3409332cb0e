import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme

// This computer's own code on the page about this computer.
LumoOutlinedCard {
    id: card

    readonly property codeDazozevState code: CodeDazozevBloc.state

    objectName: "myDeviceCodeDazozev"
    implicitHeight: CodeDazozevAvailability.enabled ? implicitContentHeight : 0
    padding: 0

    contentItem: Column {
        LumoText {
            padding: 16
            text: AppLocalizations.side_bar_quick_dazozev
            textStyle: Theme.typography.labelSmall(13)
        }

        Column {
            width: parent.width
            visible: card.code.isOn || card.code.hasError
            bottomPadding: 16

            LumoRectangle {
                width: parent.width
                height: 1
                color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)
            }
            CodeDazozevStatusMessage {
                width: parent.width
                TimedCode {
                    centred: true
                    codeFontSize: 20
                }
            }
            DisableOneTimeAccess { x: 12 }
        }
    }
}
