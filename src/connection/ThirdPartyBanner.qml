import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Tells those whose other computer runs another maker's server that there is a safer one.
Rectangle {
    id: banner

    property string downloadPage: "https://www.ostrane.example/download"

    objectName: "securityWarningThirdPartyBanner"
    implicitHeight: 16 + row.height
    color: Theme.alpha(Theme.colors.inversePrimary, 0x33)

    Row {
        id: row
        anchors.centerIn: parent
        spacing: 8

        LumoText {
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, banner.width - 24 - link.width)
            elide: Text.ElideRight
            text: AppLocalizations.security_third_party_banner
            textStyle: Theme.typography.bodySmall()
        }
        LinkedText {
            id: link
            objectName: "securityWarningLearnMore"
            anchors.verticalCenter: parent.verticalCenter
            linksUnderlined: false
            linkColor: Theme.colors.primary
            textStyle: Theme.typography.bodySmall()
            parts: [{text: AppLocalizations.server_status_learn_more, url: banner.downloadPage}]
        }
    }

    LumoRectangle {
        anchors.bottom: parent.bottom
        width: parent.width
        height: 1
        color: Theme.alpha(Theme.colors.inversePrimary, 0x80)
    }
}
