#include "Invitations.h"

#include "Account.h"

Invitations::Invitations(FeatureWindow &window, const Account &account)
    : Feature(window), m_account(account),
      m_requests(window.link, QStringLiteral("com.ostrane.dazozev/inviteUsersD2C")),
      m_push(window.link, QStringLiteral("com.ostrane.dazozev/inviteUsersC2D"))
{
    m_requests.on("sendInvites", [this](const QVariant &batch) {
        m_emails = batch.toMap().value(QStringLiteral("emails")).toStringList();
        m_failed.clear();
        m_later.run(1, [this] { send(); });
    });
    m_requests.on("cancel", [this] { m_later.stop(); });
    connect(&account, &Account::changed, this, &Invitations::start);
}

void Invitations::start()
{
    if (!m_account.isSignedIn())
        return;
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
    if (!m_emails.isEmpty()) {
        const QString email = m_emails.takeFirst();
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
}
