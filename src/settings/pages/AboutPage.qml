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

        TextEdit {
            readonly property bool visualFocus: activeFocus

            objectName: "aboutBuildInfo"
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, parent.width - 46)
            // Room for the ring that shows the keyboard.
            padding: 4
            leftPadding: 2
            readOnly: true
            selectByMouse: true
            activeFocusOnTab: true
            wrapMode: TextEdit.Wrap
            textFormat: TextEdit.PlainText
            text: AboutDlgModel.buildInfo
            font: Theme.typography.bodyMedium(14).font
            color: Theme.colors.onSurface
            selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
            selectedTextColor: color
            Accessible.name: text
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
