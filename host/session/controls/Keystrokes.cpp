/*
 * Turns two buttons of the window into key presses in the demo scene, using fixed texts instead of
 * a real password or clipboard.
 */
#include "Keystrokes.h"

#include "host/session/DesktopScene.h"

Keystrokes::Keystrokes(FeatureWindow &window, DesktopScene &scene, Refusing &refusing)
    : Feature(window), m_password(window.link, QStringLiteral("com.ostrane.viewer/passwdKeystrokesCh")),
      m_clipboard(window.link, QStringLiteral("com.ostrane.viewer/clipboardKeystrokesCh"))
{
    // The check precedes the first letter, so a refused request types nothing. Qt's key codes for
    // letters are those of the capitals: "p" is sent as key 80 with the text "p".
    const auto type = [&scene, &refusing](const QString &text) {
        refusing.check();
        for (const QChar letter : text)
            scene.pressKey(letter.toUpper().unicode(), Qt::NoModifier, letter);
    };
    // The demo desktop has no field for a password, only a note that everybody can read.
    m_password.on("send", [type] { type(QStringLiteral("(the password)")); });
    m_clipboard.on("send", [type] { type(QStringLiteral("(the clipboard)")); });
}

void Keystrokes::showDesktop()
{
    for (HostChannel *channel : {&m_password, &m_clipboard})
        channel->call(QLatin1StringView("enable"), true);
}
