import QtQuick
import Ostrane.Session

// The content of a session's window.
Item {
    DesktopPage { anchors.fill: parent }
}
