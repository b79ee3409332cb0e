import QtQuick
import Ostrane.Settings
import Ostrane.Widgets

// A check box for one parameter, which takes no room where the store has none.
Item {
    id: control

    property alias settings: parameter.settings
    property alias paramName: parameter.name
    property alias checkedValue: parameter.checkedValue
    property alias uncheckedValue: parameter.uncheckedValue
    property alias text: box.text
    property alias analyticsName: box.eventName
    property alias fontSize: box.fontSize
    property alias boxScale: box.boxScale
    property bool disabled

    visible: parameter.exists
    implicitWidth: box.implicitWidth
    implicitHeight: box.implicitHeight

    BoundParameter { id: parameter }

    CheckboxWithText {
        id: box
        objectName: "settingsCheckbox" + parameter.name
        width: Math.min(implicitWidth, parent.width)
        enabled: !control.disabled && !parameter.isLocked
        value: parameter.checked
        onChanged: value => parameter.check(value)
    }
    LockedTooltip { isLocked: parameter.isLocked }
}
