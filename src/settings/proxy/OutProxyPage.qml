import Ostrane.Settings

ProxyPage { service: OutboundProxyService }
