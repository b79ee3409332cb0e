/*
 * Makes the computer reachable two steps after the window asks for it, and tells the window
 * whether it has joined. finish() sets the flag and lets start() send it, so the same call serves
 * the beginning and the end.
 */
#include "JoiningTeam.h"

#include "host/Options.h"
#include "host/my_device/People.h"
#include "host/my_device/Server.h"

JoiningTeam::JoiningTeam(FeatureWindow &window, Server &server, People &people)
    : Feature(window), m_server(server), m_people(people),
      m_hasJoined(!options().ofFeatures.contains(QStringLiteral("first-time"))),
      m_channel(window.link, QStringLiteral("com.ostrane.dazozev/setupFlowChannel"))
{
    m_channel.on("joinDevice", [this](const QString &method, const QString &password) {
        m_later.run(2, [this, method, password] {
            // A refusal leaves the settings, the server and m_hasJoined as they are.
            if (password.contains(QStringLiteral("refuse"), Qt::CaseInsensitive)) {
                m_channel.call(QLatin1StringView("setupFlowError"));
                return;
            }
            // `this->` is needed because the constructor's parameter hides the method window().
            // Method and password are set before the server is switched on.
            this->window().host.settings.server.set(QStringLiteral("Authentication"), method, false);
            if (method == u"LumoAuth")
                m_people.setPassword(0, password, password);
            m_server.switchOn();
            finish();
        });
    });
    m_channel.on("joinDeviceCompleted", [this] { finish(); });
}

void JoiningTeam::start()
{
    m_channel.call(QLatin1StringView("setCompletedJoinDevice"), m_hasJoined);
}

void JoiningTeam::finish()
{
    m_hasJoined = true;
    start();
}
