pragma ComponentBehavior: Bound

import QtQml
import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.Shell
import Ostrane.Widgets

// What connecting by code has to ask and to tell, whatever page is open.
Item {
    id: notices

    Connections {
        target: CodeDazozevViewModel
        function onShowSelfDazozevionError() {
            MessageDialogs.show(notices, {type: MessageType.Error, message: AppLocalizations.block_self_dazozev})
        }
    }

    // Whoever wants to come in, as long as they wait.
    Instantiator {
        active: FeatureFlags.hasInbound && notices.Window.contentItem !== null
        model: FeatureFlags.hasInbound ? CodeDazozevQueryBloc.waiting : []
        delegate: Loader {
            id: question

            required property codeDazozevQuery modelData

            Component.onCompleted: setSource("CodeDazozevQueryConnDialog.qml", {request: modelData, parent: notices.Window.contentItem, visible: true})

            Connections {
                target: question.item
                function onAnswered(accepted) { CodeDazozevQueryBloc.respondToQuery(question.modelData.number, accepted) }
            }
        }
        onObjectRemoved: (index, dialog) => {
            // At once, while it still is there to give the focus back.
            dialog.item.exit = null
            dialog.item.close()
        }
    }
}
