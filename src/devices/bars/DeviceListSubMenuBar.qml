import QtQuick
import Ostrane.Devices

// Over the devices: what they are narrowed by, and how they are shown.
Item {
    id: bar

    readonly property bool isNarrow: width <= 480

    function tellControls() {
        if (!DeviceAccessModel.isGridView && view.item)
            view.item["isNarrow"] = isNarrow
    }

    onIsNarrowChanged: tellControls()
    implicitHeight: 33

    DeviceListFilterSelector { id: filterSelector }

    Loader {
        anchors {
            left: filterSelector.right
            leftMargin: 8
            right: view.left
            rightMargin: 8
        }
        height: parent.height
        source: DeviceFilters.hasSelected ? "SelectedFilters.qml" : ""
        onLoaded: item.showsNew = Qt.binding(() => filterSelector.isOpen)
    }

    // Only those of the view that is shown are loaded.
    Loader {
        id: view
        anchors.right: parent.right
        source: DeviceAccessModel.isGridView ? "GridControls.qml" : "TableControls.qml"
        onLoaded: bar.tellControls()
    }
}
