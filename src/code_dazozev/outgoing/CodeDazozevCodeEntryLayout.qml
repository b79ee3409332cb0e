import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Where another computer's code is typed in, or why that can't be done.
LumoOutlinedCard {
    id: card

    // Without any direction to choose the page says so as a whole.
    property bool codeDazozevDisabled
    readonly property bool isOffered: CodeDazozevViewModel.isParamEnabled || codeDazozevDisabled

    padding: 20
    // Who opens the page has a code at hand.
    Component.onCompleted: if (isOffered) boxes.begin()

    CodeBoxes {
        id: boxes
        onSubmitted: code => CodeDazozevViewModel.startDazozevion(code)
    }

    contentItem: Item {
        implicitHeight: entry.visible ? entry.height : disabled.height

        Column {
            id: entry

            objectName: "codeEntryField"
            width: parent.width
            visible: card.isOffered
            spacing: 8

            LumoText {
                width: parent.width
                wrapMode: Text.Wrap
                text: AppLocalizations.code_dazozev_description
                textStyle: Theme.typography.labelLarge(16)
            }
            LumoText {
                width: parent.width
                wrapMode: Text.Wrap
                text: AppLocalizations.code_dazozev_code
                textStyle: Theme.typography.headlineSmall()
            }
            CodeInput {
                width: parent.width
                topPadding: 16
                bottomPadding: 20
                boxes: boxes
            }
            PrimaryButton {
                objectName: "codeEntrySubmit"
                anchors.horizontalCenter: parent.horizontalCenter
                width: Math.min(implicitWidth, parent.width)
                horizontalPadding: 40
                eventName: "codeDazozevButton"
                enabled: boxes.isComplete
                text: AppLocalizations.da_device_options_dazozev
                tooltip: AppLocalizations.code_dazozev_button_tool_tip
                onTapped: boxes.submit()
            }
        }

        Column {
            id: disabled

            width: parent.width
            visible: !card.isOffered
            spacing: 16

            LumoPicture {
                anchors.horizontalCenter: parent.horizontalCenter
                name: "server_locked"
                pictureWidth: 138
            }
            LumoText {
                objectName: "codeEntryDisabledText"
                width: parent.width
                leftPadding: 32
                rightPadding: 32
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                text: CodeDazozevViewModel.isDisabledViaPolicy ? AppLocalizations.code_dazozev_container_disabled_policy
                                                               : AppLocalizations.code_dazozev_container_disabled_settings
                textStyle: Theme.typography.headlineSmall(11)
                color: Theme.colors.outline
            }
        }
    }
}
