/*
 * Works through requests for invitations: each batch of addresses joins a queue, and send()
 * handles one address per step of the timer, then reports on the whole batch. The batch at the
 * front is the one in progress, and the timer runs as long as there is one. start() also runs at
 * each change of the account and drops the queue when nobody is signed in.
 */
#include "Invitations.h"

#include "Account.h"

Invitations::Invitations(FeatureWindow &window, const Account &account)
    : Feature(window), m_account(account),
      m_requests(window.link, QStringLiteral("com.ostrane.dazozev/inviteUsersD2C")),
      m_push(window.link, QStringLiteral("com.ostrane.dazozev/inviteUsersC2D"))
{
    m_requests.on("sendInvites", [this](const QVariant &batch) {
        m_batches.append(batch.toMap().value(QStringLiteral("emails")).toStringList());
        // Only the first batch starts the timer. send() moves on to later ones by itself, and a
        // restart would delay the address in progress.
        if (m_batches.size() == 1)
            m_later.run(1, [this] { send(); });
    });
    m_requests.on("cancel", [this] { forget(); });
    connect(&account, &Account::changed, this, &Invitations::start);
}

void Invitations::start()
{
    if (!m_account.isSignedIn())
        return forget();
    const auto team = [](const char *id, const char *name) {
        return QVariant(
            QVariantMap{{QStringLiteral("id"), QLatin1String(id)}, {QStringLiteral("name"), QLatin1String(name)}});
    };
    m_push.call(QLatin1StringView("abilities"),
                QVariantMap{{QStringLiteral("canInviteUsers"), true}, {QStringLiteral("canAddDevices"), false}});
    m_push.call(QLatin1StringView("teamsForInvites"),
                m_account.hasDevices() ? QVariantList{team("studio", "Studio"), team("workshop", "Workshop")}
                                       : QVariantList{team("own", "My team")});
}

// One after another, as the mail server takes them.
void Invitations::send()
{
    QStringList &emails = m_batches.first();
    if (!emails.isEmpty()) {
        const QString email = emails.takeFirst();
        // Such an address fails just once: m_tried outlives both the batch and forget(), so the
        // next attempt succeeds, even for a duplicate in the same batch.
        if (email.startsWith(QStringLiteral("bounce")) && !m_tried.contains(email))
            m_failed.append(email);
        else
            m_push.call(QLatin1StringView("singleInviteSent"));
        m_tried.insert(email);
        m_later.run(1, [this] { send(); });
        return;
    }
    const QVariantMap failure{
        {QStringLiteral("errorMessage"), QStringLiteral("The mail server doesn't know some of the addresses.")},
        {QStringLiteral("emails"), QVariantList(m_failed.begin(), m_failed.end())}};
    m_push.call(QLatin1StringView("invitesSent"),
                m_failed.isEmpty() ? QVariantList{true, {}} : QVariantList{false, QVariantList{QVariant(failure)}});
    m_failed.clear();
    m_batches.removeFirst();
    if (!m_batches.isEmpty())
        m_later.run(1, [this] { send(); });
}

void Invitations::forget()
{
    // send() takes the first batch without asking whether there is one, so the timer must not
    // outlive the queue.
    m_later.stop();
    m_batches.clear();
    m_failed.clear();
}
