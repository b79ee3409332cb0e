/*
 * Keeps the host's lists of system accounts, cloud groups and device password users, and sends
 * changes to them. Lists come through take(), which replaces one kind as a whole; nothing is added
 * or removed locally. The host addresses people by index, which a new list can change, so callers
 * use keys and edit() looks the person up again just before sending. m_waiting marks those with a
 * change under way, and m_added remembers an addition until the list shows it. Pointers from
 * find(), passwordUser() and cloudGroup() point into these lists and must not be kept across an
 * update.
 */
#include "InboundUsersAndPermsModel.h"

#include "my_device/server/ServerUiChannel.h"
#include "settings/parameters/SettingsRepository.h"

InboundUsersAndPermsModel::InboundUsersAndPermsModel(ServerUiChannel &serverUi, SettingsRepository &settings)
    : m_serverUi(serverUi), m_settings(settings)
{
    serverUi.on("permissionsUpdated", [this] {
        // The people stay visible while the new lists are on their way, unlike in init(), but
        // their indexes may no longer be right.
        for (People &people : m_people)
            people.list.outdate();
        request();
    });
    serverUi.on("updateSystemAuthPrincipals",
                [this](const QList<Principal> &people) { take(Principal::SystemAccount, people); });
    serverUi.on("updateCloudAuthPrincipals",
                [this](const QList<Principal> &people) { take(Principal::CloudGroup, people); });
    serverUi.on("updateLumoAuthPrincipals",
                [this](const QList<Principal> &people) { take(Principal::DevicePassword, people); });
    const auto follow = [this](bool &flag) {
        // The captured reference leads to the member itself, not to the parameter, so it holds
        // after this lambda has returned.
        return std::function([this, &flag](bool value) {
            flag = value;
            emit changed();
        });
    };
    serverUi.on("allowCustomPermissions", follow(m_allowsCustom));
    serverUi.on("permissionIsPolicyLocked", follow(m_isLocked));
    serverUi.on("guestPermissionIsPolicyLocked", follow(m_guestIsLocked));
    serverUi.on("setAvailableLumoUsers", [this](bool viewer, bool administrator) {
        m_canAddViewer = viewer;
        m_canAddAdministrator = administrator;
        emit changed();
    });
    // An error without a text becomes an empty string, because std::nullopt means success to those
    // who wait.
    serverUi.on("setLumoPasswdError",
                [this](const std::optional<QString> &error) { m_passwords.take(error.value_or(QString())); });
    serverUi.on("lumoPasswdSet", [this] { m_passwords.take(std::nullopt); });
}

void InboundUsersAndPermsModel::init()
{
    for (People &people : m_people) {
        // Cleared as well as outdated, so that whoever waits for people after this sees only what
        // the host tells from now on.
        people.all.clear();
        people.list.outdate();
    }
    emit changed();
    request();
}

void InboundUsersAndPermsModel::request()
{
    m_serverUi.call(QLatin1StringView("requestUsersAndPermissions"));
}

void InboundUsersAndPermsModel::take(Principal::Kind kind, const QList<Principal> &people)
{
    // Stored before the list is told of the update, so that an edit that runs from there finds the
    // new people and their new indexes.
    m_people[kind].all = Principal::numbered(kind, people);
    m_people[kind].list.update();
    emit changed();
    // The list may be what a successful addition was still waiting for.
    showAdded();
}

QList<Principal> InboundUsersAndPermsModel::principals(Principal::Kind kind) const
{
    QList<Principal> people = m_people[kind].all;
    // The host also lists users whose password isn't set; they stay in the store, where
    // passwordUser() finds them.
    if (kind == Principal::DevicePassword)
        people.removeIf([](const Principal &person) { return !person.isActive; });
    // The mark is put on the copies only, so a new list from the host can't wipe it out.
    for (Principal &person : people)
        person.isWaiting = m_waiting.contains(person.key);
    return people;
}

const Principal *InboundUsersAndPermsModel::find(const QString &key) const
{
    for (const People &people : m_people) {
        for (const Principal &person : people.all) {
            if (person.key == key)
                return &person;
        }
    }
    return nullptr;
}

const Principal *InboundUsersAndPermsModel::passwordUser(int index) const
{
    // A reference, not a copy, as the returned pointer must outlive this method.
    const QList<Principal> &users = m_people[Principal::DevicePassword].all;
    const auto user =
        std::find_if(users.begin(), users.end(), [index](const Principal &each) { return each.index == index; });
    return user == users.end() ? nullptr : &*user;
}

