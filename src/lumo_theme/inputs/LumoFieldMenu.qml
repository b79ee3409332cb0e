import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme

// What can be done with the text of a field. The field keeps its selection while the menu is open.
T.Menu {
    id: menu

    required property TextInput field
    readonly property bool hasSelection: field.selectedText !== "" && field.echoMode === TextInput.Normal

    objectName: "lumoFieldMenu"
    implicitWidth: Math.max(160, contentWidth + 2 * padding)
    implicitHeight: contentHeight + 2 * padding
    padding: 4
    margins: 8
    focus: true

    component Entry: T.MenuItem {
        id: entry
        implicitWidth: Math.max(152, implicitContentWidth + 24)
        implicitHeight: 32
        horizontalPadding: 12
        contentItem: LumoLabel {
            text: entry.text
            textStyle: Theme.textStyles.bodyMedium
            color: entry.enabled ? Theme.colors.onSurface : Theme.menuButton.disabledForeground
            centred: false
        }
        background: LumoButtonBackground {
            radius: 4
            color: entry.highlighted ? Theme.alpha(Theme.colors.onSurface, 0x14) : "transparent"
        }
    }

    Entry {
        objectName: "cut"
        text: AppLocalizations.field_cut
        enabled: menu.hasSelection && !menu.field.readOnly
        onTriggered: menu.field.cut()
    }
    Entry {
        objectName: "copy"
        text: AppLocalizations.copy_label
        enabled: menu.hasSelection
        onTriggered: menu.field.copy()
    }
    Entry {
        objectName: "paste"
        text: AppLocalizations.btn_paste
        enabled: menu.field.canPaste && !menu.field.readOnly
        onTriggered: menu.field.paste()
    }
    Entry {
        objectName: "selectAll"
        text: AppLocalizations.field_select_all
        enabled: menu.field.length > 0
        onTriggered: menu.field.selectAll()
    }

    contentItem: ListView {
        implicitWidth: 152
        implicitHeight: contentHeight
        model: menu.contentModel
        currentIndex: menu.currentIndex
        interactive: false
    }

    background: CustomDecoration { withShadow: true }

    Component.onCompleted: field.persistentSelection = true
    onClosed: field.persistentSelection = false
}
