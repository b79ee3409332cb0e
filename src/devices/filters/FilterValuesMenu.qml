import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// The values of a filter. Those for the name are typed here; for others the host offers some, which the field narrows. It
// stays in sight when they scroll.
Item {
    id: menu

    required property DeviceFilter filter
    required property real maximumHeight
    readonly property bool isTyped: filter.option === FilterOption.Name

    implicitWidth: filter.option === FilterOption.Status ? 110 : 186
    implicitHeight: field.height + entries.height

    Loader {
        id: field
        active: menu.filter.option !== FilterOption.Status
        visible: active
        focus: active
        width: parent.width
        sourceComponent: FilterTextField {
            objectName: ["filterName", "", "filterOs", "filterVersion"][menu.filter.option]
            icon: menu.isTyped ? "pencil" : "magnify"
            hintText: menu.isTyped ? AppLocalizations.da_filter_edit : AppLocalizations.da_filter_search
            typingArea: menu
            onSubmitted: text => {
                if (menu.isTyped && text !== "") {
                    menu.filter.toggleValue(text)
                    input.clear()
                }
            }
            Component.onCompleted: input.forceActiveFocus()
        }
    }

    VerticalScrollView {
        id: entries
        y: field.height
        width: parent.width
        maximumHeight: menu.maximumHeight - y
        Keys.onDownPressed: MenuKeys.move(menu, true)
        Keys.onUpPressed: MenuKeys.move(menu, false)

        Repeater {
            model: FilterValuesModel {
                filter: menu.filter
                searchText: (field.item as FilterTextField)?.text ?? ""
            }

            DropDownMenuItem {
                id: entry

                required property int index
                required property string value
                required property bool isApplied
                readonly property Item remove: LumoFieldButton {
                    objectName: "removeFilterValue"
                    padding: 4
                    size: 12
                    icon.name: "closeCircle"
                    Accessible.name: AppLocalizations.btn_remove
                    color: Theme.colors.primaryContainer
                    onClicked: {
                        // Whoever takes a value away types another.
                        field.forceActiveFocus()
                        menu.filter.removeValue(entry.value)
                    }
                }

                required text
                objectName: menu.filter.option === FilterOption.Status ? "filterStatus" + value.charAt(0).toUpperCase() + value.slice(1) + "Btn" : "filterValue_" + index
                closesMenu: false
                selected: isApplied
                leading: menu.isTyped ? remove : null
                onTapped: menu.filter.toggleValue(value)
            }
        }
    }
}
