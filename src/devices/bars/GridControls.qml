import QtQuick
import Ostrane.Devices
import Ostrane.L10n

// How the devices' cards are shown.
Row {
    spacing: 8

    GridDisplayOptions {}
    Row {
        BarButton {
            objectName: "zoomOutButton"
            enabled: DeviceAccessGridViewModel.canDecreaseZoom
            icon.name: "magnifyMinus"
            text: AppLocalizations.da_grid_zoom_out
            onTapped: DeviceAccessGridViewModel.decreaseZoom()
        }
        BarButton {
            objectName: "zoomInButton"
            enabled: DeviceAccessGridViewModel.canIncreaseZoom
            icon.name: "magnifyPlus"
            text: AppLocalizations.da_grid_zoom_in
            onTapped: DeviceAccessGridViewModel.increaseZoom()
        }
    }
    ViewOptionSelector {}
}
