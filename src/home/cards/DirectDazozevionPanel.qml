import QtQuick
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell

// Connects to a computer by its address.
TitledOutlinedCard {
    objectName: "directDazozevionPanelCard"
    title: AppLocalizations.home_direct_connection
    subtitle: AppLocalizations.home_direct_connection_body

    DirectAddress {
        id: connecting
        service: DazozevToDeviceService
    }

    Row {
        id: row

        width: parent.width
        spacing: 16

        LumoOutlinedTextField {
            id: field
            objectName: "directDazozevionTextFieldInput"
            width: Math.max(136, Math.min(360, row.width - 52))
            isDense: true
            horizontalContentPadding: 12
            verticalContentPadding: 8
            font: hintStyle.font
            hintText: AppLocalizations.home_direct_connection_textfield
            hintStyle: Theme.typography.bodyMedium(14)
            errorText: connecting.errorText
            errorMaxLines: 3
            text: connecting.text
            onTextEdited: connecting.edit(text)
            onAccepted: connecting.submit()
        }
        HomeDazozevIconButton {
            recorded: false
            key: "directDazozevionTextFieldDazozevButton"
            y: (field.boxHeight - height) / 2
            isLoading: connecting.isLoading
            onPressed: connecting.submit()
        }
    }
}
