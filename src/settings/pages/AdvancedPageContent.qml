import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// The list of raw parameters, each with its editor.
LumoOutlinedCard {
    id: content

    required property SettingsCubit settings
    required property string resetTooltip
    property bool isWide
    readonly property string filter: settings.filterString

    // Once the rows are those that were searched for.
    onFilterChanged: Qt.callLater(list.positionViewAtBeginning)

    borderRadius: 12
    padding: 0

    contentItem: Item {
        ScrollingList {
            id: list
            objectName: "advancedParamList"
            anchors.fill: parent
            anchors.margins: 1
            clip: true
            visible: !parameters.isEmpty
            // A current row would take the keyboard from the others whenever it moves.
            currentIndex: -1
            model: AdvancedParameters {
                id: parameters
                settings: content.settings
            }
            delegate: SettingAdvanced {
                width: list.width
                settings: content.settings
                resetTooltip: content.resetTooltip
                isWide: content.isWide
            }
            T.ScrollBar.vertical: LUMOScrollbar {}
        }

        Loader {
            anchors.centerIn: parent
            active: parameters.isEmpty && !content.settings.isLoading
            sourceComponent: Row {
                objectName: "advancedEmptyState"
                spacing: 24

                LumoPicture { name: "empty" }
                LumoText {
                    anchors.verticalCenter: parent.verticalCenter
                    text: AppLocalizations.advanced_no_parameters_found
                    textStyle: Theme.typography.labelSmall(11)
                    color: Theme.colors.outlineVariant
                }
            }
        }
    }
}
