pragma Singleton

import QtQml

// What may stay of a text that is typed.
QtObject {
    readonly property var integersOnly: /^-?[0-9]*/
}
