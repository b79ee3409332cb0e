import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme

// What people should know before they let a stranger in.
Rectangle {
    implicitHeight: texts.height + 32
    radius: 4
    color: Theme.alpha(Theme.colors.primaryContainer, 0x1A)

    Column {
        id: texts

        x: 16
        y: 16
        width: parent.width - 32
        spacing: 8

        LumoPicture {
            name: "ostrane_logo"
            pictureHeight: 24
        }
        Item { width: 1; height: 1 }
        LumoText {
            width: parent.width
            wrapMode: Text.Wrap
            text: AppLocalizations.code_dazozev_query_fraud_title
            textStyle: Theme.typography.labelLarge(14)
        }
        LumoText {
            width: parent.width
            wrapMode: Text.Wrap
            text: AppLocalizations.code_dazozev_query_fraud_body
            textStyle: Theme.typography.headlineSmall(10)
        }
    }
}
