import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Shell
import Ostrane.Widgets

// What there is to know of the session, to read or to keep in a file.
LumoDialog {
    id: dialog

    objectName: "sessionInfoDialogKey"
    visible: SessionInfoModel.isShown
    implicitHeight: Math.min(parent.height - 48, implicitHeaderHeight + implicitContentHeight + topPadding + bottomPadding + implicitFooterHeight)
    closePolicy: T.Popup.CloseOnEscape | T.Popup.CloseOnPressOutside
    topPadding: 20
    leftPadding: 20
    rightPadding: 20
    bottomPadding: 16
    onClosed: SessionInfoModel.hide()

    background: LumoDialogBackground {
        radius: 8
        color: Theme.colors.surfaceContainerLowest
    }

    header: Item {
        implicitHeight: heading.y + heading.height

        LumoText {
            id: heading
            x: 20
            y: 20
            text: AppLocalizations.session_information
            textStyle: Theme.typography.titleSmall()
        }
    }

    contentItem: DialogBody {
        implicitWidth: 383
        spacing: 12

        Repeater {
            model: SessionInfoModel.labels
            delegate: Row {
                id: row

                required property int index
                required property string modelData

                objectName: "sessionInfoRow_" + index
                width: parent?.width ?? 0
                spacing: 8

                LumoText {
                    objectName: "sessionInfoRowLabel"
                    width: Math.min(140, row.width * 0.4)
                    wrapMode: Text.Wrap
                    text: row.modelData
                    textStyle: Theme.typography.headlineSmall()
                }
                LumoText {
                    objectName: "sessionInfoRowValue"
                    width: row.width - x
                    wrapMode: Text.Wrap
                    text: SessionInfoModel.values[row.index] ?? ""
                    textStyle: Theme.typography.headlineSmall()
                }
            }
        }
    }

    footer: Item {
        implicitHeight: ok.height + 16

        TransparentTextButton {
            objectName: "sessionInfoSaveAsButton"
            x: 20 - leftPadding
            text: AppLocalizations.btn_save_as
            textStyle: Theme.typography.labelLarge(12)
            onTapped: FilePicker.saveToFile("lumoconnectsessioninfo.txt", SessionInfoModel.asText(), ["txt"])
        }
        TransparentTextButton {
            id: ok
            objectName: "sessionInfoOkButton"
            x: parent.width - width - 8
            text: AppLocalizations.btn_ok
            textStyle: Theme.typography.labelLarge(12)
            onTapped: dialog.close()
        }
    }
}
