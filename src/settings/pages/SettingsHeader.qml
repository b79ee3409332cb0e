import QtQuick
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// The heading of a page of settings. With a category open, the way back stands above that one's own title.
Column {
    id: header

    required property string title
    required property SettingCategory category
    required property SettingsCubit settings
    readonly property bool isOpen: category.category !== SettingsCategories.None
    // Once a category opens.
    property bool takesFocus

    signal closed()

    spacing: 8

    Row {
        x: -4
        visible: header.isOpen
        spacing: 4

        Clickable {
            id: back
            objectName: "settingsNavBackButton"
            horizontalPadding: 4
            verticalPadding: 4
            eventName: header.category.name + "NavBack"
            onVisibleChanged: if (visible && header.takesFocus) forceActiveFocus(Qt.TabFocusReason)
            onTapped: {
                Analytics.openView(header.category.viewName)
                header.closed()
            }

            LumoText {
                text: header.title
                textStyle: Theme.typography.labelSmall(11)
                color: Theme.colors.outline
            }
        }
        LumoIcon {
            anchors.verticalCenter: back.verticalCenter
            icon: "chevronDoubleRight"
            size: 16
            color: Theme.colors.outline
        }
        LumoText {
            objectName: "settingsNavTitle"
            anchors.verticalCenter: back.verticalCenter
            leftPadding: 4
            text: header.category.navTitle
            textStyle: Theme.typography.labelSmall(11)
            color: Theme.colors.primary
        }
    }

    Item {
        width: Math.min(header.width, header.category.maxWidth || Infinity)
        // A loader keeps its size when it's emptied.
        height: Math.max(titleText.height, trailing.item ? trailing.height : 0)

        LumoText {
            id: titleText
            objectName: "settingsTitleText"
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - (trailing.item ? trailing.width : 0) - 8
            wrapMode: Text.Wrap
            text: (header.isOpen ? header.category.title : header.title).trim()
            textStyle: Theme.emphasizedTypography.headlineSmall(24)
        }
        SettingsPageLoader {
            id: trailing
            anchors.right: parent.right
            page: header.category.trailing
            settings: header.settings
        }
    }
}
