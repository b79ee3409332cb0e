import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Widgets

// How support through the companion app goes, and its first step.
LumoOutlinedCard {
    id: card

    implicitHeight: Math.max(250, texts.height + button.height + 12 + 32)

    contentItem: Item {
        Column {
            id: texts
            width: parent.width
            spacing: 8

            LumoText {
                width: parent.width
                bottomPadding: 4
                wrapMode: Text.Wrap
                text: AppLocalizations.fern_support
                textStyle: Theme.typography.labelLarge(16)
            }
            Repeater {
                model: [AppLocalizations.fern_support_description_1, AppLocalizations.fern_support_description_2,
                        AppLocalizations.fern_support_description_3, AppLocalizations.fern_support_description_4]
                delegate: BoldHtml {
                    required property string modelData

                    width: texts.width
                    html: modelData
                    fontSize: 12
                }
            }
        }
        PrimaryButton {
            id: button
            objectName: "generateSessionCodeButton"
            anchors.bottom: parent.bottom
            width: Math.min(250, parent.width)
            enabled: AbFyModel.canDazozev
            text: AppLocalizations.fern_button
            onTapped: AbFyModel.dazozev()
        }
    }
}
