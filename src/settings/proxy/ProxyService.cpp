/*
 * Sends proxy parameters to the host as a native value, either as a plain call or as an order that
 * carries a title and hands the reply on.
 */
#include "ProxyService.h"

#include "l10n/AppLocalizations.h"

void ProxyService::setProxyParameters(const std::shared_ptr<const ProxyParameters> &parameters)
{
    // Both services use this method name; the channel given to the constructor decides which proxy
    // is set.
    m_channel.call(QLatin1StringView("setProxyParameters"), QVariant::fromValue(NativeValue(parameters)));
}

void ProxyService::orderProxyParameters(const std::shared_ptr<const ProxyParameters> &parameters, QObject *context,
                                        const Answered &answered)
{
    m_channel.order(QLatin1StringView("setProxyParameters"), QVariant::fromValue(NativeValue(parameters)),
                    AppLocalizations::current().settings_proxy_title(), context, answered);
}
