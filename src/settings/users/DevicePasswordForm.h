#pragma once

#include "InboundUsersAndPermsModel.h"

#include <QPointer>

// A password of this computer's own as it is typed, for a user who is there or one to add, until the host has stored it.
class DevicePasswordForm : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InboundUsersAndPermsModel *source READ source WRITE setSource NOTIFY changed REQUIRED)
    // The host's number of the user. Without it the password is the chosen `person`'s.
    Q_PROPERTY(int index MEMBER m_index NOTIFY changed)
    // The kind of a user to add, which is their number then.
    Q_PROPERTY(NewUser newUser MEMBER m_newUser NOTIFY changed)
    // By key. The first one unless somebody else was chosen; it never changes by itself to somebody else.
    Q_PROPERTY(QString person READ person WRITE setPerson NOTIFY changed)
    // Whoever has a password, for a DropDownMenu.
    Q_PROPERTY(QVariantList people READ people NOTIFY changed)
    // Whose password it is.
    Q_PROPERTY(QString personName READ personName NOTIFY changed)
    Q_PROPERTY(QString password MEMBER m_password NOTIFY changed)
    Q_PROPERTY(QString repeated MEMBER m_repeated NOTIFY changed)
    Q_PROPERTY(bool canEdit READ canEdit NOTIFY changed)
    Q_PROPERTY(bool canSend READ canSend NOTIFY changed)
    Q_PROPERTY(bool isWaiting READ isWaiting NOTIFY changed)
    Q_PROPERTY(QString error READ error NOTIFY changed)
public:
    // Wherever a password of this computer is set.
    enum Length { ShortestPassword = 6 };
    Q_ENUM(Length)
    // As the host counts them.
    enum NewUser { Nobody, Viewer, Administrator };
    Q_ENUM(NewUser)

    explicit DevicePasswordForm(QObject *parent = nullptr);

    InboundUsersAndPermsModel *source() const { return m_source; }
    void setSource(InboundUsersAndPermsModel *source);
    const QString &person() const { return m_person; }
    void setPerson(const QString &key);
    QVariantList people() const;
    const QString &personName() const { return m_name; }
    bool canEdit() const;
    bool canSend() const { return canEdit() && !m_isWaiting && !m_password.isEmpty() && !m_repeated.isEmpty(); }
    bool isWaiting() const { return m_isWaiting; }
    QString error() const;

    // Something was typed, which may have mended what was wrong.
    Q_INVOKABLE void edit();
    Q_INVOKABLE void send();

signals:
    void changed();
    // The host has stored it.
    void done();

private:
    const Principal *user() const;
    void follow();
    void finish(const std::optional<QString> &error);

    QPointer<InboundUsersAndPermsModel> m_source;
    int m_index = -1;
    NewUser m_newUser = Nobody;
    QString m_person;
    // Remembered when that person has gone.
    QString m_name;
    QString m_password;
    QString m_repeated;
    QString m_error;
    bool m_isWaiting = false;
};
