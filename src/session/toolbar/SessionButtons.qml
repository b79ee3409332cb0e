import QtQml
import Ostrane.Session

// The session's controls, in the order in which every bar and menu shows them. To add one:
//   1. make a folder for it in session/controls/, with its model if it has one (a member of SessionModule);
//   2. there, declare its SessionButton: key, text, picture, when it's there, what it does;
//   3. if it has a menu of its own or lays something over the desktop, name those files there too;
//   4. put it into this list.
QtObject {
    id: controls

    readonly property list<SessionButton> all: [
        LocalInputToolbarBtn {},
        FullScreenToolbarBtn {},
        ScalingToolbarBtn {},
        AudioToolbarBtn {},
        MonitorSelectToolbarBtn {},
        MonitorSelectNextToolbarBtn {},
        FileManagerToolbarBtn {},
        KeyComboToolbarBtn {},
        ChatToolbarBtn {},
        RecordToolbarBtn {},
        DisconnectToolbarBtn {},
        ElevateToolbarBtn {},
        RebootToolbarBtn {},
        AnnotationToolbarBtn {},
        DeviceSettingsEntry {},
        SessionInfoEntry {},
        PasswordKeystrokesEntry {},
        ClipboardKeystrokesEntry {}
    ]

    // The bars' own two.
    readonly property SessionButton more: MenuToolbarBtn {}
    readonly property SessionButton pin: PinToolbarBtn {}

    readonly property var buttons: inMenu(false)
    readonly property var menuEntries: inMenu(true)
    // For a bar that begins at its lower end, with the pin above them all.
    readonly property var fromTheTop: {
        const turned = [pin]
        for (let i = buttons.length - 1; i >= 0; --i)
            turned.push(buttons[i])
        return turned
    }

    function inMenu(wanted: bool): var {
        const found = []
        for (let i = 0; i < all.length; ++i) {
            if (all[i].inMenu === wanted)
                found.push(all[i])
        }
        return found
    }
}
