import QtQuick
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.Widgets

// A text with links in it, or one that is a link as a whole. Plain texts are escaped and each press is recorded here; a
// link opens its `url`, or without one emits `activated`:
//
//     LinkedText {
//         parts: [AppLocalizations.printing_info, {text: AppLocalizations.users_page, id: "usersAndPermissionsPage"}]
//         onActivated: id => SettingsPages.open(id)
//     }
//
// A text with markup of its own, as the host sends it, is set as `html` instead.
HtmlText {
    id: text

    // What a press of a link without an id is recorded as; the object name otherwise.
    property string eventName

    signal activated(id: string)

    Accessible.role: parts.length === 1 ? Accessible.Link : Accessible.StaticText
    onLinkPressed: (address, id) => Analytics.press(text, id || eventName, objectName, () => {
        if (address !== "")
            PortalModel.openUrl(address)
        else
            activated(id)
    })
}
