import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// What the pen is like, in a bar that people push out of the way of their drawing.
Item {
    DraggableDialog {
        id: dialog

        objectName: "annotationDialogDragHandle"
        // Whoever draws can go on typing.
        takesKeys: false
        width: bar.width + 32
        height: bar.height + 32

        LumoShadow {
            anchors.fill: bar
            radius: bar.radius
        }
        Rectangle {
            id: bar
            objectName: "annotateDialog"
            x: 16
            y: 16
            width: row.width + 32
            height: 52
            radius: 8
            color: Theme.colors.surfaceContainerLowest

            Row {
                id: row
                x: 16
                height: parent.height
                spacing: 8

                Row {
                    objectName: "colorSelector"
                    anchors.verticalCenter: parent.verticalCenter
                    spacing: 8

                    Repeater {
                        model: AnnotationModel.colors
                        delegate: PenColor {}
                    }
                }
                AnnotationDivider {}
                PenSizeChip {
                    objectName: "smallPenButton"
                    svgAsset: "icn_pen_small"
                    size: 5
                }
                PenSizeChip {
                    objectName: "largePenButton"
                    svgAsset: "icn_pen_large"
                    size: 10
                }
                AnnotationDivider {}
                CheckboxWithText {
                    objectName: "annotationAutoClearCheckbox"
                    anchors.verticalCenter: parent.verticalCenter
                    focusPolicy: Qt.NoFocus
                    eventName: "annotationAutoClear"
                    text: AppLocalizations.annotation_auto_clear
                    value: AnnotationModel.clearsItself
                    onChanged: value => AnnotationModel.setClearsItself(value)
                }
                AnnotationDivider {}
                AppButton {
                    objectName: "clearAll"
                    anchors.verticalCenter: parent.verticalCenter
                    focusPolicy: Qt.NoFocus
                    text: AppLocalizations.annotation_clear_all
                    textStyle: Theme.typography.labelSmall(11)
                    onTapped: AnnotationModel.clear()
                }
            }
        }
    }
}
