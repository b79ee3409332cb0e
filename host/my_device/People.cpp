/*
 * Keeps the people who may connect, in one list for each way to prove who they are, and answers
 * the window's calls that edit them. An edit of a person first passes mayRefuse(), then alters
 * m_people and ends with changed(), which notes it, saves all lists and has tell() send them.
 * read() and written() turn stored data into a person and back, and told() makes the fuller form
 * for the window. The permissions there are come from data(), while what everybody may do is
 * worked out from the server's settings.
 */
#include "People.h"

#include "Server.h"

#include "host/console/Command.h"
#include "host/data/TypedJson.h"

#include <QTimer>

#include <chrono>

using namespace std::chrono_literals;

namespace {

const QString peopleKey = QStringLiteral("people");
// These three are the keys of m_people and of the saved lists, and what a command's authType has
// to match.
const QString devicePassword = QStringLiteral("LumoAuth");
const QString systemAccount = QStringLiteral("SystemAuth");
const QString singleSignOn = QStringLiteral("CloudSso");
constexpr int shortestPassword = 6;

const Command showChanges("access", "what was changed about who may connect to this computer",
                          [](People &people, const QString &) { return people.changes(); });
const Command refuseNext("access-refuse", "refuse the next of those changes",
                         [](People &people, const QString &) { people.refuse(); });

const QVariantMap &data()
{
    static const QVariantMap data = readData("people").toMap();
    return data;
}

// With their codes, parameters and the sets that they are in.
QVariantList permissions()
{
    return data()[QStringLiteral("permissions")].toList();
}

// Exactly one of the last three flags is true: a valid value means allowed or denied, an invalid
// QVariant means not specified.
QVariantMap permission(const QVariantMap &data, const QVariant &allowed)
{
    return {{QStringLiteral("code"), data[QStringLiteral("code")]},
            {QStringLiteral("description"), data[QStringLiteral("description")]},
            {QStringLiteral("globalParams"), data[QStringLiteral("parameters")]},
            {QStringLiteral("allowed"), allowed.isValid() && allowed.toBool()},
            {QStringLiteral("denied"), allowed.isValid() && !allowed.toBool()},
            {QStringLiteral("notSpecified"), !allowed.isValid()}};
}

} // namespace

People::People(FeatureWindow &window, Server &server) : Feature(window), m_ui(server.ui())
{
    // What changed() saved in an earlier run wins over the lists in the data.
    const QVariantMap kept = state().value(peopleKey, data()[QStringLiteral("people")]).toMap();
    for (const QString &authType : {devicePassword, systemAccount, singleSignOn}) {
        for (const QVariant &person : kept[authType].toList())
            m_people[authType].append(read(person.toMap()));
    }
    m_ui.on("requestUsersAndPermissions", [this] { QTimer::singleShot(0, this, &People::tell); });
    answerEdits();
    answerPasswords();
    answerLookups();
    // Some settings are permissions for everybody.
    connect(&window.host.settings.server, &ParameterStore::changed, this, [this](const QString &name) {
        const bool isMethod = name == u"Authentication";
        bool isPermission = false;
        for (const QVariant &each : permissions())
            isPermission |= each.toMap()[QStringLiteral("parameters")].toStringList().contains(name);
        // The constructor's parameter hides window() in here, hence this->. No person is altered,
        // but everybody()'s permissions depend on the setting, so the lists have to go out again.
        if (isMethod || isPermission)
            changed(name + QStringLiteral(" is \"%1\"").arg(this->window().host.settings.server.value(name)));
    });
}

People::Person People::read(const QVariantMap &data)
{
    Person person{.name = data[QStringLiteral("name")].toString(),
                  .group = data[QStringLiteral("group")].toString(),
                  .groupId = data[QStringLiteral("groupId")].toString(),
                  .allowed = {},
                  .isGuest = data[QStringLiteral("isGuest")].toBool(),
                  .isDisabled = data[QStringLiteral("isDisabled")].toBool(),
                  .isFixed = data[QStringLiteral("isFixed")].toBool(),
                  .hasPassword = data[QStringLiteral("hasPassword")].toBool()};
    // Without a list of codes the group decides: it is searched for in the permission's groups
    // text, so "d" gives each permission whose text has a d in it. A list that is there wins, even
    // an empty one, and the group is then only a label.
    if (!data.contains(QStringLiteral("allowed"))) {
        for (const QVariant &each : permissions()) {
            const QVariantMap permission = each.toMap();
            if (!person.group.isEmpty() && permission[QStringLiteral("groups")].toString().contains(person.group))
                person.allowed.append(permission[QStringLiteral("code")].toInt());
        }
    }
    for (const QVariant &code : data[QStringLiteral("allowed")].toList())
        person.allowed.append(code.toInt());
    return person;
}

