/*
 * Lists the people of the one kind that an authentication setting calls for, and keeps one of them
 * selected. A change of the source or of the setting runs refresh(), which replaces the rows and
 * then lets choose() settle the selection. What was asked for is stored apart from what is
 * selected, so a choice outlasts a list in which it can't be found.
 */
#include "PrincipalList.h"

#include "l10n/LocalizationContext.h"

#include <algorithm>

PrincipalList::PrincipalList(QObject *parent) : KeyedListModel(parent)
{
    // Only titles depend on the language, those of guests and of everybody's entry, so the rows
    // themselves can stay.
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this,
            [this] { announceAll({Title}); });
}

void PrincipalList::setSource(InboundUsersAndPermsModel *source)
{
    m_source = source;
    connect(source, &InboundUsersAndPermsModel::changed, this, &PrincipalList::refresh);
    // Somebody just added becomes the selected one as soon as the source says that they are
    // listed.
    connect(source, &InboundUsersAndPermsModel::added, this, &PrincipalList::select);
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
    // Users with a password need room for at least one more viewer or administrator. The other
    // kinds have no such limit here.
    return m_source && kind
        && (kind != Principal::DevicePassword || m_source->canAddViewer() || m_source->canAddAdministrator());
}

void PrincipalList::refresh()
{
    const std::optional<Principal::Kind> kind = Principal::kindOf(m_authentication);
    // A setting without exactly one known kind empties the list. The rows must be in place before
    // choose(), which searches them.
    follow(m_source && kind ? m_source->principals(*kind) : QList<Principal>());
    choose();
    emit changed();
}

void PrincipalList::select(const QString &key)
{
    // The name is kept along with the key for the time when the key no longer fits. If the source
    // doesn't know the key, the name is empty and choose() goes by the key alone.
    m_chosen = key;
    const Principal *person = m_source->find(key);
    m_chosenName = person ? person->name : QString();
    choose();
}

void PrincipalList::choose()
{
    const auto first = [this](const auto &isIt) { return std::find_if(items().begin(), items().end(), isIt); };
    // When a second Ann joins, the key "0/1/1/0:-Ann" becomes "0/1/2/0:-Ann". The old key then
    // matches no row, and the name leads to the first Ann in the list.
    auto person = first([this](const Principal &each) { return each.key == m_chosen; });
    // A namesake who comes or goes changes the key.
    if (person == items().end() && !m_chosenName.isEmpty())
        person = first([this](const Principal &each) { return each.name == m_chosenName; });
    // Falling back to the first row leaves the stored choice alone, so it is selected again if it
    // returns. In an empty list this is still the end, which is why the next line asks before it
    // reads the key.
    if (person == items().end())
        person = items().begin();
    const QString selected = items().isEmpty() ? QString() : person->key;
    // Refreshing is frequent, and the signal is only for a selection that really differs.
    if (selected == m_selected)
        return;
    m_selected = selected;
    emit selectedChanged();
}

int PrincipalList::selectedRow() const
{
    const auto person =
        std::find_if(items().begin(), items().end(), [this](const Principal &each) { return each.key == m_selected; });
    // -1 when no row has the selected key, as in an empty list.
    return person == items().end() ? -1 : int(person - items().begin());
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
    case Waiting:
        return person.isWaiting;
    }
    return {};
}

QHash<int, QByteArray> PrincipalList::roleNames() const
{
    return {{Key, "key"},
            {Title, "title"},
            {CanEditPassword, "canEditPassword"},
            {CanBeDeleted, "canBeDeleted"},
            {Waiting, "isWaiting"}};
}
