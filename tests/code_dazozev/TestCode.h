/*
 * Sets up what the tests of connecting by code share: a fake host with its replies ready, the
 * window's modules built on it, and short names for the pushes that a real host would send. Tests
 * act through these helpers and the blocs, then read the host's record. The caller owns the host,
 * which has to outlive this object.
 */
#pragma once

#include "code_dazozev/CodeDazozevModule.h"
#include "platform/window/WindowAdaptor.h"
#include "shell/reporting/LogServiceImpl.h"
#include "support/TestAccount.h"

inline const QString serverChannel = QStringLiteral("com.ostrane.dazozev/serverStartStopCh");
inline const QString codeChannel = QStringLiteral("com.ostrane.dazozev/codeDazozevCodeCh");
inline const QString availableChannel = QStringLiteral("com.ostrane.dazozev/codeDazozevAvailableCh");
inline const QString queryChannel = QStringLiteral("com.ostrane.dazozev/codeDazozevQueryCh");
// The host's pushes about outgoing connections come in on this channel, while calls to the host go
// out on the next.
inline const QString outgoingPushes = QStringLiteral("com.ostrane.viewer/codeDazozev");
inline const QString outgoingChannel = QStringLiteral("com.ostrane.viewer/codeDazozevCb");

// Connecting by code, with a host that answers.
struct TestCode
{
    explicit TestCode(FakeHost &fakeHost) : host(fakeHost)
    {
        // This runs after all the members are built, so these replies hold for calls made from
        // here on. A test can replace them by hold or refuse.
        for (const char *method : {"startCodeDazozev", "stopCodeDazozev"})
            host.answer(codeChannel, method);
        host.answer(availableChannel, "getInboundEnabled");
        host.answer(queryChannel, "codeDazozevQueryResponse");
        host.answer(outgoingChannel, "codeDazozev");
        // A window without the focus would only note that a code is wanted, and no start order
        // would go out.
        focus(true);
    }

    void startServer() { host.push(serverChannel, "started"); }
    void allow(bool enabled, bool viaPolicy = false)
    {
        host.push(availableChannel, "codeDazozevInboundEnableChanged", values(enabled, viaPolicy));
    }
    void turnOn()
    {
        // The server comes first, so codes are turned on by the permission.
        startServer();
        allow(true);
    }
    void makeCode(const QString &code = QStringLiteral("123456789"), int seconds = 120)
    {
        host.push(codeChannel, "codeDazozevGenerated", values(code, seconds));
    }
    void ask(const QString &name, const QString &email)
    {
        host.push(queryChannel, "codeDazozevQuery", values(name, email));
    }
    void focus(bool focused) { host.push(WindowAdaptor::channel, focused ? "focus" : "blur"); }
    // What the host was told about requests, which is forgotten then.
    QVariantList answers()
    {
        QVariantList answers;
        // Taking the calls removes them, so two readings in a row give the answers once and then
        // an empty list.
        for (const FakeHost::Call &call : host.take(queryChannel))
            answers.append(call.argument);
        return answers;
    }

    FakeHost &host;
    LogServiceImpl log{host};
    TestAccount window{host};
    // The comma expression sets the feature flags between the members above and the modules below;
    // its value is just true. Moved further down, it would come after modules had been built
    // without the flag.
    bool isServer = (FeatureFlags::init({QStringLiteral("hasInbound")}), true);
    MainShellModule shell{window.parts};
    MyDeviceModule myDevice{window.parts, shell};
    DevicesModule devices{window.parts, shell, window.module};
    SettingsModule settings{window.parts};
    // Members are built from top to bottom, and each module is given the ones above it, so the
    // order can't be changed freely.
    CodeDazozevModule module{window.parts, shell, myDevice, devices, settings};
    // References into the module, for shorter tests. They have to follow it.
    CodeDazozevAvailability &availability = module.incoming->availability;
    CodeDazozevBloc &code = module.incoming->code;
    CodeDazozevQueryBloc &request = module.incoming->request;
    CodeDazozevViewModel &outgoing = module.outgoing;
};
