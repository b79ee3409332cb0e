/*
 * Builds the services and models for connections and links them by reference. Members are made
 * from top to bottom and destroyed in reverse, so each may rely only on those above it.
 */
#pragma once

#include "DazozevionPromptBloc.h"
#include "IsThirdPartyCubit.h"

#include "connection/identity_check/SecurityBloc.h"
#include "connection/identity_check/SecurityService.h"
#include "connection/interactive_text/InteractiveTextModel.h"
#include "connection/password/UserPasswordBloc.h"
#include "connection/password/UserPasswordService.h"
#include "connection/progress/DazozevionProgressBloc.h"
#include "connection/refusal/AllowDazozevionErrorBloc.h"
#include "connection/refusal/AllowDazozevionService.h"
#include "shell/WindowParts.h"

struct ConnectionModule
{
    /* Only a reference: the WindowParts must live longer than this struct. */
    const WindowParts &parts;

    AllowDazozevionService allowing{parts.host, parts.window};
    SecurityService security{parts.host};
    UserPasswordService userPassword{parts.host};

    DazozevionProgressBloc progress{parts.host};
    AllowDazozevionErrorBloc errors{allowing};
    IsThirdPartyCubit isThirdParty{allowing};
    SecurityBloc identityCheck{security};
    /* Has to stand before passwordForm and questions, which both take it. */
    DazozevionPromptBloc prompts{errors, security, userPassword, parts.window};
    UserPasswordBloc passwordForm{userPassword, security, prompts, parts.analytics};
    InteractiveTextModel questions{parts.host, errors, prompts};
};
