#pragma once

#include "account/InviteUsersService.h"
#include "platform/window/Shared.h"
#include "shell/base/KeyedListModel.h"

#include <memory>
#include <optional>

// Somebody who is to be invited.
struct InvitedEmail
{
    // In the order in which they are listed.
    enum State { Sent, Sending, Unsent, Failed };

    QString email;
    State state = Unsent;

    friend bool operator==(const InvitedEmail &, const InvitedEmail &) = default;
};

// Collects the addresses of people to invite to a team, and follows the invitations. As a list it has the addresses, for
// the chips that stand for them.
class InviteUsersBloc : public KeyedListModel<InvitedEmail>, public Shared<InviteUsersBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_CLASSINFO("RegisterEnumClassesUnscoped", "false")
    Q_PROPERTY(Input input READ input NOTIFY changed)
    Q_PROPERTY(Batch batch READ batch NOTIFY changed)
    Q_PROPERTY(QStringList teamNames READ teamNames NOTIFY teamsChanged)
    // Empty while none is selected.
    Q_PROPERTY(QString teamName READ teamName NOTIFY changed)
    Q_PROPERTY(bool hasTeam READ hasTeam NOTIFY changed)
    Q_PROPERTY(bool hasUnsent READ hasUnsent NOTIFY changed)
    Q_PROPERTY(int toSendCount READ toSendCount NOTIFY changed)
    Q_PROPERTY(int sentCount READ sentCount NOTIFY changed)
    Q_PROPERTY(int batchCount READ batchCount NOTIFY changed)
    Q_PROPERTY(QString failure READ failure NOTIFY changed)
    Q_PROPERTY(QString invalidEmail READ invalidEmail NOTIFY changed)
    Q_PROPERTY(QString text READ text NOTIFY changed)
public:
    // What was typed last.
    enum class Input { Initial, Editing, Valid, InvalidEmail, LimitReached };
    Q_ENUM(Input)
    enum class Batch { Unsent, Sending, Sent, Failed };
    Q_ENUM(Batch)

    InviteUsersBloc(InviteUsersService &service, const SignInModel &account);

    Input input() const { return m_input; }
    Batch batch() const { return m_batch; }
    QStringList teamNames() const;
    QString teamName() const { return m_team ? m_team->name : QString(); }
    bool hasTeam() const { return m_team.has_value(); }
    bool hasUnsent() const { return toSendCount() > 0; }
    int toSendCount() const { return int(toSend().size()); }
    // How many invitations the host has told of, in all attempts and in the last one.
    int sentCount() const { return m_sentCount; }
    int batchCount() const { return m_sentCount - m_sentBefore; }
    // What the host says of the last batch that failed.
    const QString &failure() const { return m_failure; }
    // Because of which the rest of the text wasn't taken.
    const QString &invalidEmail() const { return m_invalidEmail; }
    // What isn't an address yet.
    const QString &text() const { return m_text; }

    Q_INVOKABLE void selectTeam(int index);
    // The field's whole text, and where people type.
    Q_INVOKABLE void edit(const QString &text, int cursor);
    Q_INVOKABLE void submitText(const QString &text);
    Q_INVOKABLE void remove(const QString &email);
    // With what is still in the field. When that is wrong people hear of it first.
    Q_INVOKABLE void invite();
    Q_INVOKABLE void sendInvites();
    // Forgets the addresses, and keeps the team.
    Q_INVOKABLE void clearEmails();
    // Forgets everything, and tells the host.
    Q_INVOKABLE void cancel();

    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

signals:
    void changed();
    void teamsChanged();

protected:
    QString key(const InvitedEmail &email) const override { return email.email; }

private:
    QStringList toSend() const;
    void parse(const QString &text);
    void reset();
    void showEmails();
    void takeTeams();
    void takeResult(const InviteUsersSendResult &result);
    void finish(const InviteUsersSendResult &result);

    InviteUsersService &m_service;
    Input m_input = Input::Initial;
    Batch m_batch = Batch::Unsent;
    std::optional<InviteTeam> m_team;
    // As they were entered; the rows are in the order of their states.
    QList<InvitedEmail> m_emails;
    int m_sentCount = 0;
    int m_sentBefore = 0;
    QString m_failure;
    QString m_invalidEmail;
    QString m_text;
    // While a batch is being sent.
    std::unique_ptr<QObject> m_attempt;
    // Batches that people left while they were being sent. What the host tells of them concerns nobody any more.
    int m_abandoned = 0;
};
