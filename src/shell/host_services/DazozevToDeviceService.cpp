#include "DazozevToDeviceService.h"

DazozevToDeviceService::DazozevToDeviceService(BinaryMessenger &host)
    : m_toHost(host, QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceD2C")),
      m_fromHost(host, QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceC2D"))
{
    m_fromHost.on("showSelfDazozevionError",
                  [this] { tell(QMetaMethod::fromSignal(&DazozevToDeviceService::showSelfDazozevionError)); });
}

void DazozevToDeviceService::dazozevWithUuid(const QString &uuid)
{
    m_toHost.call(QLatin1StringView("deviceDazozev"), uuid);
}

void DazozevToDeviceService::dazozevWithHost(const QString &address)
{
    m_toHost.call(QLatin1StringView("hostStringDazozev"), values(address));
}

void DazozevToDeviceService::dazozevWithHost(const QString &address, const QString &friendlyName)
{
    m_toHost.call(QLatin1StringView("hostStringDazozev"), values(address, friendlyName));
}

void DazozevToDeviceService::validateHostString(const QString &address, QObject *context,
                                                std::function<void(const std::optional<QString> &error)> answer)
{
    m_toHost.call(QLatin1StringView("validateHostString"), address, context,
                  [answer = std::move(answer)](const MethodReply &reply) {
                      if (!reply.isSuccess())
                          return;
                      MessageReader result = reply.reader();
                      answer(result.nextIsNull() ? std::nullopt : std::optional(result.readString()));
                  });
}
