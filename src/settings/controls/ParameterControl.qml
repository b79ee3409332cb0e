import QtQuick
import Ostrane.Settings

// The control that the list of parameters gives to one of them.
Loader {
    id: control

    required property listedParameter modelData
    required property SettingsCubit settings
    // The one that this one depends on is off.
    readonly property bool disabled: modelData.needs !== "" && !needed.isOn

    BoundParameter {
        id: parameter
        settings: control.settings
        name: control.modelData.name
    }
    BoundParameter {
        id: needed
        settings: control.settings
        name: control.modelData.needs
    }

    Component {
        id: checkBox
        SettingsCheckbox {
            settings: control.settings
            paramName: control.modelData.name
            text: ParameterList.text(control.modelData)
            analyticsName: control.modelData.event
            checkedValue: control.modelData.checkedValue
            uncheckedValue: control.modelData.uncheckedValue
            disabled: control.disabled
        }
    }
    Component {
        id: dropDown
        SettingsDropDown {
            settings: control.settings
            paramName: control.modelData.name
            label: ParameterList.text(control.modelData)
        }
    }
    Component {
        id: input
        SettingsInput {
            settings: control.settings
            paramName: control.modelData.name
            label: ParameterList.text(control.modelData)
        }
    }

    visible: parameter.exists
    x: modelData.indent
    width: modelData.control === ParameterControls.DropDown ? Math.min(300, parent.width - x) : parent.width - x
    sourceComponent: modelData.control === ParameterControls.CheckBox ? checkBox
                   : modelData.control === ParameterControls.DropDown ? dropDown
                   : modelData.control === ParameterControls.Input ? input : null
    Component.onCompleted: {
        if (modelData.control === ParameterControls.Own)
            setSource(modelData.view + ".qml", {settings: settings})
    }
}
