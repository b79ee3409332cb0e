import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme

// There are no codes for this computer, which can be changed here.
LumoOutlinedCard {
    objectName: "disabledInboundOneTimeAccess"
    borderRadius: 4
    raised: true

    contentItem: Item {
        implicitHeight: column.height

        Column {
            id: column
            width: parent.width

            LumoText {
                objectName: "disabledInboundOneTimeAccessTitleText"
                width: parent.width
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                text: AppLocalizations.home_one_time_access_disabled_title
                textStyle: Theme.emphasizedTypography.bodyMedium(14)
                color: Theme.colors.onSurfaceVariant
            }
            UnderlinedLink {
                objectName: "disabledInboundOneTimeAccessEnableText"
                anchors.horizontalCenter: parent.horizontalCenter
                text: AppLocalizations.home_enable_one_time_access
                textStyle: Theme.typography.bodyMedium(14)
                onTapped: InboundOneTimeAccess.setEnabled(true)
            }
        }
    }
}
