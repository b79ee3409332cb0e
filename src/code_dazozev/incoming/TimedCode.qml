import QtQuick
import Ostrane.CodeDazozev
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// This computer's code, the time that it has left, and a button that copies it.
Item {
    id: display

    property bool centred
    property int codeFontSize: 24
    readonly property codeDazozevState code: CodeDazozevBloc.state

    objectName: "codeDisplay"
    implicitWidth: timer.width + 32 + texts.width + copy.width
    implicitHeight: 80

    CircularCountdownProgressIndicator {
        id: timer
        objectName: "codeTimer"
        x: 16
        y: 16
        totalSeconds: 120
        elapsedSeconds: totalSeconds - display.code.secondsRemaining
    }

    Column {
        id: texts

        readonly property real room: display.width - timer.width - 32 - copy.width

        x: timer.width + 32 + (display.centred ? Math.max(0, Math.round((room - width) / 2)) : 0)
        anchors.verticalCenter: parent.verticalCenter

        LumoText {
            text: AppLocalizations.code_dazozev_device_code
            textStyle: Theme.typography.labelSmall(12)
            color: Theme.alpha(Theme.colors.outline, 0xB3)
        }
        LumoText {
            objectName: "codeValue"
            text: display.code.formattedCode
            textStyle: Theme.typography.titleMedium(display.codeFontSize)
        }
    }

    CopyIconButton {
        id: copy
        objectName: "codeDazozevCopyCodeButton"
        x: display.centred ? display.width - width - 8 : texts.x + texts.width
        anchors.verticalCenter: parent.verticalCenter
        iconSize: 18
        tooltip: AppLocalizations.copy_label
        copiedText: display.code.formattedCode
    }
}
