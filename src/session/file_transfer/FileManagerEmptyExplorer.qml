import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session

// An empty folder, which waits for files.
Item {
    DashedFrame {
        anchors.fill: parent
        anchors.topMargin: 4
        anchors.bottomMargin: 4
        color: Theme.colors.primary

        Row {
            anchors.centerIn: parent
            spacing: 8

            LumoIcon {
                anchors.verticalCenter: parent.verticalCenter
                icon: "fileArrowUpDownOutline"
                size: 16
                color: Theme.colors.primary
            }
            LumoText {
                objectName: "fileManagerEmptyExplorer"
                text: AppLocalizations.file_manager_explorer_empty
                textStyle: Theme.typography.labelSmall(12)
                color: Theme.colors.primary
            }
        }
    }
}
