/*
 * Turns the host's calls into signals: two sign-in errors and a flag read from the call. Other
 * calls raise no signal, and each one is answered with an empty value.
 */
#include "AllowDazozevionService.h"

#include "shell/LoomWindowManager.h"

AllowDazozevionService::AllowDazozevionService(BinaryMessenger &host, LoomWindowManager &window)
    : m_window(window), m_fromHost(host, QStringLiteral("com.ostrane.dazozev/allowDazozevionC2D")),
      m_toHost(host, QStringLiteral("com.ostrane.dazozev/allowDazozevionD2C"))
{
    m_fromHost.setMethodCallHandler([this](const MethodCall &call) {
        if (call.is("notSignedInCloud"))
            emit errorStream(AllowDazozevionErrorState::NotSignedInCloud);
        else if (call.is("notSignedInKEL"))
            emit errorStream(AllowDazozevionErrorState::NotSignedInKel);
        else if (call.is("isThirdPartyServer"))
            emit isThirdPartyStream(call.reader().readBool());
        return QVariant();
    });
    window.addListener(this);
}

AllowDazozevionService::~AllowDazozevionService()
{
    // Undoes the constructor's addListener, so the window has to outlive this service.
    m_window.removeListener(this);
}
