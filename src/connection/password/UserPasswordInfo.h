#pragma once

#include <QObject>
#include <QVariant>
#include <QtQml/qqmlregistration.h>

// A computer's request for a user name and password, and what has been typed so far.
class UserPasswordInfo
{
    Q_GADGET
    QML_VALUE_TYPE(userPasswordInfo)
    Q_PROPERTY(QString serverName MEMBER serverName CONSTANT)
    Q_PROPERTY(QVariant host MEMBER host CONSTANT)
    Q_PROPERTY(QVariant catchphrase MEMBER catchphrase CONSTANT)
    Q_PROPERTY(QVariant signature MEMBER signature CONSTANT)
    Q_PROPERTY(QVariant username MEMBER username CONSTANT)
    Q_PROPERTY(QString password MEMBER password CONSTANT)
    Q_PROPERTY(bool rememberPassword MEMBER rememberPassword CONSTANT)
    Q_PROPERTY(bool hidePassword MEMBER hidePassword CONSTANT)
    Q_PROPERTY(bool allowRemember MEMBER allowRemember CONSTANT)
public:
    QString serverName;
    // Texts, or nothing where the host knows none.
    QVariant host;
    QVariant catchphrase;
    QVariant signature;
    // Nothing when the computer wants only a password.
    QVariant username;
    // The one that the host has suggested, whatever was typed since.
    QVariant requestedUsername;
    QString password;
    bool rememberPassword = false;
    bool hidePassword = true;
    bool allowRemember = true;

    bool canContinue() const { return !password.isEmpty() && (!username.isValid() || !username.toString().isEmpty()); }
    // Whether a password typed for one of them is meant for the other, too.
    bool asksForSameAccount(const UserPasswordInfo &other) const
    {
        return serverName == other.serverName && host == other.host && requestedUsername == other.requestedUsername;
    }
    void takeTyped(const UserPasswordInfo &other)
    {
        username = other.username;
        password = other.password;
        rememberPassword = allowRemember && other.rememberPassword;
        hidePassword = other.hidePassword;
    }
};
