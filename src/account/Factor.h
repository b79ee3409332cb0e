#pragma once

#include <QObject>
#include <QString>
#include <QtQml/qqmlregistration.h>

class MessageReader;

// A way to confirm a sign-in besides the password.
class Factor
{
    Q_GADGET
    QML_VALUE_TYPE(factor)
    QML_UNCREATABLE("The host offers factors")
    Q_CLASSINFO("RegisterEnumClassesUnscoped", "false")
    Q_PROPERTY(SignInFactorType type MEMBER type CONSTANT)
    Q_PROPERTY(QString id MEMBER id CONSTANT)
    Q_PROPERTY(int backupDigits MEMBER backupDigits CONSTANT)
public:
    enum class SignInFactorType { Totp, Backup, DeviceAuth };
    Q_ENUM(SignInFactorType)

    SignInFactorType type = SignInFactorType::Totp;
    QString id;
    // How long a backup code is; 0 for other factors.
    int backupDigits = 0;

    static Factor read(MessageReader &reader);
    friend bool operator==(const Factor &, const Factor &) = default;
};
