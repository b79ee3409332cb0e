import QtQuick
import Ostrane.Account
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell

// A device's name with what helps to recognise it.
Row {
    id: row

    property deviceViewModel device
    // The stem of its parts' keys.
    property string key
    property bool isMostRecent
    readonly property string lastConn: Formats.toElapsedText(device.lastConnTime)

    spacing: 8

    PresenceDot {
        objectName: row.key + "PresenceIcon"
        anchors.verticalCenter: parent.verticalCenter
        visible: !SignInModel.isKelSignedIn
        size: 8
        presence: row.device.presence
    }
    LumoIcon {
        objectName: row.key + "OSIcon"
        anchors.verticalCenter: parent.verticalCenter
        icon: row.device.osIcon
        size: 24
        color: Theme.colors.onSurfaceVariant
    }
    Column {
        id: texts

        anchors.verticalCenter: parent.verticalCenter
        width: row.width - x
        spacing: 4

        LumoText {
            visible: row.isMostRecent
            text: AppLocalizations.recent_device
            textStyle: Theme.typography.labelMedium(12)
            color: Theme.colors.outline
        }
        Grid {
            columns: row.isMostRecent ? 2 : 1
            columnSpacing: 6
            rowSpacing: 4

            LumoText {
                id: name
                objectName: row.key + "NameText"
                width: Math.min(implicitWidth, texts.width - (when.visible && row.isMostRecent ? when.width + 6 : 0))
                elide: Text.ElideRight
                text: row.device.name
                textStyle: Theme.emphasizedTypography.labelMedium(12)
                font.underline: pointer.hovered && !row.isMostRecent
                color: Theme.colors.onSurfaceVariant

                LumoPlainTooltip {
                    id: pointer
                    enabled: name.truncated || !row.isMostRecent
                    message: name.text
                }
            }
            LumoText {
                id: when
                objectName: row.key + "LastConnText"
                visible: text !== ""
                text: row.lastConn
                textStyle: Theme.typography.labelMedium(12)
                color: Theme.colors.outline
            }
        }
    }
}
