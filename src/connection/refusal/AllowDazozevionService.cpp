#include "AllowDazozevionService.h"

#include "l10n/AppLocalizations.h"
#include "shell/window/LoomWindowManager.h"

AllowDazozevionService::AllowDazozevionService(BinaryMessenger &host, LoomWindowManager &window)
    : m_window(window), m_fromHost(host, QStringLiteral("com.ostrane.dazozev/allowDazozevionC2D")),
      m_toHost(host, QStringLiteral("com.ostrane.dazozev/allowDazozevionD2C"))
{
    m_fromHost.on("notSignedInCloud", [this] { emit errorStream(AllowDazozevionErrorState::NotSignedInCloud); });
    m_fromHost.on("notSignedInKEL", [this] { emit errorStream(AllowDazozevionErrorState::NotSignedInKel); });
    m_fromHost.on("isThirdPartyServer", [this](bool isThirdParty) { emit isThirdPartyStream(isThirdParty); });
    window.addListener(this);
}

AllowDazozevionService::~AllowDazozevionService()
{
    m_window.removeListener(this);
}

void AllowDazozevionService::startAbSignIn()
{
    m_toHost.order(QLatin1StringView("startABSignIn"), {}, AppLocalizations::current().btn_sign_in());
}
