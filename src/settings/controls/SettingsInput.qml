import QtQuick
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// Takes the value of one parameter, which is written on Enter and when the field is left. It takes no room where the store
// has none.
Item {
    id: control

    property alias settings: parameter.settings
    property alias paramName: parameter.name
    property alias hint: field.hintText
    // What stands beside it, for those who can't see that.
    property string label
    // Hides the text, as it does for the listed secrets.
    property bool obfuscate
    property bool showDescription
    property string description: parameter.description

    visible: parameter.exists
    implicitWidth: field.implicitWidth + (showDescription ? 24 : 0)
    implicitHeight: 36

    BoundParameter {
        id: parameter
        isSecret: control.obfuscate
    }

    CommittedField {
        id: field
        objectName: "settingsInput" + parameter.name
        Accessible.name: control.label
        width: parent.width - (control.showDescription ? 24 : 0)
        enabled: !parameter.isLocked
        obscureText: parameter.isSecret
        inputFilter: parameter.type === "int" ? InputFilters.integersOnly : undefined
        stored: parameter.text
        onCommitted: text => parameter.writeText(text)
    }
    LockedTooltip { isLocked: parameter.isLocked }
    Loader {
        anchors.right: parent.right
        anchors.verticalCenter: parent.verticalCenter
        active: control.showDescription
        sourceComponent: SettingDescriptionTooltipRegion {
            text: control.description
            isPolicyLocked: parameter.isLocked
            color: Theme.colors.outline
        }
    }
}
