#pragma once

#include "ScopeTree.h"

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"
#include "widgets/tree/TreeModel.h"

#include <QQmlEngine>

// The account's organisations and teams, and which of them the devices are narrowed to. There are two selections: one of
// the organisation page and, while `showGroups` is set, one of the groups page. Each has a tree and a search of its own.
class ScopesModel : public QObject, public Shared<ScopesModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString selectedOrganizationScopeId READ selectedOrganizationScopeId NOTIFY changed)
    Q_PROPERTY(QString selectedGroupKey READ selectedGroupKey NOTIFY changed)
    Q_PROPERTY(QString organizationSearch MEMBER m_organizationSearch WRITE searchOrganizations NOTIFY searched)
    Q_PROPERTY(QString groupsSearch MEMBER m_groupsSearch WRITE searchGroups NOTIFY searched)
    Q_PROPERTY(TreeModel *organizations READ organizations CONSTANT)
    Q_PROPERTY(TreeModel *groups READ groups CONSTANT)
public:
    explicit ScopesModel(BinaryMessenger &host);

    bool showGroups() const { return m_showGroups; }
    void updateShowGroups(bool showGroups);
    const QString &selectedOrganizationScopeId() const { return m_selectedOrganizationScopeId; }
    const QString &selectedGroupsScopeId() const { return m_selectedGroupsScopeId; }
    const QString &selectedGroupId() const { return m_selectedGroupId; }
    // Does nothing for an organisation whose devices the user may not see, unless there is no other.
    void selectScope(const QString &scopeId, const QString &groupId = {});
    void clearSelection();
    // Of both pages, with what was searched for there.
    void forgetChoices();

    // The selected one of the current page, else the first. Null when there is none.
    const Scope *getSelectedScopeModel() const;
    bool showConcurrentSessions() const;
    // Of the organisation page, whatever page is shown.
    QString selectedScopeName() const;
    bool isSelectedOrganizationLimited() const;
    bool canManageTeams() const;

    // Where the tree of organisations begins for this user.
    QStringList organizationRootScopeIds() const;
    // Empty when there is none.
    QString getDefaultOrganizationScopeId() const;

    // By the scopes' ids. While somebody searches, those that were found stand at the top, wherever they belong.
    TreeModel *organizations() { return &m_organizations; }
    void searchOrganizations(const QString &text);

    // The organisations and teams at the top with their groups, behind all devices.
    TreeModel *groups() { return &m_groups; }
    void searchGroups(const QString &text);
    QString selectedGroupKey() const;
    // The ids of a scope and, unless the row is the scope's own, of its group.
    static std::pair<QString, QString> idsOfGroupKey(const QString &key);

signals:
    void changed();
    void searched();

private:
    void setScopes(const ScopeTree &scopes);
    QList<const Scope *> organizationRoots() const;
    QList<TreeRow> organizationRows(const QString &parent) const;
    QList<TreeRow> groupRows(const QString &parent) const;

    MethodChannel m_channel;
    ScopeTree m_scopes;
    bool m_showGroups = false;
    QString m_selectedOrganizationScopeId;
    QString m_selectedGroupsScopeId;
    QString m_selectedGroupId;
    QString m_organizationSearch;
    QString m_groupsSearch;
    TreeModel m_organizations{[this](const QString &parent) { return organizationRows(parent); }};
    TreeModel m_groups{[this](const QString &parent) { return groupRows(parent); }};
};
