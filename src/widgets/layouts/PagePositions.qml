pragma Singleton
import QtQml

// Where pages were scrolled to when they were left, by name.
QtObject {
    property var kept: ({})
}
