import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// What the host says about the program.
SettingsPageLayout {
    id: page

    required property SettingsCubit settings

    LumoText {
        objectName: "aboutTitle"
        width: parent.width
        wrapMode: Text.Wrap
        text: AboutDlgModel.title
        textStyle: Theme.typography.headlineMedium(28)
    }
    Row {
        width: parent.width
        spacing: 10
        visible: AboutDlgModel.buildInfo !== ""

        LumoText {
            objectName: "aboutBuildInfo"
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, parent.width - 46)
            wrapMode: Text.Wrap
            text: AboutDlgModel.buildInfo
        }
        CopyIconButton {
            objectName: "copyBuildInfoButton"
            copiedText: AboutDlgModel.buildInfo
            tooltip: AppLocalizations.copy_app_build_info
        }
    }
    HtmlText {
        objectName: "aboutText"
        width: parent.width
        html: AboutDlgModel.html
        onLinkPressed: (address, id) => {
            Analytics.pressUnfiltered(id, "aboutLinkClick", null)
            if (address !== "")
                PortalModel.openUrl(address)
        }
    }
}
