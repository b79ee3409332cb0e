import QtQuick
import Ostrane.Connection
import Ostrane.L10n
import Ostrane.LumoTheme

// One finding of an identity check with its explanation. Where it can be closed, its owner says whether it is open, and
// hears `toggled`.
Column {
    id: section

    property string title
    property alias icon: finding.icon
    property alias iconColor: finding.color
    property bool expandable
    property bool expanded: true
    // The automation key of what opens and closes it.
    property string headerName
    default property alias content: body.data

    signal toggled()

    padding: 8

    LumoPressable {
        objectName: section.headerName
        width: section.width - 16
        implicitHeight: implicitContentHeight + 16
        padding: 8
        enabled: section.expandable
        text: section.title
        accessibleRole: section.expandable ? Accessible.Button : Accessible.StaticText
        Accessible.description: section.expandable ? details.text : ""
        onClicked: section.toggled()

        contentItem: Item {
            implicitHeight: finding.height

            DazozevionWarningTitle {
                id: finding
                width: section.expandable ? details.x - 16 : parent.width
                text: section.title
            }
            LumoText {
                id: details
                anchors.right: arrow.left
                anchors.rightMargin: 4
                anchors.verticalCenter: parent.verticalCenter
                visible: section.expandable
                text: section.expanded ? AppLocalizations.security_hide_details : AppLocalizations.security_show_details
                textStyle: Theme.typography.bodySmall()
                color: Theme.colors.primary
            }
            LumoIcon {
                id: arrow
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter
                visible: section.expandable
                icon: section.expanded ? "chevronUp" : "chevronDown"
                size: 24
                color: Theme.colors.primary
            }
        }
    }

    Column {
        id: body
        width: section.width - 16
        visible: section.expanded
        topPadding: section.expandable ? 8 : 0
        bottomPadding: 8
        leftPadding: 8
    }
}
