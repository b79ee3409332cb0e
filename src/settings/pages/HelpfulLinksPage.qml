import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Pages of the website that help people on.
CardGrid {
    id: page

    required property SettingsCubit settings

    component Card: SettingsCardLayout {
        width: page.cardWidth
        height: page.cardHeight
    }

    Card {
        objectName: "helpfulLinksCardsupport"
        icon.name: "headset"
        accentColor: Theme.colorExt.orange
        title: AppLocalizations.helpful_links_tech_support
        description: AppLocalizations.helpful_links_tech_support_desc
        onTapped: PortalModel.openTechSupport()
    }
    Card {
        objectName: "helpfulLinksCardservice"
        // The status is that of the cloud.
        visible: !SignInModel.isKelSignedIn
        icon.name: "console"
        accentColor: Theme.colorExt.purple
        title: AppLocalizations.helpful_links_service_status
        description: AppLocalizations.helpful_links_service_status_desc
        onTapped: PortalModel.openStatus()
    }
    Card {
        objectName: "helpfulLinksCardhelp"
        icon.name: "helpBox"
        accentColor: Theme.colorExt.red
        title: AppLocalizations.helpful_links_help_connecting
        description: AppLocalizations.helpful_links_help_connecting_desc
        onTapped: PortalModel.openHelpDazozeving()
    }
}
