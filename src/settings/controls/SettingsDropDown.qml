import QtQuick
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Offers the values of one parameter. It takes no room where the store has none.
Item {
    id: control

    property alias settings: parameter.settings
    property alias paramName: parameter.name
    readonly property alias exists: parameter.exists
    property alias isRaw: parameter.isRaw
    // What stands beside it, for those who can't see that.
    property string label
    property string description
    property alias decorated: menu.showDecoration
    property alias dropDownColor: menu.backgroundColor
    property alias textStyle: menu.textStyle
    readonly property alias value: parameter.value
    // What the store allows, unless its owner offers something else.
    readonly property var allowedItems: parameter.items
    property alias items: menu.items
    property alias text: menu.text
    // Writes at once unless its owner has something to do before that.
    property var choose: value => parameter.write(value)

    visible: parameter.exists
    implicitWidth: menu.implicitWidth
    implicitHeight: 36

    BoundParameter { id: parameter }

    DropDownMenu {
        id: menu
        objectName: "settingsDropDown" + parameter.name
        Accessible.name: control.label || text
        width: parent.width
        height: parent.height
        enabled: !parameter.isLocked
        items: parameter.items
        value: parameter.value
        trailing: control.description !== "" ? explanation : null
        onSelected: (index, value) => Analytics.press(menu, parameter.name + "-" + items[index].text, "", () => control.choose(value))

        SettingDescriptionTooltipRegion {
            id: explanation
            visible: control.description !== ""
            text: control.description
            isPolicyLocked: parameter.isLocked
            color: Theme.colors.outline
        }
    }
    LockedTooltip { isLocked: parameter.isLocked }
}
