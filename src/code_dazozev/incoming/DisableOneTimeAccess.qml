import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Ends the codes for this computer, once people have confirmed it.
Clickable {
    objectName: "disableOneTimeAccess"
    accessibleRole: Accessible.Link
    onTapped: Dialogs.open(Qt.resolvedUrl("DisableOneTimeAccessDialog.qml"))

    LumoText {
        text: AppLocalizations.home_disable_one_time_access
        textStyle: Theme.emphasizedTypography.bodySmall(12)
        font.underline: true
        color: Theme.colors.primary
    }
}
