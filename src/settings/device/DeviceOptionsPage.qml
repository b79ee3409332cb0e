import QtQuick
import QtQuick.Templates as T
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// How a computer's picture looks, and what of the keyboard and mouse goes to it.
VerticalScrollView {
    id: page

    required property SettingsCubit settings

    spacing: 12
    enabled: settings.isKnown
    T.ScrollBar.vertical: LUMOScrollbar {
        // Beside the cards.
        parent: page.parent
        x: page.width + 4
        height: page.height
    }

    component Title: LumoText {
        textStyle: Theme.typography.labelMedium(13)
    }
    component Choice: DeviceSettingsRow {
        id: choice

        property alias menuName: menu.objectName
        property alias items: menu.items
        property alias value: menu.value
        property alias text: menu.text
        property bool isLocked

        signal selected(int index, string value)

        controlWidth: 192

        DropDownMenu {
            id: menu
            width: parent.width
            enabled: !choice.isLocked
            Accessible.name: choice.label
            textStyle: Theme.typography.headlineSmall()
            onSelected: (index, value) => choice.selected(index, value ?? "")
        }
        LockedTooltip { isLocked: choice.isLocked }
    }

    BoundParameter {
        id: quality
        settings: page.settings
        name: "Quality"
    }
    ViewOnly {
        id: viewOnly
        settings: page.settings
    }
    DeviceScaling {
        id: scaling
        settings: page.settings
        device: ConnDeviceService
    }

    Title { text: "General" }
    DeviceSettingsCard {
        Choice {
            label: AppLocalizations.picture_quality
            isLocked: quality.isLocked
            menuName: "deviceSettingsQualityDropdown"
            items: quality.items
            value: quality.value
            onSelected: (index, value) => quality.write(value)
        }
        DeviceCheckboxRow {
            boxName: "deviceSettingsViewOnlyCheckbox"
            label: AppLocalizations.view_only
            isLocked: viewOnly.isLocked
            value: viewOnly.isOn
            onChanged: value => viewOnly.set(value)
        }
    }

    Title {
        topPadding: 12
        text: "Scaling"
    }
    DeviceSettingsCard {
        Choice {
            label: AppLocalizations.scaling
            isLocked: scaling.isLocked
            menuName: "deviceSettingsScalingDropdown"
            items: scaling.names
            text: scaling.name
            onSelected: index => scaling.choose(index)
        }
        DeviceCheckboxRow {
            boxName: "deviceSettingsPreserveAspectCheckbox"
            label: AppLocalizations.preserve_aspect_ratio
            isLocked: scaling.isLocked
            applies: scaling.canKeepAspect
            value: scaling.keepsAspect
            onChanged: value => scaling.setKeepsAspect(value)
        }
    }

    Title {
        topPadding: 12
        text: "Keys"
    }
    DeviceSettingsCard {
        Repeater {
            model: ParameterList.in(ParameterSections.DeviceKeys)
            DeviceCheckboxRow {
                id: key

                required property listedParameter modelData

                boxName: "deviceSettings" + modelData.name + "Checkbox"
                label: ParameterList.text(modelData)
                isLocked: parameter.isLocked
                value: parameter.isOn
                onChanged: value => parameter.write(value ? "true" : "false")

                BoundParameter {
                    id: parameter
                    settings: page.settings
                    name: key.modelData.name
                }
            }
        }
    }
}
