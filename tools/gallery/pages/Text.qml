import QtQuick
import Ostrane.LumoTheme

// The type scale, regular and emphasized, each in its line height.
Column {
    id: page
    spacing: 8

    Repeater {
        model: ["displayLarge", "displayMedium", "displaySmall", "headlineLarge", "headlineMedium", "headlineSmall",
                "titleLarge", "titleMedium", "titleSmall", "bodyLarge", "bodyMedium", "bodySmall", "labelLarge", "labelMedium", "labelSmall"]

        Row {
            id: row
            required property string modelData
            spacing: 24

            Repeater {
                model: [Theme.textStyles, Theme.emphasizedTextStyles]

                LumoText {
                    required property var modelData
                    textStyle: modelData[row.modelData]
                    text: row.modelData + " Äg"

                    Rectangle {
                        anchors.fill: parent
                        z: -1
                        color: Theme.colors.surfaceContainerHigh
                    }
                }
            }
        }
    }
}
