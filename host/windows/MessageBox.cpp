#include "MessageBox.h"

#include <utility>

MessageBox::MessageBox(FeatureWindow &window)
    : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/msgBoxChannel"))
{
    m_channel.on("msgBoxResult", [this](bool agreed) {
        if (const Answered answered = std::exchange(m_answered, {}))
            answered(agreed);
    });
}

void MessageBox::show(const QString &text, const QString &icon, Answered answered)
{
    m_answered = std::move(answered);
    m_channel.call(QLatin1StringView("show"),
                   QVariantMap{{QStringLiteral("msg"), text.toHtmlEscaped()}, {QStringLiteral("icon"), icon}});
}
