import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// What one person or group may do here: a set of permissions, and each one by itself.
Column {
    id: list

    // Who it is, by key.
    required property string modelData
    readonly property PersonalPermissions permissions: PersonalPermissions {
        source: InboundUsersAndPermsModel
        person: list.modelData
    }

    objectName: "usersAndPermsPermissionList"
    width: parent ? parent.width : implicitWidth

    Item {
        objectName: "usersAndPermsHeader"
        width: parent.width
        height: 48

        LumoText {
            id: heading
            objectName: "permissionsHeaderLabel"
            height: groups.height
            verticalAlignment: Text.AlignVCenter
            text: AppLocalizations.permissions_header
            textStyle: Theme.typography.headlineLarge()
        }
        LumoText {
            objectName: "permissionsHeaderPerson"
            x: heading.width + 12
            width: (groups.visible ? groups.x - 16 : parent.width) - x
            height: groups.height
            verticalAlignment: Text.AlignVCenter
            elide: Text.ElideRight
            text: list.permissions.title
            textStyle: Theme.typography.bodyMedium(14)
            color: Theme.colors.outline
        }
        DropDownMenu {
            id: groups
            objectName: "permissionGroupDropDown"
            Accessible.name: AppLocalizations.permissions_header
            anchors.right: parent.right
            width: Math.min(300, parent.width * 0.4)
            visible: list.permissions.canChangeGroup
            items: list.permissions.groups
            value: list.permissions.group
            text: list.permissions.groupName
            onSelected: (index, value) => list.permissions.setGroup(value)
        }
    }
    Repeater {
        model: list.permissions
        Item {
            id: row

            required property int code
            required property string description
            required property var isChecked
            required property bool isLocked

            width: list.width
            height: Math.max(43, box.height)

            CheckboxWithText {
                id: box
                objectName: "permissionCheckbox" + row.code
                anchors.verticalCenter: parent.verticalCenter
                width: Math.min(implicitWidth, parent.width)
                enabled: !row.isLocked
                eventName: (list.permissions.personName || "Global") + "-" + row.description
                text: row.description
                value: row.isChecked
                onChanged: value => list.permissions.allow(row.code, value)
            }
        }
    }
}
