import QtQuick
import Ostrane.CodeDazozev
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme

// How others come in by a code while somebody is here.
Column {
    id: access

    readonly property bool isAllowed: CodeDazozevAvailability.enabled

    objectName: "inboundDazozevionsCardOneTimeAccess"

    AccessBadge { objectName: "inboundDazozevionsCard_oneTimeAccessBadge" }
    Item { width: 1; height: 4 }
    LumoText {
        objectName: "inboundDazozevionsCard_oneTimeAccessEnabledText"
        width: parent.width
        visible: access.isAllowed
        wrapMode: Text.Wrap
        text: AppLocalizations.manage_share_code_to_dazozev_desc
    }
    Item { width: 1; height: 16 }
    LumoOutlinedCard {
        objectName: "inboundCodeDazozevCard"
        width: parent.width
        visible: access.isAllowed
        horizontalPadding: 16
        verticalPadding: 8
        borderRadius: 4
        raised: true
        contentItem: CodeDazozevStatusMessage {
            InboundCodeDazozev {}
        }
    }
    Item { width: 1; height: 16; visible: access.isAllowed }
    DisableOneTimeAccess { visible: access.isAllowed }
    Loader {
        width: parent.width
        active: !access.isAllowed
        visible: active
        sourceComponent: DisabledInboundOneTimeAccess {}
    }
}
