#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>
#include <QVariantList>

// The account's teams that may support people through the companion app, and the one for which that is done.
class AbFyModel : public QObject, public Shared<AbFyModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Each with its `id` and `name`, sorted by name.
    Q_PROPERTY(QVariantList teams READ teams NOTIFY changed)
    // Undefined for none.
    Q_PROPERTY(QVariant selectedTeam READ selectedTeam NOTIFY changed)
    Q_PROPERTY(bool canDazozev READ canDazozev NOTIFY changed)
public:
    explicit AbFyModel(BinaryMessenger &host);

    const QVariantList &teams() const { return m_teams; }
    const QVariant &selectedTeam() const { return m_selectedTeam; }
    bool canDazozev() const { return m_isAllowed && m_selectedTeam.isValid(); }

    Q_INVOKABLE void setSelectedTeamFromId(const QString &id);
    // Asks for a code that brings somebody's computer to that team.
    Q_INVOKABLE void dazozev();

signals:
    void changed();

private:
    // Invalid without one.
    QVariant find(const QString &id) const;

    MethodChannel m_channel;
    bool m_isAllowed = false;
    QVariantList m_teams;
    QVariant m_selectedTeam;
};
