#include "InviteUsersBloc.h"

#include "account/SignInModel.h"
#include "shell/base/EmailAddress.h"

#include <QTimer>

#include <algorithm>

using namespace std::chrono_literals;

namespace {

constexpr qsizetype mostEmails = 20;

enum Role { EmailRole = Qt::UserRole, SentRole, FailedRole };

bool isSeparator(QChar character)
{
    return character.isSpace() || character == u',' || character == u';' || character == QChar::ByteOrderMark;
}

} // namespace

InviteUsersBloc::InviteUsersBloc(InviteUsersService &service, const SignInModel &account) : m_service(service)
{
    connect(&service, &InviteUsersService::teamsChanged, this, &InviteUsersBloc::takeTeams);
    connect(&service, &InviteUsersService::singleInviteSent, this, [this] {
        if (m_batch != Batch::Sending || m_abandoned > 0)
            return;
        ++m_sentCount;
        emit changed();
    });
    connect(&service, &InviteUsersService::invitesSent, this, &InviteUsersBloc::takeResult);
    connect(&account, &SignInModel::signedOut, this, [this] {
        m_team.reset();
        m_abandoned = 0;
        reset();
    });
    takeTeams();
}

QStringList InviteUsersBloc::teamNames() const
{
    QStringList names;
    for (const InviteTeam &team : m_service.teams())
        names.append(team.name);
    return names;
}

void InviteUsersBloc::takeTeams()
{
    const QList<InviteTeam> &teams = m_service.teams();
    // With one team there is nothing to choose. One that has gone can't be invited to.
    if (teams.size() == 1) {
        m_team = teams.constFirst();
    } else if (m_team) {
        const auto same =
            std::find_if(teams.begin(), teams.end(), [this](const InviteTeam &team) { return team.id == m_team->id; });
        m_team = same == teams.end() ? std::nullopt : std::optional(*same);
    }
    emit teamsChanged();
    emit changed();
}

void InviteUsersBloc::selectTeam(int index)
{
    if (index < 0 || index >= m_service.teams().size())
        return;
    m_team = m_service.teams().at(index);
    emit changed();
}

void InviteUsersBloc::edit(const QString &text, int cursor)
{
    const qsizetype added = text.size() - m_text.size();
    const bool isPasted = added >= 2 && std::any_of(text.begin(), text.end(), isSeparator);
    const bool isEnded = added > 0 && cursor > 0 && cursor <= text.size() && isSeparator(text.at(cursor - 1));
    if (isPasted || isEnded) {
        parse(text);
        return;
    }
    m_input = text.isEmpty() ? Input::Initial : Input::Editing;
    m_text = text;
    emit changed();
}

void InviteUsersBloc::submitText(const QString &text)
{
    parse(text);
}

// Takes the addresses in their order, up to the first one that isn't any or has no room.
void InviteUsersBloc::parse(const QString &text)
{
    qsizetype rest = 0;
    m_invalidEmail.clear();
    for (qsizetype start = 0; start < text.size();) {
        if (isSeparator(text.at(start))) {
            ++start;
            continue;
        }
        const qsizetype end = std::find_if(text.begin() + start, text.end(), isSeparator) - text.begin();
        const QString token = text.sliced(start, end - start);
        if (!isEmailAddress(token))
            m_invalidEmail = token;
        if (!m_invalidEmail.isEmpty() || m_emails.size() >= mostEmails) {
            rest = start;
            break;
        }
        const auto known = std::find_if(m_emails.begin(), m_emails.end(),
                                        [&](const InvitedEmail &email) { return email.email == token; });
        if (known == m_emails.end())
            m_emails.append({token, InvitedEmail::Unsent});
        else
            known->state = InvitedEmail::Unsent;
        start = rest = end;
    }
    m_text = text.sliced(rest);
    const bool isRestEmpty = std::all_of(m_text.begin(), m_text.end(), isSeparator);
    if (!m_invalidEmail.isEmpty()) {
        m_input = Input::InvalidEmail;
    } else if (!isRestEmpty) {
        m_input = Input::LimitReached;
    } else {
        m_text.clear();
        if (!m_emails.isEmpty())
            m_input = Input::Valid;
    }
    showEmails();
}

