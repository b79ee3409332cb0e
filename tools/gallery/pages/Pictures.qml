import QtQuick
import Ostrane.LumoTheme

// The program's pictures in their own colours, and below as the interface tints them.
Column {
    spacing: 24

    Row {
        spacing: 24
        LumoPicture { name: "icn_ostr_logo"; pictureWidth: 18 }
        LumoPicture { name: "icn_ostr_logo"; pictureWidth: 48 }
        LumoPicture { name: "loom_logo_no_bg"; pictureWidth: 55 }
        LumoPicture { name: "ostrane_logo"; pictureHeight: 48 }
    }

    Row {
        spacing: 24
        LumoIcon { svgAsset: "loom_logo_no_bg"; size: 24; color: Theme.colors.primary }
        LumoIcon { svgAsset: "icn_ostr_svr"; size: 20; color: Theme.colors.outline }
        LumoIcon { svgAsset: "outbound_nav"; size: 20; color: Theme.colors.outline }
        LumoIcon { svgAsset: "inbound_nav"; size: 20; color: Theme.colors.outline }
        LumoIcon { svgAsset: "icn_server_list"; size: 20; color: Theme.colors.outline }
        LumoIcon { svgAsset: "thumbnail_desktop"; size: 20; color: Theme.colors.outline }
        LumoIcon { svgAsset: "thumbnail_laptop"; size: 20; color: Theme.colors.outline }
        LumoIcon { svgAsset: "thumbnail_phone"; size: 20; color: Theme.colors.outline }
        LumoPicture { name: "icn_end_conn"; pictureWidth: 18 }
        LumoPicture { name: "icn_key_combo"; pictureWidth: 18 }
    }

    Row {
        spacing: 24
        Repeater {
            model: ["icn_server_list", "thumbnail_desktop", "thumbnail_laptop", "thumbnail_phone"]
            LumoPicture {
                required property string modelData
                name: modelData
            }
        }
    }

    Row {
        spacing: 24
        LumoPicture { name: "da_no_devices"; pictureHeight: 90 }
        LumoPicture { name: "server_locked"; pictureWidth: 138 }
    }
}