// The codes are always written, so that a person who is read back has exactly these and isn't
// given the group's set anew. A null group is left out, because a missing key reads as null again.
QVariantMap People::written(const Person &person)
{
    QVariantMap data{{QStringLiteral("name"), person.name},
                     {QStringLiteral("groupId"), person.groupId},
                     {QStringLiteral("allowed"), QVariantList(person.allowed.begin(), person.allowed.end())},
                     {QStringLiteral("isGuest"), person.isGuest},
                     {QStringLiteral("isDisabled"), person.isDisabled},
                     {QStringLiteral("isFixed"), person.isFixed},
                     {QStringLiteral("hasPassword"), person.hasPassword}};
    if (!person.group.isNull())
        data.insert(QStringLiteral("group"), person.group);
    return data;
}

void People::start()
{
    if (!options().inbound)
        return;
    m_ui.call(QLatin1StringView("updateAuthMethods"), data()[QStringLiteral("methods")]);
    m_ui.call(QLatin1StringView("updateDuoSettings"), QVariantList(m_duo.begin(), m_duo.end()));
    tell();
}

// The flag is cleared as it is read, so one refuse() stops one edit. Callers ask before they alter
// anything, since the exception ends them at once.
void People::mayRefuse()
{
    if (std::exchange(m_refuses, false))
        throw MessageError(QStringLiteral("Your company doesn't allow it."));
}

QList<People::Person> &People::list(const NamedArguments &command)
{
    mayRefuse();
    const auto found = m_people.find(command.text("authType"));
    if (found == m_people.end())
        throw MessageError(QStringLiteral("There is no such kind of people"));
    return *found;
}

People::Person &People::at(const NamedArguments &command)
{
    QList<Person> &people = list(command);
    return people[command.index("index", int(people.size()) - 1)];
}

// Reads the person again without the key "allowed", which makes read() take the codes from the
// group; a null or empty group leaves none. A field that isn't listed here falls back to its
// default, so a new one in Person has to be added here as well.
void People::give(Person &person, const QString &group)
{
    person = read({{QStringLiteral("name"), person.name},
                   {QStringLiteral("groupId"), person.groupId},
                   {QStringLiteral("group"), group},
                   {QStringLiteral("isGuest"), person.isGuest},
                   {QStringLiteral("isDisabled"), person.isDisabled},
                   {QStringLiteral("isFixed"), person.isFixed},
                   {QStringLiteral("hasPassword"), person.hasPassword}});
}

