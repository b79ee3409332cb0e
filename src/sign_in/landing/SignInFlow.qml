pragma ComponentBehavior: Bound

import QtQml
import QtQuick
import QtQuick.Templates as T
import Ostrane.Account
import Ostrane.LumoTheme
import Ostrane.SignIn

// The sign-in's first page, and over it the step that the sign-in has come to.
FocusScope {
    id: flow

    focus: true

    SignInOverlay {
        id: overlay
        account: SignInModel
    }

    SignInLanding {
        anchors.fill: parent
        focus: true
        covered: overlay.opening > 0
        onProxyWanted: overlay.showProxy()
    }

    Instantiator {
        model: overlay.opening > 0 ? [overlay.opening] : []
        delegate: T.Popup {
            id: step

            parent: flow
            width: flow.width
            height: flow.height
            visible: true
            modal: true
            focus: true
            closePolicy: T.Popup.NoAutoClose

            background: Rectangle { color: Theme.alpha(Theme.colors.shadow, 102) }

            Loader {
                id: page
                anchors.fill: parent
                focus: true
                Component.onCompleted: source = overlay.page
                // Nobody is left before a page that isn't there.
                onStatusChanged: if (status === Loader.Error) Qt.callLater(overlay.hideProxy)
            }
            Connections {
                target: page.item
                ignoreUnknownSignals: true
                function onClosed() { overlay.hideProxy() }
                function onProxyWanted() { overlay.showProxy() }
            }
        }
        onObjectRemoved: (index, popup) => popup.close()
    }
}
