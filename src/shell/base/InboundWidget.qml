import QtQuick
import Ostrane.Shell

// Its content exists only where this computer can be a server; elsewhere it takes no room.
Loader {
    id: loader

    default property alias child: loader.sourceComponent

    active: FeatureFlags.hasInbound
    visible: active
}
