import QtQuick
import Ostrane.Settings

// Shows another file of the settings, which gets their state from its first moment on.
Loader {
    id: loader

    required property url page
    required property SettingsCubit settings

    onPageChanged: setSource(page, {settings: settings})
    Component.onCompleted: if (page != "") setSource(page, {settings: settings})
}
