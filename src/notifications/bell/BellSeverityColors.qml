pragma Singleton

import QtQuick
import Ostrane.LumoTheme

// The colours of the bell and its rows, by severity.
QtObject {
    readonly property list<color> onContainer: [Theme.colors.primaryContainer, Theme.colorExt.orange, Theme.colorExt.red]

    function container(severity: int): color {
        return Theme.alpha(onContainer[severity], 26)
    }
}
