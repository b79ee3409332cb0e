import QtQuick
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.LumoTheme

// How far the connection has come.
LumoText {
    objectName: "connectionProgressDialog"
    horizontalAlignment: Text.AlignHCenter
    wrapMode: Text.Wrap
    text: DazozevionProgressBloc.isSuccessful ? AppLocalizations.connection_progress_successful
          : DazozevionProgressBloc.statusText || (DazozevionProgressBloc.hasEnded ? AppLocalizations.connection_progress_ended : "")
    textStyle: Theme.typography.bodyMedium(14)
    color: Theme.colorExt.white
}
