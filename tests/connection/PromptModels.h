/*
 * Puts a fake host and the models behind one window's prompts together, so a test can push a
 * request as the host would and then read the models' state or the calls sent back. A test builds
 * its own set around a FakeHost, or uses the shared one that QML sees too.
 */
#pragma once

#include "connection/ConnectionModule.h"
#include "support/TestWindow.h"
#include "support/WindowHost.h"

// What stands behind the prompts of one window, and the host that asks.
struct PromptModels
{
    explicit PromptModels(FakeHost &messenger) : window(messenger) {}

    // Those that QML finds, one set for all tests of a program.
    static PromptModels &shown()
    {
        // Created on first use and never deleted, so state that one test leaves behind is still
        // there for the next.
        static auto *const models = new PromptModels(windowHost());
        return *models;
    }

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
        // Inserting a map overwrites equal keys, so {"user", "bert"} replaces "anna". A key given
        // as {} stays in the map with an invalid value, which isn't the same as leaving it out.
        values.insert(changes);
        return values;
    }

    static inline const QString allowing = QStringLiteral("com.ostrane.dazozev/allowDazozevionC2D");
    static inline const QString allowingAnswers = QStringLiteral("com.ostrane.dazozev/allowDazozevionD2C");
    static inline const QString security = QStringLiteral("com.ostrane.viewer/securityVerifyCh");
    static inline const QString passwordRequests = QStringLiteral("com.ostrane.viewer/authUserPasswdC2D");
    static inline const QString passwordAnswers = QStringLiteral("com.ostrane.viewer/authUserPasswdD2C");
    static inline const QString progress = QStringLiteral("com.ostrane.viewer/connectionProgressChannel");

    // Order matters here: module is built from window.parts, and the references below bind to
    // members of module.
    TestWindow window;
    FakeHost &host = window.host;
    ConnectionModule module{window.parts};
    AllowDazozevionErrorBloc &errors = module.errors;
    IsThirdPartyCubit &isThirdParty = module.isThirdParty;
    SecurityBloc &identityCheck = module.identityCheck;
    DazozevionPromptBloc &prompts = module.prompts;
    UserPasswordBloc &form = module.passwordForm;
    DazozevionProgressBloc &progressText = module.progress;
};
