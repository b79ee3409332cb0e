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

    // Loaded only when the host asks. Another question in the same place is made anew, and takes the keyboard again: what is
    // being typed or pressed just then was for the one before.
    component Prompt: Loader {
        focus: true
        function renew() {
            active = false
            active = true
        }
    }
    Component {
        id: notSignedIn
        Loader { focus: true; source: "AllowDazozevionNotSignedInPrompt.qml" }
    }
    Component {
        id: userPassword
        Prompt {
            id: password
            source: "UserPasswordAuth.qml"
            Connections {
                target: UserPasswordBloc
                function onFormInitialised() { password.renew() }
            }
        }
    }
    Component {
        id: security
        Prompt {
            id: warning
            source: "SecurityWarning.qml"
            Connections {
                target: SecurityBloc
                function onAsked() { warning.renew() }
            }
        }
    }
}
