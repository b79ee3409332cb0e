#pragma once

#include "UserPasswordInfo.h"

// What the form for user name and password shows at one moment.
class UserPasswordState
{
    Q_GADGET
    QML_VALUE_TYPE(userPasswordState)
    Q_PROPERTY(UserPasswordInfo info MEMBER info CONSTANT)
    Q_PROPERTY(bool warnUnencrypted MEMBER warnUnencrypted CONSTANT)
public:
    UserPasswordInfo info;
    // What is typed here may be read on its way.
    bool warnUnencrypted = false;
};
