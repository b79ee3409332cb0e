import QtQuick
import Ostrane.LumoTheme

// Says that there is nothing to see.
Item {
    id: panel

    property string picture
    property string text

    Column {
        anchors.centerIn: parent
        width: parent.width
        spacing: 25

        LumoPicture {
            anchors.horizontalCenter: parent.horizontalCenter
            name: panel.picture
        }
        LumoText {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            text: panel.text
            textStyle: Theme.typography.labelSmall()
            color: Theme.colors.outline
        }
    }
}