void InviteUsersBloc::remove(const QString &email)
{
    if (m_emails.removeIf([&](const InvitedEmail &known) { return known.email == email; }) > 0)
        showEmails();
}

void InviteUsersBloc::invite()
{
    const bool isKnown = m_input == Input::InvalidEmail || m_input == Input::LimitReached;
    if (!isKnown)
        submitText(m_text);
    if (isKnown || m_text.isEmpty())
        sendInvites();
}

void InviteUsersBloc::sendInvites()
{
    const QStringList emails = toSend();
    if (!m_team || emails.isEmpty() || m_batch == Batch::Sending)
        return;
    m_batch = Batch::Sending;
    m_attempt = std::make_unique<QObject>();
    m_sentBefore = m_sentCount;
    m_service.sendInvites(m_team->id, emails);
    emit changed();
}

void InviteUsersBloc::takeResult(const InviteUsersSendResult &result)
{
    if (m_batch == Batch::Unsent) {
        m_abandoned = std::max(0, m_abandoned - 1);
    } else if (m_abandoned > 0) {
        --m_abandoned;
        // Unless the host never tells of the batch that was left: then this one has no other report. If it has one
        // after all, that holds.
        QTimer::singleShot(3s, m_attempt.get(), [=, this] { finish(result); });
    } else {
        finish(result);
    }
}

void InviteUsersBloc::finish(const InviteUsersSendResult &result)
{
    m_attempt.reset();
    m_abandoned = 0;
    m_batch = result.success ? Batch::Sent : Batch::Failed;
    m_failure = result.errorMessage;
    for (InvitedEmail &email : m_emails) {
        // Without any names nobody knows who got one, so all can be tried again.
        const bool hasFailed = !result.success
            && (result.failedEmails.isEmpty() ? email.state != InvitedEmail::Sent
                                              : result.failedEmails.contains(email.email));
        email.state = hasFailed ? InvitedEmail::Failed : InvitedEmail::Sent;
    }
    // Whether or not the host has told of each.
    m_sentCount = int(std::count_if(m_emails.begin(), m_emails.end(),
                                    [](const InvitedEmail &email) { return email.state == InvitedEmail::Sent; }));
    showEmails();
}

void InviteUsersBloc::clearEmails()
{
    if (m_batch == Batch::Sending)
        ++m_abandoned;
    reset();
}

void InviteUsersBloc::cancel()
{
    // The host knows that nobody waits.
    m_abandoned = 0;
    m_team.reset();
    reset();
    m_service.cancel();
    takeTeams();
}

void InviteUsersBloc::reset()
{
    m_input = Input::Initial;
    m_batch = Batch::Unsent;
    m_attempt.reset();
    m_emails.clear();
    m_sentCount = m_sentBefore = 0;
    m_failure.clear();
    m_invalidEmail.clear();
    m_text.clear();
    showEmails();
}

QStringList InviteUsersBloc::toSend() const
{
    QStringList emails;
    for (const InvitedEmail &email : m_emails) {
        if (email.state == InvitedEmail::Unsent || email.state == InvitedEmail::Failed)
            emails.append(email.email);
    }
    return emails;
}

void InviteUsersBloc::showEmails()
{
    QList<InvitedEmail> rows = m_emails;
    std::stable_sort(rows.begin(), rows.end(),
                     [](const InvitedEmail &a, const InvitedEmail &b) { return a.state < b.state; });
    follow(rows);
    emit changed();
}

QVariant InviteUsersBloc::data(const QModelIndex &index, int role) const
{
    if (!checkIndex(index, CheckIndexOption::IndexIsValid))
        return {};
    const InvitedEmail &email = items().at(index.row());
    switch (role) {
    case EmailRole:
        return email.email;
    case SentRole:
        return email.state == InvitedEmail::Sent;
    case FailedRole:
        return email.state == InvitedEmail::Failed;
    default:
        return {};
    }
}

QHash<int, QByteArray> InviteUsersBloc::roleNames() const
{
    return {{EmailRole, "email"}, {SentRole, "hasArrived"}, {FailedRole, "hasFailed"}};
}
