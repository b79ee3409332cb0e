import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme

// The frame of the application's dialogs: the product's name on top, then the content, then a row of buttons.
// It has the focus itself at first, so that what was being typed as it appeared presses none of its buttons.
LumoDialog {
    id: frame

    property alias productStyle: productName.textStyle
    property real productSpacing: 8
    property real titleBottomPadding: 16
    property real titlePadding: 24

    implicitWidth: Math.min(parent.width - 80, Math.max(280, implicitContentWidth + leftPadding + rightPadding, implicitFooterWidth))
    implicitHeight: Math.min(parent.height - 48, implicitHeaderHeight + implicitContentHeight + topPadding + bottomPadding + implicitFooterHeight)
    closePolicy: T.Popup.NoAutoClose
    // The Tab key goes by the order of the items: first to the content, then to the buttons.
    onAboutToShow: {
        const frame = footer ? footer.parent : null
        if (frame) {
            footer.parent = null
            footer.parent = frame
        }
    }

    background: LumoDialogBackground {
        radius: 4
        color: Theme.colors.surfaceContainerLowest
    }

    header: Item {
        implicitHeight: frame.titlePadding + row.height + frame.titleBottomPadding

        Row {
            id: row
            x: frame.titlePadding
            y: frame.titlePadding
            spacing: frame.productSpacing

            LumoPicture {
                anchors.verticalCenter: parent.verticalCenter
                name: "icn_ostr_logo"
                pictureWidth: 16
            }
            LumoText {
                id: productName
                anchors.verticalCenter: parent.verticalCenter
                text: AppLocalizations.message_dialog_title
            }
        }
    }
}
