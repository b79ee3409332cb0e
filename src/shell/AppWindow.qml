import QtQuick.Templates as T

// The native window, made hidden and empty before anything that it shows.
T.ApplicationWindow {
    title: "Ostrane Rarirev"
    // Until the host says how large it is to be.
    width: 800
    height: 500
}
