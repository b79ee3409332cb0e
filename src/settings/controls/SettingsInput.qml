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
        onTold: if (field.text !== value) field.replaceText(value)
    }

    InputTextField {
        id: field
        objectName: "settingsInput" + parameter.name
        width: parent.width - (control.showDescription ? 24 : 0)
        enabled: !parameter.isLocked
        obscureText: parameter.isSecret
        inputFilter: parameter.type === "int" ? InputFilters.integersOnly : undefined
        onEdited: text => parameter.edit(text)
        onSubmitted: text => parameter.commit(text)
        onFocusLost: text => parameter.commit(text)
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
