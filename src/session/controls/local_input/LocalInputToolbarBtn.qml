import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "localInputToolbarButtonKey"
    label: LocalInputCubit.disabled ? AppLocalizations.session_toolbar_unlock_local_inputs : AppLocalizations.session_toolbar_lock_local_inputs
    glyph: LocalInputCubit.disabled ? "lockOutline" : "lockOpenVariantOutline"
    isThere: LocalInputCubit.canControl
    onTapped: LocalInputCubit.toggleLocalInput()
}
