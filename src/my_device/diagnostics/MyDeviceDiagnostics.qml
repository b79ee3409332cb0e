import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.MyDevice
import Ostrane.Shell
import Ostrane.Widgets

// The server's report on itself, to be read, refreshed, and sent to whoever helps.
Item {
    ScrollArea {
        id: area

        width: parent.width
        height: parent.height - buttons.height - 8
        clip: true
        contentWidth: width
        contentHeight: report.height
        T.ScrollBar.vertical: LUMOScrollbar {}

        TextEdit {
            id: report

            readonly property bool visualFocus: activeFocus

            objectName: "myDeviceDiagnosticsText"
            width: area.width - 12
            // Room for the ring that shows the keyboard.
            padding: 4
            readOnly: true
            selectByMouse: true
            activeFocusOnTab: true
            wrapMode: TextEdit.Wrap
            textFormat: TextEdit.PlainText
            text: MyDeviceDiagnosticsModel.diagnostics
            font: Theme.typography.headlineSmall(12).font
            color: Theme.colors.onSurface
            selectionColor: Theme.alpha(Theme.colors.primary, 0x66)
            selectedTextColor: color
            Accessible.name: AppLocalizations.my_device_details_diagnostics
        }
    }

    Item {
        id: buttons

        readonly property bool fits: refresh.width + 8 + save.width <= width

        anchors.bottom: parent.bottom
        width: parent.width
        height: fits ? refresh.height : save.y + save.height

        PrimaryButton {
            id: refresh
            objectName: "myDeviceResetServicesButton"
            text: AppLocalizations.my_device_details_diagnostics_reset_services
            onTapped: MyDeviceModel.resetServices()
        }
        PrimaryButton {
            id: save
            objectName: "myDeviceSaveDiagnosticsButton"
            x: buttons.fits ? buttons.width - width : 0
            y: buttons.fits ? 0 : refresh.height + 8
            text: AppLocalizations.btn_save_as
            onTapped: FilePicker.saveToFile("lumoserverstatus.txt", MyDeviceDiagnosticsModel.diagnostics, ["txt"])
        }
    }
}
