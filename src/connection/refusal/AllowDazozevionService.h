#pragma once

#include "AllowDazozevionErrorState.h"

#include "platform/link/MethodChannel.h"
#include "shell/window/LoomWindowListener.h"

#include <QObject>

class LoomWindowManager;

// Whether the host allows this connection at all, and what the user does about it.
class AllowDazozevionService : public QObject, public LoomWindowListener
{
    Q_OBJECT

public:
    AllowDazozevionService(BinaryMessenger &host, LoomWindowManager &window);
    ~AllowDazozevionService() override;

    void close() { m_toHost.call(QLatin1StringView("close")); }
    void startAbSignIn();

    void onWindowClose() override { close(); }

signals:
    void errorStream(AllowDazozevionErrorState::State error);
    // Whether the other computer runs another maker's server.
    void isThirdPartyStream(bool isThirdParty);

private:
    LoomWindowManager &m_window;
    MethodChannel m_fromHost;
    MethodChannel m_toHost;
};
