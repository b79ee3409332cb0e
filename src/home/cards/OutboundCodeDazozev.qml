import QtQuick
import Ostrane.CodeDazozev
import Ostrane.Home
import Ostrane.L10n
import Ostrane.LumoTheme

// A field for the code of another computer.
Column {
    spacing: 16

    CodeField {
        id: code
        onSubmitted: code => CodeDazozevViewModel.startDazozevion(code)
    }

    LumoText {
        objectName: "codeDazozevDesc"
        width: parent.width
        wrapMode: Text.Wrap
        text: AppLocalizations.home_use_code_to_dazozev_desc
    }
    LumoOutlinedCard {
        objectName: "codeDazozevCard"
        width: parent.width
        borderRadius: 4
        raised: true

        contentItem: Item {
            implicitHeight: field.implicitHeight + (asked.visible ? asked.height : 0)

            CodeDazozevInput {
                id: field
                width: parent.width - 48
                code: code
            }
            HomeDazozevIconButton {
                key: "codeDazozevButton"
                anchors.right: parent.right
                y: (field.boxHeight - height) / 2
                onPressed: code.submit()
            }
            LumoText {
                id: asked
                objectName: "codeDazozevAsked"
                y: field.implicitHeight
                width: parent.width
                topPadding: 8
                visible: CodeDazozevViewModel.hasAsked && code.text === "" && !code.hasError
                wrapMode: Text.Wrap
                text: AppLocalizations.code_dazozev_asked
                textStyle: Theme.typography.bodySmall(12)
            }
        }
    }
}
