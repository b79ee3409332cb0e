import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.Widgets

// The teams with their groups.
DAExtraSideLayout {
    page: "groups"
    title: AppLocalizations.side_bar_groups
    searchText: ScopesModel.groupsSearch
    onSearched: text => ScopesModel.groupsSearch = text

    TreeList {
        id: tree
        objectName: "groupsTree"
        Accessible.name: AppLocalizations.side_bar_groups
        anchors.fill: parent
        // The bar stands beside the column's handle.
        anchors.rightMargin: contentHeight > height ? 7 : 0
        visible: count > 0
        model: ScopesModel.groups
        selectedKey: ScopesModel.selectedGroupKey
        onChosen: key => ShownDevices.chooseGroup(key)
        delegate: GroupItemLayout {
            objectName: isAll ? "groupsSidebarAllDevices" : "groupItem_" + value.id
        }
    }

    DAExtraSideBarNoResults { visible: tree.count === 0 && ScopesModel.groupsSearch !== "" }
}
