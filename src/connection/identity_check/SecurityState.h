#pragma once

#include "SecurityInfo.h"
#include "SecurityStatus.h"

// What the identity check shows at one moment.
class SecurityState
{
    Q_GADGET
    QML_VALUE_TYPE(securityState)
    Q_PROPERTY(SecurityStatus::Status status MEMBER status CONSTANT)
    Q_PROPERTY(SecurityInfo securityInfo MEMBER securityInfo CONSTANT)
    Q_PROPERTY(bool unencryptedExpanded MEMBER unencryptedExpanded CONSTANT)
    Q_PROPERTY(bool identityExpanded MEMBER identityExpanded CONSTANT)
public:
    SecurityStatus::Status status = SecurityStatus::Initial;
    SecurityInfo securityInfo;
    // With both to tell, each has a section of its own that opens and closes.
    bool unencryptedExpanded = true;
    bool identityExpanded = false;

    friend bool operator==(const SecurityState &, const SecurityState &) = default;
};
