import Ostrane.Settings

ProxyPage { service: ServerProxyService }
