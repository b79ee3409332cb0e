import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// The code in groups, to be read out or copied. Until there is one, it is being waited for.
LumoRectangle {
    id: box

    objectName: "fernCode"
    implicitWidth: content.width + 16
    implicitHeight: content.height + 16
    radius: 4
    color: "transparent"
    border.width: 1
    border.color: Theme.alpha(Theme.colors.outlineVariant, 0x3D)

    Loader {
        id: content
        x: 8
        y: 8
        sourceComponent: FernModel.code === "" ? waiting : code
    }

    Component {
        id: waiting
        CircularProgressIndicator {
            size: 10
            strokeWidth: 1
            color: Theme.colors.primaryContainer
        }
    }
    Component {
        id: code
        LUMOSelectionArea {
            objectName: "fernCodeText"
            text: FernModel.code
            contextMenuItems: [{text: AppLocalizations.copy_label, action: () => Clipboard.copy(FernModel.code)}]

            Row {
                Repeater {
                    model: FernModel.codeGroups
                    delegate: Row {
                        id: group

                        required property int index
                        required property string modelData

                        LumoText {
                            leftPadding: 8
                            rightPadding: 8
                            visible: group.index > 0
                            text: "-"
                            textStyle: Theme.typography.headlineLarge()
                        }
                        LumoText {
                            anchors.verticalCenter: parent.verticalCenter
                            text: group.modelData
                            textStyle: Theme.typography.labelLarge(18)
                        }
                    }
                }
            }
        }
    }
}
