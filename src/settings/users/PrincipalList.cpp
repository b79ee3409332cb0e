#include "PrincipalList.h"

#include "l10n/LocalizationContext.h"

#include <algorithm>

PrincipalList::PrincipalList(QObject *parent) : KeyedListModel(parent)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this,
            [this] { announceAll({Title}); });
}

void PrincipalList::setSource(InboundUsersAndPermsModel *source)
{
    m_source = source;
    connect(source, &InboundUsersAndPermsModel::changed, this, &PrincipalList::refresh);
    refresh();
}

void PrincipalList::setAuthentication(const QString &authentication)
{
    if (authentication == m_authentication)
        return;
    m_authentication = authentication;
    refresh();
}

QString PrincipalList::authType() const
{
    const std::optional<Principal::Kind> kind = Principal::kindOf(m_authentication);
    return kind ? Principal::authType(*kind) : QString();
}

bool PrincipalList::canAdd() const
{
    const std::optional<Principal::Kind> kind = Principal::kindOf(m_authentication);
    return m_source && kind
        && (kind != Principal::DevicePassword || m_source->canAddViewer() || m_source->canAddAdministrator());
}

void PrincipalList::refresh()
{
    const std::optional<Principal::Kind> kind = Principal::kindOf(m_authentication);
    follow(m_source && kind ? m_source->principals(*kind) : QList<Principal>());
    choose();
    emit changed();
}

void PrincipalList::select(const QString &key)
{
    m_chosen = key;
    choose();
}

void PrincipalList::choose()
{
    const bool isThere =
        std::any_of(items().begin(), items().end(), [this](const Principal &person) { return person.key == m_chosen; });
    const QString selected = isThere ? m_chosen : items().isEmpty() ? QString() : items().first().key;
    if (selected == m_selected)
        return;
    m_selected = selected;
    emit selectedChanged();
}

QVariant PrincipalList::data(const QModelIndex &index, int role) const
{
    if (!checkIndex(index, CheckIndexOption::IndexIsValid))
        return {};
    const Principal &person = items().at(index.row());
    switch (role) {
    case Key:
        return person.key;
    case Title:
        return person.title();
    case CanEditPassword:
        return person.canEditPassword;
    case CanBeDeleted:
        return person.canBeDeleted;
    }
    return {};
}

QHash<int, QByteArray> PrincipalList::roleNames() const
{
    return {{Key, "key"}, {Title, "title"}, {CanEditPassword, "canEditPassword"}, {CanBeDeleted, "canBeDeleted"}};
}
