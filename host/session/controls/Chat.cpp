/*
 * Plays both sides of a chat in the demo desktop's scene. A message sent from the window is
 * written there at once, and an answer follows after a pause, chosen by whether the message ends
 * in a question mark.
 */
#include "Chat.h"

#include "host/session/DesktopScene.h"

#include <QTimer>

namespace {

constexpr int typingTime = 1200;

} // namespace

Chat::Chat(FeatureWindow &window, const QString &computer, DesktopScene &scene, Refusing &refusing)
    : Feature(window), m_state(window.link, QStringLiteral("com.ostrane.viewer/enableChat")),
      m_chat(window.link, QStringLiteral("com.ostrane.viewer/chat")), m_computer(computer)
{
    m_chat.on("start", [&refusing] { refusing.check(); });
    m_chat.on("end", [] {});
    m_chat.on("send", [&scene, &refusing](const QString &message) {
        refusing.check();
        scene.say(QStringLiteral("You: ") + message);
        // The scene is the timer's context, so an answer still pending is dropped when the scene
        // is destroyed.
        QTimer::singleShot(typingTime, &scene, [&scene, message] {
            scene.say(message.endsWith(u'?') ? QStringLiteral("Somebody there: I'll find out.")
                                             : QStringLiteral("Somebody there: Thank you, I've read it."));
        });
    });
}

void Chat::showDesktop()
{
    m_state.call(QLatin1StringView("setDesktopName"), m_computer);
    m_state.call(QLatin1StringView("enableChat"), true);
}

void Chat::loseDesktop()
{
    m_state.call(QLatin1StringView("show"), false);
}
