import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// Stands in place of the devices of a team that the user may not see, and says why.
CenteredScrollView {
    id: placeholder

    readonly property bool needsTwoSteps: DeviceAccessPageModel.placeholder === DeviceAccessPageModel.TwoStepVerification

    Column {
        width: Math.min(480, placeholder.width)
        spacing: 8

        // In the smallest window the words need its place.
        LumoPicture {
            anchors.horizontalCenter: parent.horizontalCenter
            visible: placeholder.height >= 240
            name: "server_locked"
        }

        LumoText {
            objectName: "restrictedTeamTitle"
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            textStyle: Theme.typography.labelLarge(14)
            color: Theme.colors.outline
            text: placeholder.needsTwoSteps ? AppLocalizations.da_m2fa_placeholder_title : AppLocalizations.da_restricted_placeholder_title
        }

        LumoText {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            textStyle: Theme.typography.labelSmall(14)
            color: Theme.colors.outline
            text: placeholder.needsTwoSteps ? AppLocalizations.da_m2fa_placeholder_desc : AppLocalizations.da_restricted_placeholder_desc
        }

        LinkedText {
            objectName: "restrictedTeamLink"
            anchors.horizontalCenter: parent.horizontalCenter
            linksUnderlined: false
            linkColor: Theme.colors.primary
            textStyle: Theme.emphasizedTypography.labelMedium(12)
            parts: [{
                id: "",
                text: placeholder.needsTwoSteps ? AppLocalizations.da_m2fa_placeholder_link : AppLocalizations.da_restricted_placeholder_link
            }]
            onActivated: placeholder.needsTwoSteps ? PortalModel.openMandatory2faHelp() : PortalModel.openPortal()
        }
    }
}
