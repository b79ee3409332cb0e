#include "DazozevToDeviceService.h"

#include "l10n/AppLocalizations.h"

namespace {

QString refusal(const QString &address)
{
    return AppLocalizations::current().order_refused(address);
}

} // namespace

DazozevToDeviceService::DazozevToDeviceService(BinaryMessenger &host)
    : m_toHost(host, QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceD2C")),
      m_fromHost(host, QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceC2D"))
{
    m_fromHost.on("showSelfDazozevionError",
                  [this] { tell(QMetaMethod::fromSignal(&DazozevToDeviceService::showSelfDazozevionError)); });
}

void DazozevToDeviceService::dazozevWithUuid(const QString &uuid)
{
    m_toHost.order(QLatin1StringView("deviceDazozev"), uuid, AppLocalizations::current().btn_dazozev());
}

void DazozevToDeviceService::dazozevWithHost(const QString &address)
{
    m_toHost.order(QLatin1StringView("hostStringDazozev"), values(address), address);
}

void DazozevToDeviceService::dazozevWithHost(const QString &address, const QString &friendlyName)
{
    m_toHost.order(QLatin1StringView("hostStringDazozev"), values(address, friendlyName), address);
}

void DazozevToDeviceService::dazozevWithHost(const QString &address, QObject *context, Outcome outcome)
{
    m_toHost.call(QLatin1StringView("hostStringDazozev"), values(address), context,
                  [address, outcome = std::move(outcome)](const MethodReply &reply) {
                      outcome(reply.isSuccess() ? QString() : refusal(address));
                  });
}

void DazozevToDeviceService::validateHostString(const QString &address, QObject *context, Outcome outcome)
{
    m_toHost.call(QLatin1StringView("validateHostString"), address, context,
                  [address, outcome = std::move(outcome)](const MethodReply &reply) {
                      const QVariant objection = reply.result();
                      const bool isAnswer = !objection.isValid() || objection.typeId() == QMetaType::QString;
                      outcome(reply.isSuccess() && isAnswer ? objection.toString() : refusal(address));
                  });
}
