import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// Lets people choose a file or a folder where the desktop has no dialog for that.
LumoTitledAlertDialog {
    id: dialog

    required property FileBrowser browser
    // In a low window the files get less of it, so that the rest doesn't scroll away from them.
    readonly property real roomForFiles: parent.height - 48 - implicitHeaderHeight - bottomPadding - implicitFooterHeight
                                         - heading.height - place.height - 24 - (fileName.visible ? fileName.height + 12 : 0)

    title: browser.title
    contentAreaWidth: 480
    closePolicy: T.Popup.CloseOnEscape
    // Who asked may be waiting to hear that nothing was chosen.
    Component.onDestruction: browser.destroy()

    Connections {
        target: dialog.browser
        function onClosed() { dialog.close() }
        function onReplaceAsked(fileName: string) {
            MessageDialogs.show(dialog.contentItem, {
                type: MessageType.Question,
                message: AppLocalizations.file_replace_question(fileName)
            }, result => {
                if (result === MessageResult.Yes)
                    dialog.browser.replace()
            })
        }
    }

    Column {
        width: parent.width
        spacing: 12

        LumoText {
            id: heading
            text: dialog.title
            textStyle: Theme.typography.labelLarge(16)
        }
        Row {
            id: place
            width: parent.width
            spacing: 8
            LumoIconButton {
                objectName: "fileBrowserUpButton"
                icon.name: "arrowUp"
                text: AppLocalizations.btn_back
                iconColor: Theme.colors.onSurfaceVariant
                radius: 4
                onClicked: dialog.browser.goUp()
            }
            LumoText {
                width: parent.width - 40
                height: 32
                verticalAlignment: Text.AlignVCenter
                elide: Text.ElideLeft
                text: dialog.browser.folder
                textStyle: Theme.typography.bodySmall()
            }
        }
        Rectangle {
            width: parent.width
            height: Math.max(104, Math.min(240, dialog.roomForFiles))
            radius: 4
            color: Theme.colors.surfaceContainerLow

            ScrollingList {
                id: list
                anchors.fill: parent
                anchors.margins: 4
                activeFocusOnTab: true
                model: dialog.browser
                T.ScrollBar.vertical: LUMOScrollbar {}
                delegate: CustomMenuItemButton {
                    id: entry

                    required property int index
                    required property string name
                    required property bool isFolder
                    readonly property bool chosen: !isFolder && name === dialog.browser.fileName

                    objectName: "fileBrowserRow" + index
                    width: list.width - 12
                    minimumHeight: 32
                    leftPadding: 36
                    text: name
                    textStyle: Theme.typography.bodySmall()
                    recorded: false
                    closesMenu: false
                    onTapped: dialog.browser.open(index)

                    LumoIcon {
                        parent: entry.background
                        x: 8
                        anchors.verticalCenter: parent.verticalCenter
                        icon: entry.isFolder ? "folder" : entry.chosen ? "fileCheck" : "fileOutline"
                        size: 18
                        color: entry.chosen ? Theme.colors.primary : Theme.colors.onSurfaceVariant
                    }
                }
            }
        }
        InputTextField {
            id: fileName
            objectName: "fileBrowserName"
            width: parent.width
            value: dialog.browser.fileName
            errorText: dialog.browser.canAccept || value === "" ? "" : AppLocalizations.side_bar_favorites_text_field_invalid
            visible: dialog.browser.saving
            focus: visible
            // What is typed replaces the name, and leaves its ending.
            Component.onCompleted: input.select(0, Math.max(0, value.lastIndexOf(".")))
            onEdited: text => dialog.browser.fileName = text
            onSubmitted: if (dialog.browser.canAccept) dialog.browser.accept()
        }
    }

    actions: [
        AlternativeButton {
            objectName: "fileBrowserCancelButton"
            text: AppLocalizations.btn_cancel
            onTapped: dialog.close()
        },
        PrimaryButton {
            objectName: "fileBrowserAcceptButton"
            text: AppLocalizations.btn_ok
            enabled: dialog.browser.canAccept
            onTapped: dialog.browser.accept()
        }
    ]
}