QList<Permission> InboundUsersAndPermsModel::permissions(const Principal &person) const
{
    QList<Permission> permissions = person.permissions;
    // A permission for everybody is stored in settings parameters, so one without any has nothing
    // to change.
    if (person.isGlobal())
        permissions.removeIf([](const Permission &permission) { return permission.globalParams.isEmpty(); });
    return permissions;
}

void InboundUsersAndPermsModel::edit(const QString &key, const Edit &edit)
{
    const Principal *person = find(key);
    // Everybody's entry has no place.
    if (!person || person->index < 0)
        return;
    // A key is entered once for each edit. With two edits of one person, the first to run removes
    // one entry and the person still counts as waiting.
    m_waiting.append(key);
    // The person is copied, since the pointer may be invalid once a new list has come and this
    // runs.
    m_people[person->kind].list.edit([=, this, seen = *person] {
        m_waiting.removeOne(key);
        if (const Principal *now = find(key))
            return edit(*now);
        // There may be somebody else of that name by now, and nobody can tell which of them was meant.
        const QList<Principal> &people = m_people[seen.kind].all;
        // If nobody of that name is left, the edit ends silently, and its callback is not run.
        if (std::any_of(people.begin(), people.end(), [&](const Principal &one) { return one.name == seen.name; }))
            m_settings.tellRefused(seen.title(), false);
    });
    emit changed();
}

void InboundUsersAndPermsModel::setPermissionGroup(const QString &key, PermissionGroup::Group group)
{
    if (group == PermissionGroup::Custom) {
        // What is custom shows in the single permissions, and those are edited one by one.
        for (People &people : m_people) {
            for (Principal &person : people.all) {
                // Changes what is shown and sends nothing; the next list from the host replaces
                // it.
                if (person.key == key)
                    person.permissionGroup = QString();
            }
        }
        emit changed();
        return;
    }
    edit(key, [this, group](const Principal &person) {
        QVariantMap argument{{QStringLiteral("index"), person.index},
                             {QStringLiteral("isGuest"), person.isGuest},
                             {QStringLiteral("authType"), Principal::authType(person.kind)}};
        // A group without a code is sent without that argument.
        if (const char *code = PermissionGroup::of(group).code)
            argument.insert(QStringLiteral("code"), QString::fromLatin1(code));
        m_serverUi.order(QLatin1StringView("setPermissionGroup"), argument, person.title());
    });
}

void InboundUsersAndPermsModel::setPermission(const QString &key, int code, bool allow)
{
    const Principal *person = find(key);
    if (!person)
        return;
    const auto permission = std::find_if(person->permissions.begin(), person->permissions.end(),
                                         [code](const Permission &each) { return each.code == code; });
    if (permission == person->permissions.end())
        return;
    // Put together now, because the pointers into the list may not last until the host answers.
    const QString name = person->title() + QStringLiteral(", ") + permission->description;
    if (person->isGlobal()) {
        // One permission can stand for several parameters. Each is written by itself and each
        // refusal is told by itself.
        for (const QString &parameter : permission->globalParams)
            m_settings.setParamValue(parameter, allow ? QStringLiteral("true") : QStringLiteral("false"), false, this,
                                     [this, name](const WriteOutcome &outcome) {
                                         if (!outcome)
                                             m_settings.tellRefused(name, outcome);
                                     });
        return;
    }
    edit(key, [=, this](const Principal &person) {
        m_serverUi.order(QLatin1StringView("setPermission"),
                         QVariantMap{{QStringLiteral("index"), person.index},
                                     {QStringLiteral("isGuest"), person.isGuest},
                                     {QStringLiteral("code"), code},
                                     {QStringLiteral("allow"), allow},
                                     {QStringLiteral("authType"), Principal::authType(person.kind)}},
                         name);
    });
}

void InboundUsersAndPermsModel::remove(const QString &key)
{
    edit(key, [this](const Principal &person) {
        HostList &list = m_people[person.kind].list;
        list.beginChange();
        // edit() has just taken its own mark away; this one keeps the person waiting until the
        // host has answered.
        m_waiting.append(person.key);
        m_serverUi.order(QLatin1StringView("remove"),
                         QVariantMap{{QStringLiteral("index"), person.index},
                                     {QStringLiteral("authType"), Principal::authType(person.kind)}},
                         person.title(), this, [this, &list, key = person.key](const MethodReply &) {
                             // Done for a refusal too, or the person would look busy for good.
                             // Whether they are gone is for the next list to say.
                             m_waiting.removeOne(key);
                             list.endChange();
                             emit changed();
                         });
    });
}

