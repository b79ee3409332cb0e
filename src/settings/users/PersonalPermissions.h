#pragma once

#include "InboundUsersAndPermsModel.h"

#include "shell/base/KeyedListModel.h"

#include <QPointer>

// A permission as a check box shows it.
struct PermissionBox
{
    int code = 0;
    QString text;
    // Nothing for a mixed one.
    std::optional<bool> isChecked;
    bool isLocked = false;

    friend bool operator==(const PermissionBox &, const PermissionBox &) = default;
};

// What one person or group may do here. It is never about anybody else: another choice makes another one of these.
class PersonalPermissions : public KeyedListModel<PermissionBox>
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InboundUsersAndPermsModel *source READ source WRITE setSource NOTIFY changed REQUIRED)
    Q_PROPERTY(QString person READ person WRITE setPerson NOTIFY changed REQUIRED)
    // Everybody's entry has none.
    Q_PROPERTY(QString personName READ personName NOTIFY changed)
    Q_PROPERTY(QString title READ title NOTIFY changed)
    // Sets of permissions: the present one, and what can be chosen instead, for a DropDownMenu.
    Q_PROPERTY(int group READ group NOTIFY changed)
    Q_PROPERTY(QString groupName READ groupName NOTIFY changed)
    Q_PROPERTY(QVariantList groups READ groups NOTIFY changed)
    Q_PROPERTY(bool canChangeGroup READ canChangeGroup NOTIFY changed)
public:
    explicit PersonalPermissions(QObject *parent = nullptr);

    InboundUsersAndPermsModel *source() const { return m_source; }
    void setSource(InboundUsersAndPermsModel *source);
    const QString &person() const { return m_key; }
    void setPerson(const QString &key);
    const QString &personName() const { return m_person.name; }
    QString title() const { return m_person.key.isEmpty() ? QString() : m_person.title(); }
    int group() const;
    QString groupName() const;
    QVariantList groups() const;
    bool canChangeGroup() const;
    Q_INVOKABLE void setGroup(int group);
    Q_INVOKABLE void allow(int code, bool allow);

    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

signals:
    void changed();

protected:
    QString key(const PermissionBox &box) const override { return QString::number(box.code); }

private:
    enum Role { Code = Qt::UserRole, Text, Checked, Locked };

    void refresh();
    PermissionBox box(const Permission &permission) const;

    QPointer<InboundUsersAndPermsModel> m_source;
    QString m_key;
    Principal m_person;
};
