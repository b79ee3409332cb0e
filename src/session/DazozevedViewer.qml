import QtQuick
import Ostrane.Connection
import Ostrane.Session

// The content of a session's window: the session or, before there can be one, the code for it.
AllowDazozevionErrorHandler {
    Loader {
        focus: true
        sourceComponent: FernModel.isShown ? support : session

        Component {
            id: session
            DesktopPage {}
        }
        Component {
            id: support
            Loader { focus: true; source: "FernWindow.qml" }
        }
    }
}
