import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// Gives the code that is to be read to somebody who wants help, until they have typed it.
Rectangle {
    id: page

    objectName: "fernWindow"
    color: Theme.colors.surfaceContainerLow
    Component.onCompleted: FernModel.openPage()

    Column {
        id: column

        readonly property real contentHeight: logo.height + picture.height + texts.height + code.height + cancel.height + powered.height + 50

        width: parent.width
        spacing: Math.max(4, (page.height - contentHeight) / 7)
        topPadding: spacing

        LumoPicture {
            id: logo
            anchors.horizontalCenter: parent.horizontalCenter
            name: "ostrane_logo"
            pictureWidth: 152
        }
        LumoPicture {
            id: picture
            anchors.horizontalCenter: parent.horizontalCenter
            name: "fern_info"
            pictureWidth: 203
        }
        Column {
            id: texts
            width: parent.width
            spacing: 10

            LumoText {
                width: parent.width
                horizontalAlignment: Text.AlignHCenter
                text: AppLocalizations.fern_provide_support
                textStyle: Theme.typography.headlineLarge()
            }
            LumoText {
                x: 16
                width: parent.width - 32
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                text: AppLocalizations.fern_give_code_to_end_user
                textStyle: Theme.typography.headlineSmall()
            }
        }
        FernCode {
            id: code
            anchors.horizontalCenter: parent.horizontalCenter
        }
        PrimaryButton {
            id: cancel
            objectName: "fernCancelButton"
            anchors.horizontalCenter: parent.horizontalCenter
            width: 296
            height: 34
            text: AppLocalizations.btn_cancel
            onTapped: FernModel.cancel()
        }
        LumoText {
            id: powered
            width: parent.width
            topPadding: 20
            horizontalAlignment: Text.AlignHCenter
            text: AppLocalizations.fern_powered_by
            textStyle: Theme.typography.labelSmall()
            color: Theme.colors.outline
        }
    }
}
