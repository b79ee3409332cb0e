import QtQuick
import Ostrane.CodeDazozev
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// Connecting by code in both directions: the other computer's is typed in on the left, this one's stands on the right.
Item {
    objectName: "codeDazozevPage"

    FeatureDisabledBanner {
        id: banner
        width: parent.width
    }

    PageContent {
        objectName: "codeDazozevTitle"
        y: banner.height
        width: parent.width
        height: parent.height - y
        title: AppLocalizations.side_bar_quick_dazozev
        scrollable: true

        Item {
            id: panels

            // Where both codes still fit on a line.
            readonly property bool sideBySide: width >= 736
            readonly property real share: sideBySide ? (width - 24) / 2 : width

            width: parent.width
            height: childrenRect.height
            enabled: !CodeDazozevAccess.allDisabled

            CodeDazozevCodeEntryLayout {
                id: entry
                objectName: "codeDazozevCodeEntry"
                width: panels.share
                visible: ObConnsModel.enabled
                codeDazozevDisabled: CodeDazozevAccess.allDisabled
            }
            InboundWidget {
                objectName: "codeDazozevInbound"
                x: panels.sideBySide ? panels.share + 24 : 0
                y: panels.sideBySide || !entry.visible ? 0 : entry.height + 24
                width: panels.share
                visible: active && IbConnsModel.enabled
                CodeDazozevInbound { codeDazozevDisabled: CodeDazozevAccess.allDisabled }
            }
        }
        Rectangle {
            width: panels.width
            height: panels.height
            visible: CodeDazozevAccess.allDisabled && (ObConnsModel.enabled || IbConnsModel.enabled)
            color: Theme.alpha(Theme.colors.surfaceContainerLowest, 0x80)
        }
    }
}