void InboundUsersAndPermsModel::addSystemPrincipal(const QString &name, bool isGroup)
{
    add(Principal::SystemAccount, QLatin1StringView("addSystemAuthPrincipal"), values(name, isGroup), name,
        [name](const Principal &person) { return person.name == name; });
}

void InboundUsersAndPermsModel::addCloudGroup(const QString &uuid, const QString &displayName)
{
    add(Principal::CloudGroup, QLatin1StringView("addCloudAuthGroup"), values(uuid, displayName),
        displayName.isEmpty() ? uuid : displayName,
        [uuid](const Principal &group) { return group.groupId.compare(uuid, Qt::CaseInsensitive) == 0; });
}

void InboundUsersAndPermsModel::add(Principal::Kind kind, QLatin1StringView method, const QVariant &argument,
                                    const QString &name, const IsIt &isIt)
{
    HostList &list = m_people[kind].list;
    // Counted before the order goes out, as the new list may arrive before the reply. With one
    // "Anna" there already, the addition shows only when there are two.
    const Added added{kind, isIt, std::ranges::count_if(principals(kind), isIt)};
    list.beginChange();
    // The reply and the list can come in either order: if the list was first, showAdded() finds
    // the person at once, otherwise take() tries again later.
    m_serverUi.order(method, argument, name, this, [=, this, &list](const MethodReply &reply) {
        list.endChange();
        if (reply.isSuccess())
            showAdded(added);
    });
}

void InboundUsersAndPermsModel::showAdded(const Added &added)
{
    // A newer addition takes the place of one that hasn't shown yet.
    m_added = added;
    showAdded();
}

void InboundUsersAndPermsModel::showAdded()
{
    if (!m_added)
        return;
    QList<Principal> alike = principals(m_added->kind);
    alike.removeIf(std::not_fn(m_added->isIt));
    // Not in the list yet, so m_added is kept for the next one.
    if (alike.size() <= m_added->namesakes)
        return;
    // Reset before the signal, so that one addition is told once even if a listener causes another
    // update.
    m_added.reset();
    // Among several that match, the last in the list is taken for the new one.
    emit added(alike.last().key);
}

void InboundUsersAndPermsModel::setPassword(int index, const QString &password, const QString &repeated,
                                            QObject *context, const PasswordAnswered &answered)
{
    const IsIt isIt = [index](const Principal &user) { return user.index == index; };
    const Principal *user = passwordUser(index);
    // Asked before sending, because by the time of the answer the user may already be listed as
    // active.
    const bool isNew = !user || !user->isActive;
    // The outcome comes as a message of its own, setLumoPasswdError or lumoPasswdSet, and no index
    // comes with it. The place is kept to withdraw just this request if the call itself fails.
    const int place = m_passwords.wait(context, [=, this](const std::optional<QString> &error) {
        if (!error && isNew)
            showAdded({Principal::DevicePassword, isIt});
        answered(error);
    });
    m_serverUi.call(QLatin1StringView("setLumoAuthPassword"), values(index, password, repeated), this,
                    [this, place](const MethodReply &reply) {
                        // A successful reply says only that the call arrived; the password isn't
                        // stored until the message says so.
                        if (!reply.isSuccess())
                            m_passwords.refuse(place, reply.reason());
                    });
}

void InboundUsersAndPermsModel::setPassword(const QString &key, const QString &password, const QString &repeated,
                                            QObject *context, const PasswordAnswered &answered)
{
    // The index is read when the edit runs, so the password goes to the same person even if the
    // list was renumbered meanwhile.
    edit(key, [=, this, context = QPointer(context)](const Principal &person) {
        // A form that was closed meanwhile sends nothing.
        if (context)
            setPassword(person.index, password, repeated, context, answered);
    });
}

const Principal *InboundUsersAndPermsModel::cloudGroup(const QString &uuid) const
{
    const QString wanted = uuid.trimmed();
    for (const Principal &group : m_people[Principal::CloudGroup].all) {
        // Groups without an id are passed over, as an empty text would otherwise match them.
        if (!group.groupId.isEmpty() && group.groupId.compare(wanted, Qt::CaseInsensitive) == 0)
            return &group;
    }
    return nullptr;
}
