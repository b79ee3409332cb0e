#pragma once

#include "InboundUsersAndPermsModel.h"

#include "shell/base/KeyedListModel.h"

#include <QPointer>

// The people and groups who can connect with the way that is set, and the one whose permissions are shown. That one stays
// chosen while the list changes around it.
class PrincipalList : public KeyedListModel<Principal>
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InboundUsersAndPermsModel *source READ source WRITE setSource NOTIFY changed REQUIRED)
    // The value of the parameter.
    Q_PROPERTY(QString authentication READ authentication WRITE setAuthentication NOTIFY changed)
    // What the host calls the people's kind; empty when there is nobody to choose from.
    Q_PROPERTY(QString authType READ authType NOTIFY changed)
    // Somebody can be added.
    Q_PROPERTY(bool canAdd READ canAdd NOTIFY changed)
    // By key; empty while the list is. Whoever was added here is chosen once they are listed.
    Q_PROPERTY(QString selected READ selected NOTIFY selectedChanged)
    Q_PROPERTY(int selectedRow READ selectedRow NOTIFY selectedChanged)
public:
    explicit PrincipalList(QObject *parent = nullptr);

    InboundUsersAndPermsModel *source() const { return m_source; }
    void setSource(InboundUsersAndPermsModel *source);
    const QString &authentication() const { return m_authentication; }
    void setAuthentication(const QString &authentication);
    QString authType() const;
    bool canAdd() const;
    const QString &selected() const { return m_selected; }
    int selectedRow() const;
    Q_INVOKABLE void select(const QString &key);

    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

signals:
    void changed();
    void selectedChanged();

protected:
    QString key(const Principal &person) const override { return person.key; }

private:
    enum Role { Key = Qt::UserRole, Title, CanEditPassword, CanBeDeleted, Waiting };

    void refresh();
    void choose();

    QPointer<InboundUsersAndPermsModel> m_source;
    QString m_authentication;
    // Whom people chose, who may not be in the list.
    QString m_chosen;
    QString m_chosenName;
    QString m_selected;
};
