import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// Who may connect to this computer, and what the chosen one of them may do here.
SettingsPageLayout {
    id: page

    required property SettingsCubit settings
    readonly property PrincipalList people: PrincipalList {
        source: InboundUsersAndPermsModel
        authentication: method.value
    }

    // As wide as the heading.
    maxWidth: 780
    Component.onCompleted: InboundUsersAndPermsModel.init()

    BoundParameter {
        id: method
        settings: page.settings
        name: "Authentication"
    }

    LumoRectangle {
        objectName: "usersAndPermsNoOngoingAccess"
        width: parent.width
        height: notice.height + 32
        visible: method.value === "" && !page.settings.isLoading
        radius: 4
        color: Theme.alpha(Theme.colors.tertiaryContainer, 0x14)
        border.color: Theme.colors.tertiaryContainer

        LumoIcon {
            x: 16
            y: 16
            icon: "information"
            size: 20
            color: Theme.colors.tertiaryContainer
        }
        LinkedText {
            id: notice
            objectName: "usersAndPermsSecurityLink"
            x: 44
            y: 16
            width: parent.width - x - 16
            wrapMode: Text.Wrap
            parts: [AppLocalizations.inbound_permissions_no_ongoing_access,
                    {text: AppLocalizations.home_one_time_access_settings_link, id: "inboundSettingsSecurityPage"}, "."]
            textStyle: Theme.typography.bodyMedium(14)
            linkColor: Theme.colors.primary
            onActivated: InboundSettingsModel.open(SettingsCategories.Security)
        }
    }

    ScrollingList {
        id: list

        function showChosen() { positionViewAtIndex(page.people.selectedRow, ListView.Contain) }

        objectName: "usersAndPermsPrincipalList"
        width: parent.width
        // All the room that the rights of the chosen one leave in the card.
        height: Math.min(contentHeight, Math.max(170, page.height - 64 - rights.height))
        visible: count > 0
        clip: true
        model: page.people
        // Whoever has more rights to show leaves less room here.
        onHeightChanged: Qt.callLater(showChosen)
        T.ScrollBar.vertical: LUMOScrollbar {}
        delegate: PrincipalListTile {
            width: list.width
            selected: key === page.people.selected
            onTapped: page.people.select(key)
        }
    }

    // Whoever was added here stands in sight; nobody else moves the list.
    Connections {
        target: InboundUsersAndPermsModel
        function onAdded() { Qt.callLater(list.showChosen) }
    }

    Column {
        id: rights
        width: parent.width

        // Made anew for somebody else, so that whatever is open on it never turns to another person.
        Repeater {
            model: page.people.selected !== "" ? [page.people.selected] : []
            PermissionList {}
        }
    }
}
