import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme

// Stands where the files would, when the other side doesn't let them be seen.
Item {
    Column {
        anchors.centerIn: parent
        spacing: 4

        LumoPicture {
            anchors.horizontalCenter: parent.horizontalCenter
            name: "file_manager_access_denied"
        }
        LumoText {
            objectName: "fileManagerAccessDenied"
            text: AppLocalizations.file_manager_explorer_access_denied
            textStyle: Theme.typography.labelSmall(12)
            color: Theme.colors.outline
        }
    }
}
