pragma Singleton

import QtQml
import Ostrane.Session

// The session's buttons, in the order in which every bar and menu shows them. To add one:
//   1. make a folder for it in session/controls/, with its model if it has one (a member of SessionModule);
//   2. there, declare its SessionButton: key, text, picture, when it's there, what it does;
//   3. put it into this list.
QtObject {
    readonly property list<SessionButton> all: [
        FullScreenToolbarBtn {},
        KeyComboToolbarBtn {},
        DisconnectToolbarBtn {}
    ]
}
