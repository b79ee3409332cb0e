import Ostrane.L10n
import Ostrane.Widgets

// Says who locked a setting. It stands beside the control that is off, which hears no pointer.
CustomTooltip {
    required property bool isLocked

    message: isLocked ? AppLocalizations.setting_policy_locked_desc : ""
}