void People::answerEdits()
{
    m_ui.on("addSystemAuthPrincipal", [this](const QString &name, bool isGroup) {
        mayRefuse();
        m_people[systemAccount].append(
            read({{QStringLiteral("name"), name}, {QStringLiteral("group"), QStringLiteral("d")}}));
        changed((isGroup ? QStringLiteral("added group ") : QStringLiteral("added user ")) + name);
    });
    m_ui.on("addCloudAuthGroup", [this](const QString &uuid, const QString &name) {
        mayRefuse();
        m_people[singleSignOn].append(read({{QStringLiteral("name"), name + QStringLiteral(" [example.com]")},
                                            {QStringLiteral("groupId"), uuid},
                                            {QStringLiteral("group"), QStringLiteral("d")}}));
        changed(QStringLiteral("added group ") + name);
    });
    m_ui.on("setPermissionGroup", [this](const NamedArguments &command) {
        Person &person = at(command);
        const QString group = command.optionalText("code").toString();
        give(person, group);
        changed(QStringLiteral("%1 has the permissions \"%2\"").arg(person.name, group));
    });
    m_ui.on("setPermission", [this](const NamedArguments &command) {
        Person &person = at(command);
        const int code = command.index("code", 1000);
        const bool allow = command.optionalBool("allow").toBool();
        person.allowed.removeAll(code);
        if (allow)
            person.allowed.append(code);
        // Empty but not null, so told() sends an empty group and not none at all: the codes are
        // now the person's own.
        person.group = QStringLiteral("");
        for (const QVariant &each : permissions()) {
            const QVariantMap permission = each.toMap();
            if (permission[QStringLiteral("code")] == code)
                changed(QStringLiteral("%1 %2: %3")
                            .arg(person.name, allow ? u"may" : u"may not",
                                 permission[QStringLiteral("description")].toString()));
        }
    });
    m_ui.on("remove", [this](const NamedArguments &command) {
        Person &person = at(command);
        // A copy, because removeAt() ends the life of what person refers to, and the name is still
        // needed for the change's line.
        const QString name = person.name;
        if (person.isFixed)
            throw MessageError(QStringLiteral("%1 can't be removed").arg(name));
        // The index to remove is the distance of the person's address from the start of the list.
        // The users in the list of devicePassword only lose their password, since tell() and
        // setPassword() go by position there.
        QList<Person> &people = m_people[command.text("authType")];
        // Users with a password of this computer's keep their place.
        if (&people == &m_people[devicePassword])
            person.hasPassword = false;
        else
            people.removeAt(&person - people.constData());
        changed(QStringLiteral("removed ") + name);
    });
    m_ui.on("setDuoParam", [this](const QString &integrationKey, const QString &secretKey, const QString &apiHost) {
        mayRefuse();
        // Held in memory only, and the change's line doesn't name the new values. tell() doesn't
        // send them, so they get a call of their own.
        m_duo = {integrationKey, secretKey, apiHost};
        changed(QStringLiteral("other Duo settings"));
        QTimer::singleShot(0, this, [this] {
            m_ui.call(QLatin1StringView("updateDuoSettings"), QVariantList(m_duo.begin(), m_duo.end()));
        });
    });
}

void People::answerPasswords()
{
    m_ui.on("setLumoAuthPassword", [this](int index, const QString &password, const QString &repeated) {
        // The password is set at once and only the outcome waits 300 ms, so the new lists from
        // changed() go out before it. A refusal is thrown here and starts no timer.
        const QString error = setPassword(index, password, repeated);
        QTimer::singleShot(300ms, this, [this, error] {
            if (error.isEmpty())
                m_ui.call(QLatin1StringView("lumoPasswdSet"));
            else
                m_ui.call(QLatin1StringView("setLumoPasswdError"), error);
        });
    });
    m_ui.on("hasPasswords", [this] { return hasPasswords(); });
    m_ui.on("hasPassword", [this](int index) { return m_people[devicePassword].value(index).hasPassword; });
    m_ui.on("removePasswords", [this] {
        mayRefuse();
        for (Person &person : m_people[devicePassword])
            person.hasPassword = false;
        changed(QStringLiteral("removed all passwords"));
    });
}

bool People::hasPasswords() const
{
    const QList<Person> users = m_people[devicePassword];
    return std::any_of(users.begin(), users.end(), [](const Person &user) { return user.hasPassword; });
}

// What is wrong comes back as a text, empty when all is well; a refusal is thrown instead. The
// first fault ends the checks, so "abc" and "abd" are called different, not too short. Five
// characters are too few, six will do.
QString People::setPassword(int index, const QString &password, const QString &repeated)
{
    mayRefuse();
    QList<Person> &users = m_people[devicePassword];
    if (index < 0 || index >= users.size() || users[index].isGuest)
        return QStringLiteral("There is no such user.");
    if (password != repeated)
        return QStringLiteral("The passwords aren't the same.");
    if (password.size() < shortestPassword)
        return QStringLiteral("The password is too short.");
    users[index].hasPassword = true;
    changed(QStringLiteral("%1 has a new password").arg(users[index].name));
    return {};
}

void People::answerLookups()
{
    m_ui.on("lookupGroupByName", [this](const NamedArguments &query) { lookUp("name", query); });
    m_ui.on("lookupGroupByUuid", [this](const NamedArguments &query) { lookUp("uuid", query); });
}

