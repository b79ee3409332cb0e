#include "ScopesModel.h"

ScopesModel::ScopesModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/updateScopes"))
{
    m_channel.on("updatedScopes", [this](MessageReader pushed) {
        QList<Scope> scopes;
        QHash<QString, qsizetype> places;
        pushed.readList([&](MessageReader &item) {
            Scope scope = Scope::fromMap(item);
            // One that comes twice keeps its first place.
            if (const auto place = places.constFind(scope.id); place != places.constEnd()) {
                scopes[*place] = std::move(scope);
            } else {
                places.insert(scope.id, scopes.size());
                scopes.append(std::move(scope));
            }
        });
        m_scopes = std::move(scopes);
        m_places = std::move(places);
        emit changed();
    });
}

const Scope *ScopesModel::find(const QString &id) const
{
    const auto place = m_places.constFind(id);
    return place == m_places.constEnd() ? nullptr : &m_scopes.at(*place);
}

void ScopesModel::updateShowGroups(bool showGroups)
{
    m_showGroups = showGroups;
    emit changed();
}

void ScopesModel::selectScope(const QString &scopeId, const QString &groupId)
{
    if (m_showGroups) {
        m_selectedGroupsScopeId = scopeId;
        m_selectedGroupId = groupId;
    } else {
        const Scope *scope = find(scopeId);
        if (scope && scope->limitedAccess && !(scope->isTopLevel() && organizationRootScopeIds().contains(scopeId)))
            return;
        m_selectedOrganizationScopeId = scopeId;
    }
    emit changed();
}

void ScopesModel::clearSelection()
{
    if (m_showGroups) {
        m_selectedGroupsScopeId.clear();
        m_selectedGroupId.clear();
    } else {
        m_selectedOrganizationScopeId.clear();
    }
    emit changed();
}

const Scope *ScopesModel::getSelectedScopeModel() const
{
    if (const Scope *selected = find(m_showGroups ? m_selectedGroupsScopeId : m_selectedOrganizationScopeId))
        return selected;
    const auto first = std::find_if(m_scopes.begin(), m_scopes.end(), std::mem_fn(&Scope::isTopLevel));
    return first == m_scopes.end() ? nullptr : &*first;
}

bool ScopesModel::showConcurrentSessions() const
{
    const Scope *scope = getSelectedScopeModel();
    return scope && scope->showConcurrentSessions();
}

QString ScopesModel::selectedScopeName() const
{
    const Scope *scope = find(m_selectedOrganizationScopeId);
    return scope ? scope->name : QString();
}

bool ScopesModel::isSelectedOrganizationLimited() const
{
    const Scope *scope = find(m_selectedOrganizationScopeId);
    return scope && scope->limitedAccess;
}

bool ScopesModel::canManageTeams() const
{
    return std::any_of(m_scopes.begin(), m_scopes.end(), std::mem_fn(&Scope::canManageTeam));
}

QStringList ScopesModel::topLevelScopeIds(bool excludeLimited) const
{
    QStringList ids;
    for (const Scope &scope : m_scopes) {
        if (scope.isTopLevel() && !(excludeLimited && scope.limitedAccess))
            ids.append(scope.id);
    }
    return ids;
}

QStringList ScopesModel::organizationRootScopeIds() const
{
    const QStringList open = topLevelScopeIds(true);
    if (!open.isEmpty())
        return open;
    const QStringList limited = topLevelScopeIds(false);
    QStringList children;
    for (const QString &id : limited)
        children.append(find(id)->children);
    const QStringList below = getVisibleChildIds(children);
    return below.isEmpty() ? limited : below;
}

QString ScopesModel::getDefaultOrganizationScopeId() const
{
    QStringList roots = organizationRootScopeIds();
    sortByName(roots);
    const auto open = std::find_if(roots.cbegin(), roots.cend(), [&](const QString &id) {
        const Scope *scope = find(id);
        return scope && !scope->limitedAccess;
    });
    return open == roots.cend() ? roots.value(0) : *open;
}

QStringList ScopesModel::getVisibleChildIds(const QStringList &ids) const
{
    QStringList found;
    QSet<QString> path;
    collectVisibleDescendantIds(ids, path, found);
    sortByName(found);
    return found;
}

void ScopesModel::collectVisibleDescendantIds(const QStringList &ids, QSet<QString> &path, QStringList &found) const
{
    for (const QString &id : ids) {
        const Scope *scope = find(id);
        if (!scope || path.contains(id))
            continue;
        if (!scope->limitedAccess) {
            found.append(id);
            continue;
        }
        path.insert(id);
        collectVisibleDescendantIds(scope->children, path, found);
        path.remove(id);
    }
}

void ScopesModel::sortByName(QStringList &ids) const
{
    const auto name = [this](const QString &id) {
        const Scope *scope = find(id);
        return scope ? scope->name.toLower() : QString();
    };
    std::stable_sort(ids.begin(), ids.end(), [&](const QString &a, const QString &b) { return name(a) < name(b); });
}
