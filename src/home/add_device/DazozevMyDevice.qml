import QtQuick
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// What to do on the other computer.
FocusScope {
    id: view

    signal went(stage: int)

    objectName: "inviteFlowMyDeviceStep"
    focus: true
    Keys.onEscapePressed: went(AddDevice.Stage.WhoseDevice)

    CenteredScrollView {
        anchors.fill: parent

        Column {
            width: Math.min(550, view.width - 48)
            topPadding: 24
            bottomPadding: 24
            spacing: 24

            component Step: Column {
                id: step

                property int number
                property string text
                property string important

                objectName: "inviteFlowMyDeviceStep" + (number - 1)
                width: parent.width
                spacing: 8

                LumoText {
                    width: parent.width
                    text: AppLocalizations.add_device_my_device_step + " " + step.number
                    textStyle: Theme.emphasizedTypography.bodyMedium(14)
                    color: Theme.colors.primary
                }
                LumoText {
                    width: parent.width
                    wrapMode: Text.Wrap
                    text: step.text
                }
                Loader {
                    width: parent.width
                    active: step.important !== ""
                    visible: active
                    sourceComponent: InfoBox { text: step.important }
                }
            }
            component Line: LumoRectangle {
                width: parent.width
                height: 1
                color: Theme.dividerColor
            }

            LumoText {
                width: parent.width
                wrapMode: Text.Wrap
                text: AppLocalizations.add_device_start_adding_devices
                textStyle: Theme.emphasizedTypography.titleMedium(16)
            }
            Step {
                number: 1
                text: AppLocalizations.add_device_my_device_step_1
            }
            Line {}
            Step {
                number: 2
                text: AppLocalizations.add_device_my_device_step_2
                important: AppLocalizations.add_device_my_device_step_2_important_msg
            }
            Line {}
            Step {
                number: 3
                text: AppLocalizations.add_device_my_device_step_3
            }
            LumoOutlinedButton {
                objectName: "inviteFlowMyDeviceBackButton"
                anchors.horizontalCenter: parent.horizontalCenter
                width: 120
                size: LumoButtonSize.Sm
                text: AppLocalizations.btn_back
                foregroundColor: Theme.colors.primary
                borderColor: Theme.colors.outlineVariant
                onClicked: view.went(AddDevice.Stage.WhoseDevice)
            }
        }
    }
}
