#pragma once

#include "InviteUsersService.h"
#include "SignInModel.h"

#include "shell/WindowParts.h"

struct AccountModule
{
    const WindowParts &parts;

    SignInModel signIn{parts.host, parts.analytics, parts.window};
    InviteUsersService invitations{parts.host, signIn};
};
