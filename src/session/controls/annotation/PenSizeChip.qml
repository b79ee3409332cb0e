import QtQuick
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Shell
import Ostrane.Widgets

// A pen as thick as its picture.
Clickable {
    id: chip

    required property string svgAsset
    required property int size
    readonly property bool isCurrent: size === AnnotationModel.size

    anchors.verticalCenter: parent?.verticalCenter
    width: 24
    height: 32
    recorded: false
    focusPolicy: Qt.NoFocus
    accessibleRole: Accessible.RadioButton
    Accessible.name: size
    Accessible.checkable: true
    Accessible.checked: isCurrent
    onTapped: {
        Analytics.pressUnfiltered("annotationPenSize-" + size, "", null)
        AnnotationModel.setSize(size)
    }

    background: LumoButtonBackground {
        radius: 4
        color: chip.isCurrent || chip.hovered ? Theme.colors.surfaceContainer : Theme.colors.surfaceContainerLowest
    }

    Item {
        anchors.fill: parent

        LumoIcon {
            anchors.centerIn: parent
            svgAsset: chip.svgAsset
            size: 18
            color: Theme.colors.outline
        }
    }
}
