/*
 * Builds the objects of the sign-in and ties them to the shell, account and settings modules,
 * which it holds by reference. Members are initialised in the order they stand in, so the
 * references have to come first.
 */
#pragma once

#include "account/AccountModule.h"
#include "settings/SettingsModule.h"
#include "shell/ShellModule.h"
#include "shell/base/FeatureFlags.h"
#include "sign_in/account_menu/AccountMenu.h"
#include "sign_in/landing/PortalSignIn.h"
#include "sign_in/set_up/SetUpFlowBloc.h"

struct SignInModule
{
    const WindowParts &parts;
    MainShellModule &shell;
    AccountModule &account;
    MainSettingsModule &settings;

    PortalSignIn portal{parts.host, account.signIn};
    // Only where this computer can be a server.
    const std::unique_ptr<AuthMethodChange> authentication{
        FeatureFlags::hasInbound() ? new AuthMethodChange(*settings.settings.stores.server(), settings.access->people)
                                   : nullptr};
    // Takes a plain pointer, null without inbound access. Standing after `authentication`, it is
    // also destroyed before it.
    SetUpFlowBloc setUp{parts.host, account.signIn, account.invitations, shell.routes, authentication.get()};
    AccountMenu menu{account.signIn, shell.navigation, settings.outbound};
};
