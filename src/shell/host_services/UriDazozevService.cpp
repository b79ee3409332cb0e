#include "UriDazozevService.h"

UriDazozevService::UriDazozevService(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.dazozev/uriDazozev"))
{
    m_channel.on("showAccessDeniedError",
                 [this] { tell(QMetaMethod::fromSignal(&UriDazozevService::showAccessDeniedError)); });
}
