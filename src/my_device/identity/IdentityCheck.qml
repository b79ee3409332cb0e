import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Widgets

// What others see of this computer when they connect for the first time, so that both can compare.
CollapsibleDecoratedBox {
    title: AppLocalizations.my_device_details_identity_check
    collapsed: false

    component Proof: Column {
        id: proof

        property string label
        property string value

        width: parent.width
        spacing: 4

        Item {
            width: parent.width
            height: copy.height

            LumoText {
                anchors.verticalCenter: parent.verticalCenter
                text: proof.label + ":"
                textStyle: Theme.typography.headlineSmall(12)
            }
            CopyIconButton {
                id: copy
                objectName: "copy" + proof.label
                anchors.right: parent.right
                iconSize: 16
                tooltip: AppLocalizations.copy_tooltip(proof.label.toLowerCase())
                copiedText: proof.value
            }
        }
        LumoDecoratedBox {
            width: parent.width
            padding: 0
            contentItem: TextInput {
                readonly property bool visualFocus: activeFocus
                readonly property bool focusInside: true
                readonly property real focusRadius: 8

                objectName: "myDevice" + proof.label
                padding: 8
                clip: true
                readOnly: true
                selectByMouse: true
                activeFocusOnTab: true
                text: proof.value
                font: Theme.typography.headlineSmall(12).font
                color: Theme.colors.onSurface
                selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
                selectedTextColor: color
                Accessible.name: proof.label
                onTextChanged: cursorPosition = 0
            }
        }
    }

    Proof {
        label: AppLocalizations.my_device_details_catchphrase
        value: MyDeviceDetailsModel.catchphrase
    }
    Proof {
        label: AppLocalizations.my_device_details_signature
        value: MyDeviceDetailsModel.signature
    }
}
