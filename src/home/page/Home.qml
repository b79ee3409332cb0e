import QtQuick
import Ostrane.Account
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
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
            textStyle: Theme.emphasizedTextStyles.titleLarge
            text: SignInModel.hasUser ? AppLocalizations.home_welcome_named(SignInModel.user.firstName) : AppLocalizations.home_welcome_title
        }

        LumoText {
            objectName: "homePageWelcomeText"
            width: parent.width
            wrapMode: Text.Wrap
            text: AppLocalizations.home_welcome
        }
    }
}
