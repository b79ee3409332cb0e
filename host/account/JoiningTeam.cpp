#include "JoiningTeam.h"

#include "host/Options.h"

JoiningTeam::JoiningTeam(FeatureWindow &window)
    : Feature(window), m_hasJoined(!options().ofFeatures.contains(QStringLiteral("first-time"))),
      m_channel(window.link, QStringLiteral("com.ostrane.dazozev/setupFlowChannel"))
{
    m_channel.on("joinDevice", [this](const QString &, const QString &password) {
        m_later.run(2, [this, isRefused = password.contains(QStringLiteral("refuse"), Qt::CaseInsensitive)] {
            if (isRefused)
                m_channel.call(QLatin1StringView("setupFlowError"));
            else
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
