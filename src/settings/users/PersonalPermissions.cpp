/*
 * Turns the permissions of one person into check boxes, and tells which sets of permissions can be
 * chosen for them. Each change of the source or of the person runs refresh(), which looks the
 * person up by key, keeps a copy and rebuilds the boxes from it. The getters answer from that
 * copy, while edits go to the source by key and change nothing here until the source reports a
 * change.
 */
#include "PersonalPermissions.h"

#include "l10n/LocalizationContext.h"

PersonalPermissions::PersonalPermissions(QObject *parent) : KeyedListModel(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &PersonalPermissions::changed);
}

void PersonalPermissions::setSource(InboundUsersAndPermsModel *source)
{
    m_source = source;
    connect(source, &InboundUsersAndPermsModel::changed, this, &PersonalPermissions::refresh);
    refresh();
}

void PersonalPermissions::setPerson(const QString &key)
{
    m_key = key;
    refresh();
}

void PersonalPermissions::refresh()
{
    // When nobody has the key, the copy becomes a default Principal: its key is empty, so there is
    // no title and the group can't be changed. The copy has to be in place before the boxes are
    // built, since box() reads it.
    const Principal *person = m_source ? m_source->find(m_key) : nullptr;
    m_person = person ? *person : Principal();
    QList<PermissionBox> boxes;
    if (person) {
        for (const Permission &permission : m_source->permissions(*person))
            boxes.append(box(permission));
    }
    follow(boxes);
    emit changed();
}

PermissionBox PersonalPermissions::box(const Permission &permission) const
{
    PermissionBox box{.code = permission.code, .text = permission.description, .isChecked = false};
    // Somebody with a password of their own, neither the guest nor everybody's entry: their boxes
    // can be seen but not changed.
    const bool isNamedUser = m_person.kind == Principal::DevicePassword && !m_person.isGuest && !m_person.isGlobal();
    // The last condition locks a permission that is neither allowed, denied nor left open, as
    // there is no state to switch from.
    box.isLocked = m_source->isLocked(m_person) || isNamedUser || !m_person.isEnabled || permission.isPolicyLocked
        || !m_source->allowsCustomPermissions() || (!permission.allowed && !permission.isLeftOpen);
    // Whoever is disabled gets unchecked, locked boxes, whatever the host says is allowed. Below,
    // an empty `allowed` gives a mixed box for everybody's entry but an unchecked one for a
    // person.
    if (!m_person.isEnabled)
        return box;
    // Only what is for everybody can be left open.
    if (m_person.isGlobal())
        box.isChecked = permission.allowed;
    else
        box.isChecked = !permission.isLeftOpen && permission.allowed.value_or(false);
    return box;
}

int PersonalPermissions::group() const
{
    // -1 stands for a code that isn't in the table. A missing code is no access, which is 0, and
    // so is the answer when nobody was found.
    const PermissionGroup *group = PermissionGroup::fromCode(m_person.permissionGroup);
    return group ? group->group : -1;
}

QString PersonalPermissions::groupName() const
{
    const PermissionGroup *group = PermissionGroup::fromCode(m_person.permissionGroup);
    return group ? (AppLocalizations::current().*group->name)() : QString();
}

QVariantList PersonalPermissions::groups() const
{
    QVariantList groups;
    for (const PermissionGroup &group : permissionGroups) {
        // No access is offered to the guest alone, and the custom set only while the source allows
        // it. The others are there for everybody.
        const bool isOffered = group.group == PermissionGroup::NoAccess ? m_person.isGuest
            : group.group == PermissionGroup::Custom ? m_source && m_source->allowsCustomPermissions()
                                                     : true;
        if (isOffered)
            groups.append(QVariantMap{{QStringLiteral("text"), (AppLocalizations::current().*group.name)()},
                                      {QStringLiteral("value"), int(group.group)}});
    }
    return groups;
}

bool PersonalPermissions::canChangeGroup() const
{
    // Both locks are asked because isLocked() looks only at the guest's own lock for a guest. A
    // guest's group can therefore change only when neither is set.
    if (!m_source || m_person.key.isEmpty() || m_source->isPolicyLocked() || m_source->isLocked(m_person))
        return false;
    return m_person.isEnabled && !m_person.isGlobal()
        && (m_person.isGuest || m_person.kind != Principal::DevicePassword);
}

void PersonalPermissions::setGroup(int group)
{
    m_source->setPermissionGroup(m_key, PermissionGroup::Group(group));
}

void PersonalPermissions::allow(int code, bool allow)
{
    m_source->setPermission(m_key, code, allow);
}

QVariant PersonalPermissions::data(const QModelIndex &index, int role) const
{
    if (!checkIndex(index, CheckIndexOption::IndexIsValid))
        return {};
    const PermissionBox &box = items().at(index.row());
    switch (role) {
    case Code:
        return box.code;
    case Text:
        return box.text;
    case Checked:
        // An invalid value tells the view that the box is mixed, which false would not.
        return box.isChecked ? QVariant(*box.isChecked) : QVariant();
    case Locked:
        return box.isLocked;
    }
    return {};
}

QHash<int, QByteArray> PersonalPermissions::roleNames() const
{
    return {{Code, "code"}, {Text, "description"}, {Checked, "isChecked"}, {Locked, "isLocked"}};
}
