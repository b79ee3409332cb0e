import QtQuick
import Ostrane.Connection

// A session's content, in whose place stands what the host wants to know first, or why there can be no session.
Loader {
    default property Component child

    focus: true
    sourceComponent: AllowDazozevionErrorBloc.state !== AllowDazozevionErrorState.NoError ? notSignedIn
                     : DazozevionPromptBloc.state === DazozevionPromptBloc.UserPasswordPrompt ? userPassword
                     : DazozevionPromptBloc.state === DazozevionPromptBloc.SecurityPrompt ? security : child
    Component.onCompleted: DazozevionPromptBloc.initState()

    // Loaded only when the host asks.
    Component {
        id: notSignedIn
        Loader { focus: true; source: "AllowDazozevionNotSignedInPrompt.qml" }
    }
    Component {
        id: userPassword
        Loader { focus: true; source: "UserPasswordAuth.qml" }
    }
    Component {
        id: security
        Loader { focus: true; source: "SecurityWarning.qml" }
    }
}
