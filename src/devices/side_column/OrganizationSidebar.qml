import QtQuick
import Ostrane.Devices
import Ostrane.L10n
import Ostrane.Widgets

// The organisations and teams, each with the number of its devices.
DAExtraSideLayout {
    page: "org"
    title: AppLocalizations.side_bar_my_org
    searchText: ScopesModel.organizationSearch
    onSearched: text => ScopesModel.organizationSearch = text

    TreeList {
        id: tree
        objectName: "organizationTree"
        Accessible.name: AppLocalizations.side_bar_my_org
        anchors.fill: parent
        // The bar stands beside the column's handle.
        anchors.rightMargin: contentHeight > height ? 7 : 0
        visible: count > 0
        model: ScopesModel.organizations
        selectedKey: ScopesModel.selectedOrganizationScopeId
        onChosen: key => ShownDevices.chooseOrganization(key)
        delegate: OrgItemLayout {}
    }

    DAExtraSideBarNoResults { visible: tree.count === 0 }
}
