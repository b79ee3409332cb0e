import QtQuick.Templates as T

// The native window, made hidden and empty before anything that it shows.
T.ApplicationWindow {
    title: "Ostrane Rarirev"
}
