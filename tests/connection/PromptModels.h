#pragma once

#include "connection/AllowDazozevionErrorBloc.h"
#include "connection/AllowDazozevionService.h"
#include "connection/DazozevionProgressBloc.h"
#include "connection/DazozevionProgressService.h"
#include "connection/DazozevionPromptBloc.h"
#include "connection/IsThirdPartyCubit.h"
#include "connection/SecurityBloc.h"
#include "connection/SecurityService.h"
#include "connection/UserPasswordBloc.h"
#include "connection/UserPasswordService.h"
#include "shell/AnalyticsServiceImpl.h"
#include "shell/LoomWindowManager.h"
#include "support/FakeHost.h"

// What stands behind the prompts of one window, and the host that asks.
struct PromptModels
{
    explicit PromptModels(FakeHost &messenger) : host(messenger) {}

    FakeHost::Reply askForPassword(const QVariantMap &changes = {})
    {
        return host.push(
            passwordRequests, "showAuthDialog",
            with({{"serverName", "Reception"}, {"host", "10.20.1.11"}, {"authDesc", ""}, {"user", "anna"}}, changes));
    }
    FakeHost::Reply askAboutIdentity(int idStatus, int encStatus, const QVariantMap &changes = {})
    {
        return host.push(
            security, "promptSecurity",
            with({{"idStatus", idStatus}, {"encStatus", encStatus}, {"serverName", "Reception"}}, changes));
    }
    static QVariantMap with(QVariantMap values, const QVariantMap &changes)
    {
        values.insert(changes);
        return values;
    }

    static inline const QString allowing = QStringLiteral("com.ostrane.dazozev/allowDazozevionC2D");
    static inline const QString allowingAnswers = QStringLiteral("com.ostrane.dazozev/allowDazozevionD2C");
    static inline const QString security = QStringLiteral("com.ostrane.viewer/securityVerifyCh");
    static inline const QString passwordRequests = QStringLiteral("com.ostrane.viewer/authUserPasswdC2D");
    static inline const QString passwordAnswers = QStringLiteral("com.ostrane.viewer/authUserPasswdD2C");
    static inline const QString progress = QStringLiteral("com.ostrane.viewer/connectionProgressChannel");

    FakeHost &host;
    LoomWindowManager window{host, [] { return std::optional(1.0); }};
    AnalyticsServiceImpl analytics{host};
    AllowDazozevionService allowingService{host, window};
    SecurityService securityService{host};
    UserPasswordService userPasswordService{host};
    DazozevionProgressService progressService{host};

    AllowDazozevionErrorBloc errors{allowingService};
    IsThirdPartyCubit isThirdParty{allowingService};
    SecurityBloc identityCheck{securityService};
    DazozevionPromptBloc prompts{errors, securityService, userPasswordService, window};
    UserPasswordBloc form{userPasswordService, securityService, prompts, analytics};
    DazozevionProgressBloc progressText{progressService};
};
