import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// The table's columns: a press shows or hides one, a drag puts it into another place.
CustomMenu {
    offset: 8
    rightToLeft: true
    minimumWidth: 172
    maximumWidth: minimumWidth

    Column {
        id: columns
        width: parent.width

        Repeater {
            model: DeviceAccessListViewModel.columnChoice

            DropDownMenuItem {
                id: entry

                required property int index
                required property int option
                required property string title
                required property bool isOffered
                required property bool isSelected
                property bool wasDragged

                objectName: "listOptionMenuItem" + index
                visible: isOffered
                closesMenu: false
                minimumHeight: 27
                text: title
                selected: isSelected
                onPressed: wasDragged = false
                onTapped: if (!wasDragged) DeviceAccessListViewModel.setSelectedOptions(option)
                // While it's pressed, the column goes wherever the pointer is.
                onPressYChanged: {
                    const other = columns.childAt(1, y + pressY)
                    if (!other || other === entry)
                        return
                    wasDragged = true
                    DeviceAccessListViewModel.updateOptionsOrder(index, other.index + (other.index > index ? 1 : 0))
                    columns.forceLayout()
                }
            }
        }
    }

    DropDownMenuItem {
        objectName: "resetListOptions"
        recorded: false
        closesMenu: false
        text: AppLocalizations.btn_reset_to_default
        trailingIcon: "refresh"
        trailingIconColor: Theme.colors.outline
        onTapped: DeviceAccessListViewModel.resetOptions()
    }
}
