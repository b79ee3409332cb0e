#pragma once

#include "Scope.h"

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QHash>
#include <QQmlEngine>
#include <QSet>

// The account's organisations and teams, and which of them the devices are narrowed to. There are two selections: one of
// the organisation page and, while `showGroups` is set, one of the groups page.
class ScopesModel : public QObject, public Shared<ScopesModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString selectedScopeName READ selectedScopeName NOTIFY changed)
    Q_PROPERTY(bool canManageTeams READ canManageTeams NOTIFY changed)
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
    // Those among the ids and below them that the user may see, by name.
    QStringList getVisibleChildIds(const QStringList &ids) const;

signals:
    void changed();

private:
    const Scope *find(const QString &id) const;
    QStringList topLevelScopeIds(bool excludeLimited) const;
    void collectVisibleDescendantIds(const QStringList &ids, QSet<QString> &path, QStringList &found) const;
    void sortByName(QStringList &ids) const;

    MethodChannel m_channel;
    // In the host's order.
    QList<Scope> m_scopes;
    QHash<QString, qsizetype> m_places;
    bool m_showGroups = false;
    QString m_selectedOrganizationScopeId;
    QString m_selectedGroupsScopeId;
    QString m_selectedGroupId;
};
