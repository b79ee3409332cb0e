import QtQuick
import Ostrane.Account
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// The head of the devices page: what is listed, and whether the list is still being made.
Column {
    id: bar

    spacing: 8

    Item {
        width: parent.width
        height: Math.max(28, title.height, end.height)

        OverflowText {
            id: title
            objectName: "deviceAccessScreenTitle"
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, parent.width - end.width - state.width - 32)
            text: DeviceAccessPageModel.title
            textStyle: Theme.emphasizedTypography.titleLarge(22)
        }

        Loader {
            id: state
            x: title.width + 12
            anchors.verticalCenter: parent.verticalCenter
            active: DeviceAccessPageModel.showSessionRefresh || DeviceAccessModel.isBusy
            sourceComponent: DeviceAccessPageModel.showSessionRefresh ? refresh : busy
        }

        AddDeviceButton {
            id: end
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
        }
    }

    Loader {
        width: parent.width
        active: DeviceAccessPageModel.showOrgPageName
        visible: active
        sourceComponent: LumoText {
            wrapMode: Text.Wrap
            text: AppLocalizations.da_device_list_active_scope_subtitle
            textStyle: Theme.typography.headlineSmall()
        }
    }

    Component {
        id: busy
        BuildingCacheIndicator { showText: bar.width > 600 }
    }

    Component {
        id: refresh
        PrimaryButton {
            id: refreshButton
            objectName: "kelManualSessionRefreshBtn"
            height: 24
            width: Math.min(250, implicitWidth)
            text: AppLocalizations.refresh_btn
            fontSize: 11
            tooltip: AppLocalizations.kel_session_refresh_tooltip
            tooltipDirection: TooltipDirection.Down
            onTapped: SignInModel.refreshKelSession()
            contentItem: LumoLabel {
                icon: "refresh"
                iconSize: 16
                text: refreshButton.text
                textStyle: refreshButton.textStyle
                color: refreshButton.foregroundColor
            }
        }
    }
}
