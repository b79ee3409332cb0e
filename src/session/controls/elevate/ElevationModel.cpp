/*
 * Queues the host's questions about elevation and answers them one at a time, oldest first. Each
 * question keeps its respond function, which answer() calls only after it has sent the decision.
 */
#include "ElevationModel.h"

#include "l10n/AppLocalizations.h"

using namespace std::chrono_literals;

namespace {

// In the place of the first the second of two quick presses would answer the next one too.
constexpr auto betweenQuestions = 500ms;

} // namespace

ElevationModel::ElevationModel(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.viewer/elevationChannel"))
{
    m_channel.on("show", [this](bool reboots, const MethodChannel::Respond &respond) {
        m_asked.append({reboots, respond});
        emit changed();
    });
    m_pause.setSingleShot(true);
    m_pause.setInterval(betweenQuestions);
    // Nothing is stored when the pause ends, so changed() has to make readers look again.
    connect(&m_pause, &QTimer::timeout, this, &ElevationModel::changed);
}

void ElevationModel::setUseCredentials(bool use)
{
    if (m_useCredentials == use)
        return;
    m_useCredentials = use;
    emit changed();
}

void ElevationModel::setUserName(const QString &name)
{
    if (m_userName == name)
        return;
    m_userName = name;
    emit changed();
}

void ElevationModel::setPassword(const QString &password)
{
    if (m_password == password)
        return;
    m_password = password;
    emit changed();
}

void ElevationModel::elevate()
{
    if (canElevate())
        answer(true);
}

void ElevationModel::answer(bool accepted)
{
    if (!isShown())
        return;
    // Taken off before anything is sent, so that changed() below finds the next question in front.
    const Question answered = m_asked.takeFirst();
    // A password leaves this computer only when it is to be used.
    const bool sendsCredentials = accepted && m_useCredentials;
    m_channel.order(
        QLatin1StringView("elevationResult"),
        values(accepted, sendsCredentials ? m_userName : QString(), sendsCredentials ? m_password : QString()),
        AppLocalizations::current().elevation_title());
    // Answers the host's "show" call; the decision itself went with the order above.
    answered.respond({});
    // Started before changed(), so that whoever reads on that signal finds the pause running.
    if (!m_asked.isEmpty())
        m_pause.start();
    emit changed();
}
