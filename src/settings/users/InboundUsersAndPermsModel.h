#pragma once

#include "PermissionGroup.h"
#include "Principal.h"

#include "platform/link/HostList.h"
#include "platform/link/LaterAnswers.h"
#include "platform/window/Shared.h"

#include <array>
#include <functional>

class ServerUiChannel;
class SettingsRepository;

// Who may connect to this computer, and what each of them may do here. The host owns all of it: an edit goes there, and
// is seen once the host has told the whole list anew.
//
// The host knows people by their place in its list, so a wrong one would give somebody else's rights away. Whoever edits
// names a person by their `key`, and the place is looked up as the command goes out.
class InboundUsersAndPermsModel : public QObject, public Shared<InboundUsersAndPermsModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Which users with a password there can still be.
    Q_PROPERTY(bool canAddViewer READ canAddViewer NOTIFY changed)
    Q_PROPERTY(bool canAddAdministrator READ canAddAdministrator NOTIFY changed)
public:
    InboundUsersAndPermsModel(ServerUiChannel &serverUi, SettingsRepository &settings);

    // Forgets the lists and asks for them. What waits to be sent still goes out.
    Q_INVOKABLE void init();

    // Those that people choose from: the ones that aren't used are left out.
    QList<Principal> principals(Principal::Kind kind) const;
    // Null when they aren't in the host's present list.
    const Principal *find(const QString &key) const;
    // By the host's number, whether or not they have a password.
    const Principal *passwordUser(int index) const;
    // Those that can be shown. Everybody's are the ones that are settings of the server.
    QList<Permission> permissions(const Principal &person) const;

    bool allowsCustomPermissions() const { return m_allowsCustom; }
    bool isLocked(const Principal &person) const { return person.isGuest ? m_guestIsLocked : m_isLocked; }
    bool isPolicyLocked() const { return m_isLocked; }
    bool canAddViewer() const { return m_canAddViewer; }
    bool canAddAdministrator() const { return m_canAddAdministrator; }

    void setPermissionGroup(const QString &key, PermissionGroup::Group group);
    void setPermission(const QString &key, int code, bool allow);
    Q_INVOKABLE void remove(const QString &key);
    Q_INVOKABLE void addSystemPrincipal(const QString &name, bool isGroup);
    void addCloudGroup(const QString &uuid, const QString &displayName);

    // Without an error the host has stored it. The error may be empty.
    using PasswordAnswered = std::function<void(const std::optional<QString> &error)>;
    // `index` is the host's number of a user, or the kind of one to add: 1 for one who only watches, 2 for an
    // administrator.
    void setPassword(int index, const QString &password, const QString &repeated, QObject *context,
                     const PasswordAnswered &answered);
    void setPassword(const QString &key, const QString &password, const QString &repeated, QObject *context,
                     const PasswordAnswered &answered);

    // Null when that group can't connect yet.
    const Principal *cloudGroup(const QString &uuid) const;

signals:
    void changed();
    // Somebody who was added here is listed.
    void added(const QString &key);

private:
    using Edit = std::function<void(const Principal &person)>;
    using IsIt = std::function<bool(const Principal &person)>;
    struct People
    {
        HostList list;
        QList<Principal> all;
    };
    struct Added
    {
        Principal::Kind kind;
        IsIt isIt;
        // How many that it fits were there before.
        qsizetype namesakes = 0;
    };

    void take(Principal::Kind kind, const QList<Principal> &people);
    void request();
    void edit(const QString &key, const Edit &edit);
    void add(Principal::Kind kind, QLatin1StringView method, const QVariant &argument, const QString &name,
             const IsIt &isIt);
    void showAdded(const Added &added);
    void showAdded();

    ServerUiChannel &m_serverUi;
    SettingsRepository &m_settings;

    const HostList::Action m_request = [this] { request(); };
    std::array<People, 3> m_people{{{m_request, {}}, {m_request, {}}, {m_request, {}}}};
    // By key, once for each edit that the host hasn't heard of or has yet to answer.
    QStringList m_waiting;
    // Whoever was added last, until they are listed.
    std::optional<Added> m_added;
    LaterAnswers<std::optional<QString>> m_passwords;

    bool m_allowsCustom = true;
    bool m_isLocked = false;
    bool m_guestIsLocked = false;
    bool m_canAddViewer = false;
    bool m_canAddAdministrator = false;
};
