import QtQuick
import Ostrane.LumoTheme
import Ostrane.Settings

// Whether remote computers print here.
SettingsPageLayout {
    id: page

    required property SettingsCubit settings

    visible: printing.exists
    Component.onCompleted: PrintingService.requestPrintingInfo()

    BoundParameter {
        id: printing
        settings: page.settings
        name: "EnableRemotePrinting"
    }

    ParameterSection {
        settings: page.settings
        section: ParameterSections.SharedPrinter
    }
    LumoText {
        objectName: "outPrintingInfoText"
        width: parent.width
        wrapMode: Text.Wrap
        text: printing.isOn ? PrintingService.infoText : PrintingService.disabledText
        textStyle: Theme.typography.bodySmall()
    }
}
