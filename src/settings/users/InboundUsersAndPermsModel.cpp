#include "InboundUsersAndPermsModel.h"

#include "my_device/server/ServerUiChannel.h"
#include "settings/parameters/SettingsRepository.h"

#include <QTimer>

#include <algorithm>

InboundUsersAndPermsModel::InboundUsersAndPermsModel(ServerUiChannel &serverUi, SettingsRepository &settings,
                                                     std::chrono::milliseconds lookupTime)
    : m_serverUi(serverUi), m_settings(settings), m_lookupTime(lookupTime)
{
    serverUi.on("permissionsUpdated", [this] { request(); });
    serverUi.on("updateSystemAuthPrincipals",
                [this](const QList<Principal> &people) { take(Principal::SystemAccount, people); });
    serverUi.on("updateCloudAuthPrincipals",
                [this](const QList<Principal> &people) { take(Principal::CloudGroup, people); });
    serverUi.on("updateLumoAuthPrincipals",
                [this](const QList<Principal> &people) { take(Principal::DevicePassword, people); });
    const auto follow = [this](bool &flag) {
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
    serverUi.on("setLumoPasswdError", [this](const std::optional<QString> &error) {
        m_passwordError = error.value_or(QString());
        finishPassword(false);
        emit changed();
    });
    serverUi.on("lumoPasswdSet", [this] { finishPassword(true); });
    serverUi.on("groupLookupResult", [this](const NamedArguments &result) {
        const QString id = result.text("requestId");
        const QVariant success = result.optionalBool("success");
        if (!success.isValid())
            throw MessageError(QStringLiteral("Expected whether the group was found"));
        const GroupLookupResult group{success.toBool(), result.optionalText("displayName").toString(),
                                      result.optionalText("uuid").toString(), result.optionalText("error").toString()};
        if (id == m_lookupId && m_groupAnswered)
            std::exchange(m_groupAnswered, nullptr)(group);
    });
}

void InboundUsersAndPermsModel::init()
{
    for (People &people : m_people) {
        people.all.clear();
        people.waiting.clear();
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
    People &list = m_people[kind];
    list.all = Principal::numbered(kind, people);
    // This one may have been on its way already when the edit reached the host.
    if (!list.unanswered) {
        list.isOutdated = false;
        for (const auto &[key, waiting] : std::exchange(list.waiting, {}))
            edit(key, waiting);
    }
    emit changed();
}

QList<Principal> InboundUsersAndPermsModel::principals(Principal::Kind kind) const
{
    QList<Principal> people = m_people[kind].all;
    if (kind == Principal::DevicePassword)
        people.removeIf([](const Principal &person) { return !person.isActive; });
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

QList<Permission> InboundUsersAndPermsModel::permissions(const Principal &person) const
{
    QList<Permission> permissions = person.permissions;
    if (person.isGlobal())
        permissions.removeIf([](const Permission &permission) { return permission.globalParams.isEmpty(); });
    return permissions;
}

void InboundUsersAndPermsModel::edit(const QString &key, const Edit &edit)
{
    const Principal *person = find(key);
    if (!person)
        return;
    People &list = m_people[person->kind];
    if (list.isOutdated) {
        list.waiting.append({key, edit});
        // The host may have refused the other edit, and then has nothing to tell by itself.
        if (!list.unanswered && list.waiting.size() == 1)
            request();
        return;
    }
    if (person->index >= 0)
        edit(*person);
}

void InboundUsersAndPermsModel::changeList(Principal::Kind kind, QLatin1StringView method, const QVariant &argument,
                                           const QString &added)
{
    const int number = ++m_edits;
    m_people[kind].unanswered = number;
    m_people[kind].isOutdated = true;
    m_serverUi.call(method, argument, this, [this, kind, number, added](const MethodReply &reply) {
        if (!added.isEmpty() && !reply.isSuccess())
            emit additionRefused(added, reply.errorMessage());
        People &list = m_people[kind];
        if (list.unanswered != number)
            return;
        list.unanswered = 0;
        if (!list.waiting.isEmpty())
            request();
    });
}

void InboundUsersAndPermsModel::setPermissionGroup(const QString &key, PermissionGroup::Group group)
{
    if (group == PermissionGroup::Custom) {
        // What is custom shows in the single permissions, and those are edited one by one.
        for (People &people : m_people) {
            for (Principal &person : people.all) {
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
        if (const char *code = PermissionGroup::of(group).code)
            argument.insert(QStringLiteral("code"), QString::fromLatin1(code));
        m_serverUi.call(QLatin1StringView("setPermissionGroup"), argument);
    });
}

void InboundUsersAndPermsModel::setPermission(const QString &key, int code, bool allow)
{
    const Principal *person = find(key);
    if (person && person->isGlobal()) {
        for (const Permission &permission : person->permissions) {
            if (permission.code != code)
                continue;
            for (const QString &parameter : permission.globalParams)
                m_settings.setParamValue(parameter, allow ? QStringLiteral("true") : QStringLiteral("false"));
        }
        return;
    }
    edit(key, [this, code, allow](const Principal &person) {
        m_serverUi.call(QLatin1StringView("setPermission"),
                        QVariantMap{{QStringLiteral("index"), person.index},
                                    {QStringLiteral("isGuest"), person.isGuest},
                                    {QStringLiteral("code"), code},
                                    {QStringLiteral("allow"), allow},
                                    {QStringLiteral("authType"), Principal::authType(person.kind)}});
    });
}

void InboundUsersAndPermsModel::remove(const QString &key)
{
    edit(key, [this](const Principal &person) {
        changeList(person.kind, QLatin1StringView("remove"),
                   QVariantMap{{QStringLiteral("index"), person.index},
                               {QStringLiteral("authType"), Principal::authType(person.kind)}});
    });
}

void InboundUsersAndPermsModel::addSystemPrincipal(const QString &name, bool isGroup)
{
    changeList(Principal::SystemAccount, QLatin1StringView("addSystemAuthPrincipal"), values(name, isGroup), name);
}

void InboundUsersAndPermsModel::addCloudGroup(const QString &uuid, const QString &displayName)
{
    changeList(Principal::CloudGroup, QLatin1StringView("addCloudAuthGroup"), values(uuid, displayName), displayName);
}

void InboundUsersAndPermsModel::clearPasswordError()
{
    m_passwordError.clear();
    emit changed();
}

void InboundUsersAndPermsModel::setPassword(int index, const QString &password, const QString &repeated,
                                            QObject *context, const PasswordAnswered &answered)
{
    m_passwordAnswered = [context = QPointer(context), answered](bool stored) {
        if (context)
            answered(stored);
    };
    m_serverUi.call(QLatin1StringView("setLumoAuthPassword"), values(index, password, repeated), this,
                    [this, number = ++m_passwords](const MethodReply &reply) {
                        if (reply.isSuccess() || number != m_passwords)
                            return;
                        const AppLocalizations &texts = AppLocalizations::current();
                        m_passwordError = reply.kind() == MethodReply::Kind::Error && !reply.errorMessage().isEmpty()
                            ? reply.errorMessage()
                            : texts.da_change_refused(texts.sign_in_password());
                        finishPassword(false);
                        emit changed();
                    });
}

void InboundUsersAndPermsModel::setPassword(const QString &key, const QString &password, const QString &repeated,
                                            QObject *context, const PasswordAnswered &answered)
{
    edit(key, [=, this, context = QPointer(context)](const Principal &person) {
        // A form that was closed meanwhile sends nothing.
        if (context)
            setPassword(person.index, password, repeated, context, answered);
    });
}

void InboundUsersAndPermsModel::finishPassword(bool stored)
{
    if (m_passwordAnswered)
        std::exchange(m_passwordAnswered, nullptr)(stored);
}

void InboundUsersAndPermsModel::lookUpGroup(GroupName kind, const QString &text, QObject *context,
                                            const GroupAnswered &answered)
{
    const auto isDone = std::make_shared<bool>(false);
    const GroupAnswered finish = [context = QPointer(context), answered, isDone](const GroupLookupResult &result) {
        if (context && !std::exchange(*isDone, true))
            answered(result);
    };
    const QString id = QStringLiteral("lookup_%1").arg(++m_lookups);
    m_lookupId = id;
    m_groupAnswered = finish;
    const bool byName = kind == GroupName::DisplayName;
    m_serverUi.call(byName ? QLatin1StringView("lookupGroupByName") : QLatin1StringView("lookupGroupByUuid"),
                    QVariantMap{{byName ? QStringLiteral("name") : QStringLiteral("uuid"), text},
                                {QStringLiteral("requestId"), id}},
                    context, [finish](const MethodReply &reply) {
                        if (!reply.isSuccess())
                            finish({.error = QStringLiteral("connectionError")});
                    });
    QTimer::singleShot(m_lookupTime, context, [finish] { finish({.error = QStringLiteral("timeout")}); });
}

const Principal *InboundUsersAndPermsModel::cloudGroup(const QString &uuid) const
{
    const QString wanted = uuid.trimmed();
    for (const Principal &group : m_people[Principal::CloudGroup].all) {
        if (!group.groupId.isEmpty() && group.groupId.compare(wanted, Qt::CaseInsensitive) == 0)
            return &group;
    }
    return nullptr;
}
