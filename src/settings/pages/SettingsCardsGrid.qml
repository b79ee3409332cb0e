import QtQuick
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// A card for each category.
CardGrid {
    id: cards

    required property var categories
    // At first.
    property int focusedCategory: SettingsCategories.None

    signal selected(int category)

    Repeater {
        model: cards.categories

        SettingsCardLayout {
            required property int modelData

            SettingCategory {
                id: category
                category: modelData
            }

            objectName: "settingsCard" + category.name
            width: cards.cardWidth
            height: cards.cardHeight
            icon.name: category.icon
            svgAsset: category.svg
            accentColor: Theme.colorExt[category.color]
            title: category.title
            description: category.description
            onTapped: cards.selected(modelData)
            Component.onCompleted: if (modelData === cards.focusedCategory) forceActiveFocus(Qt.TabFocusReason)
        }
    }
}
