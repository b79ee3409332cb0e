/*
 * Asks for an administrator, checks what comes back and then runs whatever waited for it. The
 * button and the restart both enter through ask(), which stores the request; take() finishes it or
 * asks again.
 */
#include "Elevation.h"

#include "host/data/TypedJson.h"
#include "host/windows/MessageBox.h"

Elevation::Elevation(FeatureWindow &window, Refusing &refusing, MessageBox &messages)
    : Feature(window), m_messages(messages), m_button(window.link, QStringLiteral("com.ostrane.viewer/elevateChannel")),
      m_prompt(window.link, QStringLiteral("com.ostrane.viewer/elevationChannel"))
{
    m_button.on("elevate", [this, &refusing] {
        refusing.check();
        ask(false, {});
    });
    m_prompt.on("elevationResult", [this](bool accepted, const QString &user, const QString &password) {
        if (accepted)
            take(user, password);
    });
}

void Elevation::ask(bool reboots, std::function<void()> elevated)
{
    // Stored so that a wrong password can repeat the same question. A new request replaces one
    // still waiting.
    m_reboots = reboots;
    m_elevated = std::move(elevated);
    m_prompt.call(QLatin1StringView("show"), reboots);
}

void Elevation::take(const QString &user, const QString &password)
{
    static const QVariantMap known = readData("sessions").toMap();
    // Without a name somebody at the demo computer was asked.
    if (!user.isEmpty() && (user != known[QStringLiteral("user")] || password != known[QStringLiteral("password")])) {
        // The callback is handed over as a copy, so moving it back into m_elevated in ask() does
        // no harm.
        m_messages.show(QStringLiteral("The administrator's name or password is wrong."), QStringLiteral("error"),
                        [this](bool) { ask(m_reboots, m_elevated); });
        return;
    }
    // Set before the callback runs, which may already depend on it.
    m_isElevated = true;
    tellOffered();
    if (m_elevated)
        m_elevated();
}
