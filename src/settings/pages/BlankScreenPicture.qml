import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Chooses the picture for the blanked screen, and what else stands on it.
Column {
    id: picture

    required property SettingsCubit settings

    spacing: 8

    BoundParameter {
        id: path
        settings: picture.settings
        name: "BlankScreenImagePath"
        onValueChanged: ServerExtrasService.validateBlankScreenImage(value)
        // Without a picture there is no change to hear of.
        Component.onCompleted: if (value === "") ServerExtrasService.validateBlankScreenImage("")
    }
    BoundParameter {
        id: details
        settings: picture.settings
        name: "BlankScreenDetails"
    }

    Row {
        x: 12
        objectName: "blankImageField"
        width: parent.width - x
        spacing: 12

        AlternativeButton {
            id: browse
            objectName: "blankImageBrowseButton"
            eventName: "browseBlankImage"
            text: AppLocalizations.privacy_blank_image_browse
            onTapped: ServerExtrasService.chooseImage(picture.settings)
        }
        LumoText {
            objectName: "blankImageFilename"
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, parent.width - browse.width - 56)
            visible: path.value !== ""
            elide: Text.ElideRight
            text: Formats.fileNameFromPath(path.value)
            textStyle: Theme.typography.bodySmall()
        }
        Clickable {
            objectName: "removeBlankImage"
            anchors.verticalCenter: parent.verticalCenter
            visible: path.value !== "" && !path.isLocked
            tooltip: AppLocalizations.privacy_blank_image_remove
            onTapped: path.write("")

            LumoIcon {
                icon: "deleteOutline"
                size: 20
                color: Theme.colorExt.red
            }
        }
    }

    Row {
        x: 12
        width: parent.width - x
        visible: ServerExtrasService.imageError !== ""
        spacing: 8

        LumoIcon {
            icon: "alertCircleOutline"
            size: 16
            color: Theme.colorExt.red
        }
        LumoText {
            objectName: "blankImageErrorText"
            width: parent.width - 24
            wrapMode: Text.Wrap
            text: ServerExtrasService.imageError
            textStyle: Theme.typography.bodySmall()
            color: Theme.colors.error
        }
    }

    Column {
        objectName: "blankScreenShowDazozevionDetails"
        width: parent.width
        visible: details.exists

        SettingsCheckbox {
            width: parent.width
            settings: picture.settings
            paramName: "BlankScreenDetails"
            text: AppLocalizations.privacy_show_connection_details
            analyticsName: "showDazozevionDetails"
        }
        LumoText {
            // Below the box's label.
            x: 40
            width: parent.width - x
            wrapMode: Text.Wrap
            text: AppLocalizations.privacy_show_connection_details_note
            textStyle: Theme.typography.bodySmall(12)
            color: Theme.colors.onSurfaceVariant
        }
    }
}
