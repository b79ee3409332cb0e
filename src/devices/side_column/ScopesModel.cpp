#include "ScopesModel.h"

#include "SideRow.h"

namespace {

QString groupKey(const QString &scopeId, const QString &groupId)
{
    return groupId.isEmpty() ? scopeId : scopeId + QLatin1Char('\n') + groupId;
}

// What people type around a name, or how they write it, doesn't matter.
QString searchedFor(const QString &typed)
{
    return typed.toLower().trimmed();
}

} // namespace

ScopesModel::ScopesModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/updateScopes"))
{
    m_channel.on("updatedScopes", [this](const ScopeTree &scopes) { setScopes(scopes); });
}

void ScopesModel::setScopes(const ScopeTree &scopes)
{
    m_scopes = scopes;
    const auto isGone = [this](const QString &id) { return !m_scopes.find(id); };
    for (TreeModel *tree : {&m_organizations, &m_groups}) {
        tree->forgetOpen(isGone);
        tree->refresh();
    }
    emit changed();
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
        const Scope *scope = m_scopes.find(scopeId);
        if (scope && scope->limitedAccess && !(scope->isTopLevel() && organizationRoots().contains(scope)))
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

void ScopesModel::forgetChoices()
{
    searchOrganizations({});
    searchGroups({});
    m_selectedOrganizationScopeId.clear();
    m_selectedGroupsScopeId.clear();
    m_selectedGroupId.clear();
    emit changed();
}

const Scope *ScopesModel::getSelectedScopeModel() const
{
    if (const Scope *selected = m_scopes.find(m_showGroups ? m_selectedGroupsScopeId : m_selectedOrganizationScopeId))
        return selected;
    const QList<Scope> &scopes = m_scopes.scopes();
    const auto first = std::find_if(scopes.begin(), scopes.end(), std::mem_fn(&Scope::isTopLevel));
    return first == scopes.end() ? nullptr : &*first;
}

bool ScopesModel::showConcurrentSessions() const
{
    const Scope *scope = getSelectedScopeModel();
    return scope && scope->showConcurrentSessions();
}

QString ScopesModel::selectedScopeName() const
{
    const Scope *scope = m_scopes.find(m_selectedOrganizationScopeId);
    return scope ? scope->name : QString();
}

bool ScopesModel::isSelectedOrganizationLimited() const
{
    const Scope *scope = m_scopes.find(m_selectedOrganizationScopeId);
    return scope && scope->limitedAccess;
}

bool ScopesModel::canManageTeams() const
{
    const QList<Scope> &scopes = m_scopes.scopes();
    return std::any_of(scopes.begin(), scopes.end(), std::mem_fn(&Scope::canManageTeam));
}

QList<const Scope *> ScopesModel::organizationRoots() const
{
    const QList<const Scope *> all = m_scopes.topLevel();
    QList<const Scope *> open;
    QStringList children;
    for (const Scope *scope : all) {
        if (!scope->limitedAccess)
            open.append(scope);
        children.append(scope->children);
    }
    if (!open.isEmpty())
        return open;
    const QList<const Scope *> below = m_scopes.visible(children);
    return below.isEmpty() ? all : below;
}

QStringList ScopesModel::organizationRootScopeIds() const
{
    QStringList ids;
    for (const Scope *scope : organizationRoots())
        ids.append(scope->id);
    return ids;
}

QString ScopesModel::getDefaultOrganizationScopeId() const
{
    QList<const Scope *> roots = organizationRoots();
    ScopeTree::sortByName(roots);
    return roots.isEmpty() ? QString() : roots.first()->id;
}

void ScopesModel::searchOrganizations(const QString &text)
{
    if (m_organizationSearch == text)
        return;
    m_organizationSearch = text;
    m_organizations.refresh();
    emit searched();
}

QList<TreeRow> ScopesModel::organizationRows(const QString &parent) const
{
    const QString search = searchedFor(m_organizationSearch);
    QList<const Scope *> scopes;
    if (const Scope *scope = parent.isEmpty() ? nullptr : m_scopes.find(parent)) {
        scopes = m_scopes.visible(scope->children);
    } else if (search.isEmpty()) {
        scopes = organizationRoots();
    } else {
        for (const Scope &scope : m_scopes.scopes()) {
            if (!scope.limitedAccess && scope.lowerName.contains(search))
                scopes.append(&scope);
        }
    }
    ScopeTree::sortByName(scopes);

    QList<TreeRow> rows;
    rows.reserve(scopes.size());
    for (const Scope *scope : std::as_const(scopes)) {
        SideRow row;
        row.id = scope->id;
        row.name = scope->name;
        row.limitedPath = m_scopes.limitedPath(*scope, parent);
        row.deviceCount = m_scopes.deviceCount(*scope);
        row.hasWarning = scope->showStatusWarning();
        rows.append({scope->id, QVariant::fromValue(row), m_scopes.hasVisible(scope->children)});
    }
    return rows;
}

void ScopesModel::searchGroups(const QString &text)
{
    if (m_groupsSearch == text)
        return;
    m_groupsSearch = text;
    m_groups.refresh();
    emit searched();
}

QList<TreeRow> ScopesModel::groupRows(const QString &parent) const
{
    QList<TreeRow> rows;
    if (const Scope *scope = parent.isEmpty() ? nullptr : m_scopes.find(parent)) {
        for (const Group &group : scope->groups) {
            SideRow row;
            row.id = group.id;
            row.name = group.name;
            row.isInside = true;
            rows.append({groupKey(parent, group.id), QVariant::fromValue(row)});
        }
        return rows;
    }
    const QString search = searchedFor(m_groupsSearch);
    for (const Scope *scope : m_scopes.topLevel()) {
        if (!scope->lowerName.contains(search))
            continue;
        SideRow row;
        row.id = scope->id;
        row.name = scope->name;
        row.hasWarning = scope->showStatusWarning();
        rows.append({scope->id, QVariant::fromValue(row), !scope->groups.isEmpty()});
    }
    if (!rows.isEmpty())
        rows.prepend({allDevicesKey, QVariant::fromValue(SideRow())});
    return rows;
}

QString ScopesModel::selectedGroupKey() const
{
    return m_selectedGroupsScopeId.isEmpty() ? allDevicesKey : groupKey(m_selectedGroupsScopeId, m_selectedGroupId);
}

std::pair<QString, QString> ScopesModel::idsOfGroupKey(const QString &key)
{
    return {key.section(QLatin1Char('\n'), 0, 0), key.section(QLatin1Char('\n'), 1)};
}