// The field that by names is compared in both the query and the directory, without regard to case.
// The result begins as a failure, which stays if no group matches.
void People::lookUp(const char *by, const NamedArguments &query)
{
    QVariantMap result{{QStringLiteral("requestId"), query.text("requestId")},
                       {QStringLiteral("success"), false},
                       {QStringLiteral("error"), QStringLiteral("notFound")}};
    for (const QVariant &each : data()[QStringLiteral("directory")].toList()) {
        const QVariantMap group = each.toMap();
        if (group[QLatin1StringView(by)].toString().compare(query.text(by), Qt::CaseInsensitive) != 0)
            continue;
        // Without an error the group is found; with a text the lookup fails with that text; an
        // empty one returns before the timer starts, so the window hears nothing.
        const QVariant error = group.value(QStringLiteral("error"));
        // One is never answered.
        if (error.isValid() && error.toString().isEmpty())
            return;
        result[QStringLiteral("success")] = !error.isValid();
        if (error.isValid()) {
            result[QStringLiteral("error")] = error;
        } else {
            result.remove(QStringLiteral("error"));
            result[QStringLiteral("displayName")] = group[QStringLiteral("name")];
            result[QStringLiteral("uuid")] = group[QStringLiteral("uuid")];
        }
    }
    // requestId goes back with the answer, since other lookups may have begun in these 600 ms.
    QTimer::singleShot(600ms, this, [this, result] { m_ui.call(QLatin1StringView("groupLookupResult"), result); });
}

// Has to come last in an edit: it saves all lists as they are now, and what is altered afterwards
// isn't saved with them. tell() waits for the event loop, so the call that led here is answered
// first.
void People::changed(const QString &change)
{
    m_changes.append(change);
    QVariantMap kept;
    for (auto people = m_people.cbegin(); people != m_people.cend(); ++people) {
        QVariantList list;
        for (const Person &person : *people)
            list.append(written(person));
        kept.insert(people.key(), list);
    }
    state().setValue(peopleKey, kept);
    QTimer::singleShot(0, this, &People::tell);
}

void People::tell()
{
    const QList<Person> users = m_people[devicePassword];
    m_ui.call(QLatin1StringView("setAvailableLumoUsers"),
              values(!users.value(1).hasPassword, !users.value(2).hasPassword));
    m_ui.call(QLatin1StringView("updateLumoAuthPrincipals"), told(devicePassword));
    m_ui.call(QLatin1StringView("updateSystemAuthPrincipals"), told(systemAccount));
    m_ui.call(QLatin1StringView("updateCloudAuthPrincipals"), told(singleSignOn));
}

// The entry for everybody, with an empty name. A permission may hang on several settings: of two,
// one being on gives 0 < 1 < 2, which is mixed and so not specified; both on is allowed, none is
// denied. A permission without settings counts 0 and is denied too.
QVariantMap People::everybody() const
{
    QVariantList all;
    for (const QVariant &each : permissions()) {
        const QVariantMap data = each.toMap();
        int on = 0;
        const QStringList parameters = data[QStringLiteral("parameters")].toStringList();
        for (const QString &parameter : parameters) {
            const QString value = window().host.settings.server.value(parameter);
            on += value == u"1" || value == u"true";
        }
        const bool isMixed = on > 0 && on < parameters.size();
        all.append(permission(data, isMixed ? QVariant() : QVariant(on > 0)));
    }
    return {{QStringLiteral("name"), QString()}, {QStringLiteral("permission"), all}};
}

// Everybody comes first, so person 0 of m_people is entry 1 here. A single person's permissions
// are allowed or denied, never unspecified, as contains() always gives a valid value.
QVariantList People::told(const QString &authType) const
{
    QVariantList told{everybody()};
    for (const Person &person : m_people[authType]) {
        QVariantList all;
        for (const QVariant &each : permissions()) {
            const QVariantMap data = each.toMap();
            all.append(permission(data, person.allowed.contains(data[QStringLiteral("code")].toInt())));
        }
        QVariantMap map{{QStringLiteral("name"), person.name},
                        {QStringLiteral("isGuest"), person.isGuest},
                        {QStringLiteral("permission"), all},
                        {QStringLiteral("permissionGroup"), person.group.isNull() ? QVariant() : person.group}};
        if (authType == devicePassword) {
            // A guest counts as active without a password, since setPassword() gives guests none.
            map[QStringLiteral("isActive")] = person.hasPassword || person.isGuest;
            map[QStringLiteral("canBeDeleted")] = !person.isFixed;
        } else {
            map[QStringLiteral("enabled")] = !person.isDisabled;
            map[QStringLiteral("groupId")] = person.groupId.isEmpty() ? QVariant() : person.groupId;
        }
        told.append(map);
    }
    return told;
}
