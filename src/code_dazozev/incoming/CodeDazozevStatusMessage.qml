import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Widgets

// This computer's code, which is the content, or what keeps it away.
Item {
    id: message

    readonly property codeDazozevState code: CodeDazozevBloc.state
    default property Component display

    implicitHeight: code.hasCode ? shown.height : code.hasError ? failure.height : waiting.height

    Loader {
        id: shown
        width: message.width
        active: message.code.hasCode
        sourceComponent: message.display
    }

    LumoText {
        id: waiting

        readonly property bool outOfFocus: message.code.isOn && message.code.awaitsFocus

        objectName: outOfFocus ? "inboundCodeDazozevOutOfFocusText" : "inboundCodeDazozevWaitingText"
        width: parent.width
        visible: !message.code.hasCode && !message.code.hasError
        topPadding: 16
        bottomPadding: 16
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        text: outOfFocus ? AppLocalizations.home_this_device_code_conn_out_of_focus : AppLocalizations.home_this_device_code_conn_waiting_for_code
        textStyle: Theme.emphasizedTypography.bodyMedium(14)
        color: Theme.colors.onSurfaceVariant
    }

    Column {
        id: failure

        objectName: "inboundCodeDazozevErrorState"
        width: parent.width
        visible: message.code.hasError
        topPadding: 16
        bottomPadding: 16

        LumoText {
            objectName: "inboundCodeDazozevErrorText"
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            text: AppLocalizations.home_this_device_code_conn_generate_error
            textStyle: Theme.emphasizedTypography.bodyMedium(14)
            color: Theme.colors.onSurfaceVariant
        }
        Clickable {
            id: link
            objectName: "inboundCodeDazozevTryAgainButton"
            anchors.horizontalCenter: parent.horizontalCenter
            accessibleRole: Accessible.Link
            onTapped: {
                if (ServerStartStopService.isRunning)
                    CodeDazozevBloc.toggleOnOff()
                else
                    turningOn.active = true
            }

            LumoText {
                text: AppLocalizations.home_this_device_code_conn_try_again
                textStyle: Theme.typography.bodyMedium(14)
                font.underline: true
                color: Theme.colors.primary
            }
        }
    }

    Loader {
        id: turningOn
        active: false
        sourceComponent: CodeDazozevTurnOnMyDeviceDialog {
            visible: true
            onAccepted: MyDeviceModel.toggleMyDevice()
            onClosed: turningOn.active = false
        }
    }
}
