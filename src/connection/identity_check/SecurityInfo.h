#pragma once

#include "EncStatus.h"
#include "IdStatus.h"

#include <QVariant>

// One check of who the other computer is and whether the connection to it will be encrypted.
class SecurityInfo
{
    Q_GADGET
    QML_VALUE_TYPE(securityInfo)
    Q_PROPERTY(IdStatus::Status idStatus MEMBER idStatus CONSTANT)
    Q_PROPERTY(IdStatus::WarningLevel warningLevel READ warningLevel CONSTANT)
    Q_PROPERTY(EncStatus::Status encStatus MEMBER encStatus CONSTANT)
    Q_PROPERTY(QVariant signature MEMBER signature CONSTANT)
    Q_PROPERTY(QVariant catchphrase MEMBER catchphrase CONSTANT)
    Q_PROPERTY(QString serverName MEMBER serverName CONSTANT)
    Q_PROPERTY(bool doNotWarn MEMBER doNotWarn CONSTANT)
public:
    IdStatus::WarningLevel warningLevel() const { return IdStatus::warningLevel(idStatus); }

    IdStatus::Status idStatus = IdStatus::IdOk;
    EncStatus::Status encStatus = EncStatus::EncEncrypted;
    // Texts, or nothing where the computer has none.
    QVariant signature;
    QVariant catchphrase;
    QString serverName;
    // The user's own choice.
    bool doNotWarn = false;

    friend bool operator==(const SecurityInfo &, const SecurityInfo &) = default;
};
