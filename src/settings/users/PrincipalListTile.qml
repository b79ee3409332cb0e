import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Somebody who may connect, and what can be done about that.
LumoSimpleListTile {
    id: tile

    required property int index
    required property string key
    required property string title
    required property bool canEditPassword
    required property bool canBeDeleted
    // What was changed about them still has to reach the host.
    required property bool isWaiting

    objectName: "principalListTile" + index
    text: title
    recorded: false
    opacity: isWaiting ? 0.5 : 1

    // Most answers come at once, and nothing flickers.
    Behavior on opacity {
        SequentialAnimation {
            PauseAnimation { duration: 300 }
            NumberAnimation { duration: 100 }
        }
    }

    function remove() {
        const list = ListView.view
        // Whoever goes takes the keyboard along.
        if (deleteButton.activeFocus)
            (list.itemAtIndex(index + 1) ?? list.itemAtIndex(index - 1))?.forceActiveFocus(Qt.TabFocusReason)
        Analytics.press(tile, "removePrincipal", "", () => InboundUsersAndPermsModel.remove(key))
    }

    component Action: Clickable {
        id: action

        width: 28
        height: 28
        // The other one stays where it is.
        opacity: enabled ? 1 : 0
        recorded: enabled

        LumoIcon {
            anchors.centerIn: parent
            icon: action.icon.name
            size: 16
            color: Theme.colors.onSurfaceVariant
        }
    }

    trailing: Row {
        objectName: tile.objectName + "Actions"
        spacing: 4

        Action {
            objectName: "principalEditPasswordButton"
            enabled: tile.canEditPassword
            icon.name: "cog"
            tooltip: AppLocalizations.lumo_auth_edit_password
            onTapped: Dialogs.open(Qt.resolvedUrl("DevicePasswordDialog.qml"), {person: tile.key})
        }
        Action {
            id: deleteButton
            objectName: "principalDeleteButton"
            enabled: tile.canBeDeleted
            icon.name: "delete"
            tooltip: AppLocalizations.inbound_settings_users_and_perms_remove
            recorded: false
            onTapped: tile.remove()
        }
    }
}
