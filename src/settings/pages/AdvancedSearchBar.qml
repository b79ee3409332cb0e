import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// Searches the raw parameters by name, and writes one that is typed as "name=value".
Row {
    id: bar

    required property SettingsCubit settings

    spacing: 8

    ParameterSearch {
        id: search
        settings: bar.settings
        onChanged: if (field.text !== text) field.replaceText(text)
    }

    InputTextField {
        id: field
        objectName: "settingsAdvancedSearchBar"
        width: 224
        hintText: AppLocalizations.search_hint
        obscureText: search.isSecret
        onEdited: text => search.edit(text)
    }

    Loader {
        anchors.verticalCenter: parent.verticalCenter
        active: search.isAssignment
        visible: active
        sourceComponent: AppButton {
            objectName: "setHiddenParameterButton"
            width: 29
            height: 29
            padding: 0
            text: AppLocalizations.set_parameter("")
            tooltip: search.resultText
            backgroundColor: search.result === undefined ? Theme.colors.primaryContainer
                                                         : search.result ? Theme.colorExt.green : Theme.colorExt.red
            onTapped: search.assign()
            onTooltipChanged: LumoTooltips.toggle(this, tooltip, hovered && tooltip !== "", true)

            contentItem: Item {
                LumoIcon {
                    anchors.centerIn: parent
                    icon: search.result === false ? "close" : "check"
                    size: 16
                    color: Theme.colors.onPrimaryContainer
                }
            }
            Behavior on backgroundColor { ColorAnimation { duration: 300 } }
        }
    }
}
