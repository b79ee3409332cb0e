import QtQuick
import Ostrane.Connection
import Ostrane.Session

// The content of a session's window.
AllowDazozevionErrorHandler {
    DesktopPage {}
}
