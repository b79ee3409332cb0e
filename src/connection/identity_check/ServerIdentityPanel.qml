import QtQuick
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// Names the other computer; what there is to say of it stands below. What it can be recognised by is shown while the
// pointer is there.
LumoRectangle {
    id: panel

    property string serverName
    // Whether there is anything to say of where it was found.
    property bool showsHost: true
    // Texts, or undefined.
    property var host
    property var catchphrase
    property var signature
    property Component content

    implicitHeight: column.height + 2
    radius: 4
    color: "transparent"
    border.color: Theme.blend(Theme.alpha(Theme.colors.outline, 0x47), Theme.colors.surfaceContainerLowest)

    // Whoever double-clicked a computer often has the pointer here when the page appears, and didn't ask for anything.
    Timer {
        id: appearing
        interval: 500
        running: true
    }

    CustomTooltip {
        message: appearing.running || panel.catchphrase === undefined || panel.signature === undefined ? ""
                 : `${AppLocalizations.security_catchphrase}:\n${panel.catchphrase}\n\n${AppLocalizations.security_signature}:\n${panel.signature}`
    }

    Column {
        id: column
        x: 1
        y: 1
        width: parent.width - 2

        Item {
            objectName: "serverIdentityPanel"
            width: parent.width
            height: 32 + Math.max(48, names.height)

            LumoIcon {
                x: 16
                anchors.verticalCenter: parent.verticalCenter
                icon: "laptop"
                size: 48
                color: Theme.alpha(Theme.colors.outline, 0x52)
            }

            Column {
                id: names
                x: 80
                y: Math.round((parent.height - height) / 2)
                width: parent.width - x - 16

                // One line, or a name with several could pass for findings of ours.
                LumoText {
                    width: parent.width
                    elide: Text.ElideRight
                    maximumLineCount: 1
                    text: panel.serverName
                    textStyle: Theme.typography.displaySmall()
                }
                LumoText {
                    width: parent.width
                    visible: panel.showsHost
                    elide: Text.ElideRight
                    maximumLineCount: 1
                    text: panel.host ?? AppLocalizations.security_server_identity_unknown_host
                    textStyle: Theme.typography.bodySmall()
                    color: Theme.colors.outline
                }
            }
        }

        LumoRectangle {
            width: parent.width
            height: 1
            visible: panel.content !== null
            color: Theme.alpha(Theme.colors.outline, 0x3D)
        }

        Loader {
            width: parent.width
            sourceComponent: panel.content
        }
    }
}
