#include "ProxyService.h"

void ProxyService::setProxyParameters(const std::shared_ptr<const ProxyParameters> &parameters, QObject *context,
                                      const Answered &answered)
{
    m_channel.call(QLatin1StringView("setProxyParameters"), QVariant::fromValue(NativeValue(parameters)), context,
                   [answered](const MethodReply &reply) {
                       if (answered)
                           answered(reply.isSuccess());
                   });
}
