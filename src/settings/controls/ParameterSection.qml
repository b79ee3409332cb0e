import QtQuick
import Ostrane.LumoTheme
import Ostrane.Settings

// The controls of one section of the list of parameters, under its title.
Column {
    id: column

    required property SettingsCubit settings
    required property int section
    property alias title: label.text
    property alias titleName: label.objectName

    width: parent ? parent.width : implicitWidth

    LumoText {
        id: label
        width: parent.width
        visible: text !== ""
        bottomPadding: 8
        wrapMode: Text.Wrap
        textStyle: Theme.typography.labelMedium(14)
    }
    Repeater {
        model: ParameterList.in(column.section)
        ParameterControl { settings: column.settings }
    }
}
