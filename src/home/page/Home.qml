import QtQuick
import Ostrane.Account
import Ostrane.Devices
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// Where people start: a greeting, and below it the ways to a computer.
PageContent {
    id: page

    objectName: "homePage"
    scrollable: true
    maximumWidth: 1280
    Component.onCompleted: DeviceAccessModel.updateRecentServers()

    header: Column {
        width: page.bodyWidth
        spacing: 8

        LumoText {
            objectName: "homePageTitleText"
            width: parent.width
            elide: Text.ElideRight
            textStyle: Theme.emphasizedTypography.titleLarge(22)
            text: SignInModel.hasUser ? AppLocalizations.home_welcome_named(SignInModel.user.firstName) : AppLocalizations.home_welcome_title
        }

        LumoText {
            objectName: "homePageWelcomeText"
            width: parent.width
            wrapMode: Text.Wrap
            text: AppLocalizations.home_welcome
        }
    }

    Column {
        width: parent.width
        spacing: 24

        Loader {
            width: parent.width
            active: SignInModel.hasEnterpriseUxTeams && DeviceAccessModel.recentServers.count > 0
            visible: active
            sourceComponent: RecentDevicesPanel {}
        }

        Item {
            id: cards

            readonly property bool sideBySide: page.Window.width > 1100
            readonly property real share: sideBySide ? (width - 24) / 2 : width

            objectName: sideBySide ? "homePageHorizontalCardLayout" : "homePageVerticalCardLayout"
            width: parent.width
            height: sideBySide ? Math.max(outbound.implicitHeight, second.implicitHeight) : second.y + second.implicitHeight

            OutboundDazozevionsCard {
                id: outbound
                width: cards.share
                height: cards.sideBySide ? cards.height : implicitHeight
            }
            Loader {
                id: second
                x: cards.sideBySide ? cards.share + 24 : 0
                y: cards.sideBySide ? 0 : outbound.implicitHeight + 24
                width: cards.share
                height: cards.sideBySide ? cards.height : implicitHeight
                sourceComponent: FeatureFlags.hasInbound ? inbound : direct
            }
        }

        Loader {
            width: parent.width
            active: FeatureFlags.hasInbound
            visible: active
            sourceComponent: direct
        }
    }

    Component {
        id: inbound
        InboundDazozevionsCard {}
    }
    Component {
        id: direct
        DirectDazozevionPanel {}
    }
}
