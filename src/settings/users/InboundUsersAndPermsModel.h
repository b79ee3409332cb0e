#pragma once

#include "PermissionGroup.h"
#include "Principal.h"

#include "platform/window/Shared.h"

#include <QPointer>

#include <array>
#include <chrono>
#include <functional>

class ServerUiChannel;
class SettingsRepository;

// What the host's directory says of a group.
struct GroupLookupResult
{
    bool success = false;
    QString displayName;
    QString uuid;
    QString error;
};

// Who may connect to this computer, and what each of them may do here. The host owns all of it: an edit goes there, and
// is seen once the host has told the whole list anew.
//
// The host knows people by their place in its list, so a wrong one would give somebody else's rights away. Whoever edits
// names a person by their `key`. The place is looked up as the command goes out, and none goes out by place while an
// earlier one may still change the places.
class InboundUsersAndPermsModel : public QObject, public Shared<InboundUsersAndPermsModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Why the host didn't take the last password of this computer.
    Q_PROPERTY(QString passwordError READ passwordError NOTIFY changed)
    // Which users with a password there can still be.
    Q_PROPERTY(bool canAddViewer READ canAddViewer NOTIFY changed)
    Q_PROPERTY(bool canAddAdministrator READ canAddAdministrator NOTIFY changed)
public:
    InboundUsersAndPermsModel(ServerUiChannel &serverUi, SettingsRepository &settings,
                              std::chrono::milliseconds lookupTime = std::chrono::seconds(10));

    // Forgets the lists and asks for them.
    Q_INVOKABLE void init();

    // Those that people choose from: the ones that aren't used are left out.
    QList<Principal> principals(Principal::Kind kind) const;
    // Null when they aren't in the host's present list.
    const Principal *find(const QString &key) const;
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

    const QString &passwordError() const { return m_passwordError; }
    Q_INVOKABLE void clearPasswordError();
    using PasswordAnswered = std::function<void(bool stored)>;
    // `index` is the host's number of a user, or the kind of one to add: 1 for one who only watches, 2 for an
    // administrator. A later password takes the place of one that has no answer yet.
    void setPassword(int index, const QString &password, const QString &repeated, QObject *context,
                     const PasswordAnswered &answered);
    void setPassword(const QString &key, const QString &password, const QString &repeated, QObject *context,
                     const PasswordAnswered &answered);

    // The directory is asked for one group at a time. What has no answer in time ends with the error "timeout".
    enum class GroupName { Uuid, DisplayName };
    using GroupAnswered = std::function<void(const GroupLookupResult &)>;
    void lookUpGroup(GroupName kind, const QString &text, QObject *context, const GroupAnswered &answered);
    // Null when that group can't connect yet.
    const Principal *cloudGroup(const QString &uuid) const;

signals:
    void changed();
    // `reason` is the host's, if it gave one.
    void additionRefused(const QString &name, const QString &reason);

private:
    using Edit = std::function<void(const Principal &person)>;
    struct People
    {
        QList<Principal> all;
        // The last edit that changes who is in the list, until the host has answered it.
        int unanswered = 0;
        // The host may have other places by now.
        bool isOutdated = false;
        QList<std::pair<QString, Edit>> waiting;
    };

    void take(Principal::Kind kind, const QList<Principal> &people);
    void edit(const QString &key, const Edit &edit);
    // `added` is whoever it adds.
    void changeList(Principal::Kind kind, QLatin1StringView method, const QVariant &argument,
                    const QString &added = {});
    void request();
    void finishPassword(bool stored);

    ServerUiChannel &m_serverUi;
    SettingsRepository &m_settings;
    const std::chrono::milliseconds m_lookupTime;

    std::array<People, 3> m_people;
    int m_edits = 0;
    bool m_allowsCustom = true;
    bool m_isLocked = false;
    bool m_guestIsLocked = false;
    bool m_canAddViewer = false;
    bool m_canAddAdministrator = false;

    QString m_passwordError;
    PasswordAnswered m_passwordAnswered;
    int m_passwords = 0;

    int m_lookups = 0;
    QString m_lookupId;
    GroupAnswered m_groupAnswered;
};
