#include "UriDazozevService.h"

#include "Registry.h"

UriDazozevService::UriDazozevService(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/uriDazozev"))
{
    m_channel.setMethodCallHandler([this](const MethodCall &call) {
        if (call.is("showAccessDeniedError"))
            emit showAccessDeniedError();
        return QVariant();
    });
}

UriDazozevService *UriDazozevService::create(QQmlEngine *, QJSEngine *)
{
    return sharedService<UriDazozevService>();
}
