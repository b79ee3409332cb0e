import Ostrane.L10n
import Ostrane.LumoTheme

// Over the ways to a computer: whether they stay open, or are good for one time.
LumoText {
    property bool isOnGoing

    text: isOnGoing ? AppLocalizations.home_on_going_access : AppLocalizations.home_one_time_access
    textStyle: Theme.emphasizedTypography.labelMedium(12)
}
