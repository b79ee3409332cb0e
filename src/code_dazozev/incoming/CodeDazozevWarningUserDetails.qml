import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme

// Who asks, in full: people decide by it.
Rectangle {
    id: box

    property codeDazozevQuery request

    implicitHeight: texts.height
    color: Theme.alpha(Theme.colors.outlineVariant, 0x66)

    Column {
        id: texts

        width: parent.width
        spacing: 8
        bottomPadding: 12

        Rectangle {
            width: parent.width
            height: Math.max(20, heading.height)
            color: Theme.colors.primaryContainer

            LumoText {
                id: heading
                anchors.centerIn: parent
                width: parent.width - 16
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                text: AppLocalizations.code_dazozev_query_incoming_acc_title.toUpperCase()
                textStyle: Theme.typography.labelLarge(10)
                color: Theme.colors.onPrimaryContainer
            }
        }
        LumoText {
            objectName: "queryDialogName"
            x: 16
            width: parent.width - 32
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            text: box.request.name
            textStyle: Theme.typography.labelLarge()
        }
        Row {
            anchors.horizontalCenter: parent.horizontalCenter
            spacing: 4

            LumoIcon {
                anchors.verticalCenter: parent.verticalCenter
                icon: "email"
                size: 13
                color: Theme.colors.primaryContainer
            }
            LumoText {
                objectName: "queryDialogEmail"
                width: Math.min(implicitWidth, texts.width - 49)
                wrapMode: Text.WrapAnywhere
                text: box.request.email
                textStyle: Theme.typography.displaySmall()
            }
        }
    }
}
