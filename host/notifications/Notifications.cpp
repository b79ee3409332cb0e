/*
 * Keeps the ids of the notifications that are showing and sends the window the complete list after
 * each change. The texts stay in the catalogue and are looked up by id in send(). The second class
 * asks for a master password and judges the answers on a separate channel, refusing the first one
 * after each ask().
 */
#include "Notifications.h"

#include "host/console/Command.h"
#include "host/data/TypedJson.h"

#include <QTimer>

using namespace std::chrono_literals;

namespace {

constexpr auto repairTime = 2s;

const QVariantList &catalogue()
{
    // Read at the first call and then kept for the whole process.
    static const QVariantList all = readData("notifications").toList();
    return all;
}

const QVariantMap find(const QString &id)
{
    for (const QVariant &notification : catalogue()) {
        if (notification.toMap()[QStringLiteral("id")] == id)
            return notification.toMap();
    }
    // An empty map stands for an unknown id: toggle() turns it into an error, and resolve() takes
    // it for something that can't be repaired.
    return {};
}

const Command notify("notify ID", "have a notification come or go: update, relay, policy, clock or account",
                     [](Notifications &notifications, const QString &id) { notifications.toggle(id); });
const Command question("master-password", "ask for the master password; the first attempt is refused",
                       [](MasterPasswordQuestion &question, const QString &) { question.ask(); });

} // namespace

Notifications::Notifications(FeatureWindow &window)
    : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.dazozev/notifications-server"))
{
    // Nothing is wrong with a new computer yet.
    const bool isNew = options().ofFeatures.contains(QStringLiteral("first-time"));
    for (const QVariant &notification : catalogue()) {
        if (notification.toMap()[QStringLiteral("atStart")].toBool() && !isNew)
            m_shown.append(notification.toMap()[QStringLiteral("id")].toString());
    }
    m_channel.on("refreshEvents", [this] { send(); });
    m_channel.on("resolveEvent", [this](const QString &id) { resolve(id); });
}

void Notifications::send()
{
    QVariantList events;
    for (const QString &id : std::as_const(m_shown)) {
        // A copy, so the catalogue keeps the two keys that are removed here and that the
        // constructor and resolve() read.
        QVariantMap event = find(id);
        event.remove(QStringLiteral("atStart"));
        event.remove(QStringLiteral("repairable"));
        events.append(event);
    }
    m_channel.call(QLatin1StringView("setActive"), true);
    m_channel.call(QLatin1StringView("updateEvents"), events);
}

void Notifications::resolve(const QString &id)
{
    if (!find(id)[QStringLiteral("repairable")].toBool())
        return;
    QTimer::singleShot(repairTime, this, [this, id] {
        // The notification may have gone during the delay, through toggle() or an earlier request.
        // Then nothing is removed and nothing is sent.
        if (m_shown.removeAll(id))
            send();
    });
}

void Notifications::toggle(const QString &id)
{
    if (find(id).isEmpty())
        throw MessageError(QStringLiteral("There is no notification \"%1\"").arg(id));
    // Nothing removed means that it wasn't showing, so it is added at the end.
    if (!m_shown.removeAll(id))
        m_shown.append(id);
    send();
}

MasterPasswordQuestion::MasterPasswordQuestion(FeatureWindow &window)
    : Feature(window), m_application(window.link, QStringLiteral("com.ostrane.dazozev/abAppCh")),
      m_questions(window.link, QStringLiteral("com.ostrane.dazozev/loomMasterPasswordGet")),
      m_answers(window.link, QStringLiteral("com.ostrane.dazozev/loomMasterPasswordGetCb"))
{
    m_answers.on("masterPasswordRes", [this](const std::optional<QString> &password) -> QVariant {
        // An answer without a password doesn't use up the refusal.
        if (!password)
            return {};
        // Yields the old value and sets the flag: the first password gets false, later ones true,
        // whatever their text.
        const bool isAccepted = std::exchange(m_hasRefused, true);
        return QVariantMap{{QStringLiteral("success"), isAccepted},
                           {QStringLiteral("error"), QStringLiteral("That isn't the master password.")}};
    });
}

void MasterPasswordQuestion::ask()
{
    m_hasRefused = false;
    // A session may be in front.
    m_application.call(QLatin1StringView("fg"));
    m_questions.call(QLatin1StringView("getMasterPassword"),
                     QStringLiteral("Enter the master password to use the passwords that you saved."));
}
