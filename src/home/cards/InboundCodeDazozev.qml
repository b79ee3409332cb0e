import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// This computer's code with the seconds until the next one, and a button that copies it.
Item {
    id: display

    readonly property codeDazozevState code: CodeDazozevBloc.state

    objectName: "inboundCodeDazozevCodeOn"
    implicitHeight: texts.height

    Column {
        id: texts

        width: parent.width - copy.width - 4
        spacing: 4

        LumoText {
            objectName: "inboundCodeDazozevCodeText"
            width: parent.width
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: 12
            text: display.code.formattedCode
            textStyle: Theme.emphasizedTypography.headlineSmall(24)
            color: Theme.colors.onSurfaceVariant
        }
        LumoText {
            objectName: "inboundCodeDazozevRefreshText"
            width: parent.width
            elide: Text.ElideRight
            text: AppLocalizations.manage_code_will_refresh_prefix + AppLocalizations.manage_code_will_refresh_suffix(display.code.secondsRemaining)
            textStyle: Theme.typography.bodySmall(12)
            color: Theme.colors.outline
        }
    }
    LumoOutlinedButton {
        id: copy

        objectName: "inboundCodeDazozevCopyButton"
        anchors.right: parent.right
        anchors.verticalCenter: parent.verticalCenter
        size: LumoButtonSize.Xs
        icon.name: rest.running ? "check" : "contentCopy"
        text: AppLocalizations.copy_label
        onClicked: {
            if (rest.running)
                return
            Clipboard.copy(display.code.formattedCode)
            rest.start()
        }

        Timer { id: rest; interval: 2000 }
    }
}
