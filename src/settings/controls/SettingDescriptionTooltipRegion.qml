import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Explains a parameter to the pointer, or says who locked it.
LumoIcon {
    property string text
    property bool isPolicyLocked

    icon: isPolicyLocked ? "lock" : "information"
    size: 16

    CustomTooltip {
        message: parent.isPolicyLocked ? AppLocalizations.setting_policy_locked_desc : parent.text
        cursorShape: Qt.WhatsThisCursor
    }
}
