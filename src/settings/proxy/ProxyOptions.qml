import QtQuick
import Ostrane.L10n
import Ostrane.Settings
import Ostrane.Shell
import Ostrane.Widgets

// Whether to connect through a proxy, and through which.
Column {
    id: options

    required property ProxyForm form
    // What the automation keys start with.
    required property string key
    property string customText: AppLocalizations.use_these_proxy_settings

    objectName: key + "OptionSelector"
    width: parent ? parent.width : implicitWidth

    Column {
        objectName: options.key + "RadioTiles"
        width: parent.width

        LockedTooltip { isLocked: options.form.isServerLocked }

        component Option: LumoRadioListTile {
            required property string event

            maximumWidth: 780
            enabled: !options.form.isServerLocked
            groupValue: options.form.option
            onChosen: Analytics.press(null, event, "", () => options.form.setOption(value))
        }
        Option {
            objectName: options.key + "OptionSystem"
            value: ProxyForm.System
            text: AppLocalizations.use_system_proxy
            event: "useSystemProxy"
        }
        Option {
            objectName: options.key + "OptionNone"
            value: ProxyForm.None
            text: AppLocalizations.do_not_use_proxy
            event: "doNotUseProxy"
        }
        Option {
            objectName: options.key + "OptionCustom"
            value: ProxyForm.Custom
            text: options.customText
            event: "useTheseProxySettings"
        }
    }
}
