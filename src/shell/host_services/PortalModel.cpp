#include "PortalModel.h"

#include "l10n/AppLocalizations.h"
#include "platform/messages/MessageError.h"

namespace {

// Nothing here shows web pages inside the program.
constexpr bool inApp = false;

} // namespace

PortalModel::PortalModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/portalUri"))
{
    m_channel.on("openInAppWebView", [] {});
    m_channel.onOther([this](const MethodCall &call) -> QVariant {
        throw MessageError(QStringLiteral("UnimplementedError: Unhandled function %1 on channel: %2")
                               .arg(call.method(), m_channel.name()));
    });
}

void PortalModel::openServerStatusHelp(const QVariant &code)
{
    openNamedUrl("Portal", "error_help", {{QStringLiteral("code"), code}});
}

void PortalModel::openUrl(const QString &url)
{
    m_channel.order(QLatin1StringView("openUrl"), values(url, inApp), url);
}

void PortalModel::openNamedUrl(const char *page, const char *endpoint, const QVariantMap &parameters)
{
    m_channel.order(QLatin1StringView("openNamedUrl"),
                    values(QString::fromLatin1(page), QString::fromLatin1(endpoint), parameters, inApp),
                    AppLocalizations::current().sign_in_portal_continue_in_browser());
}
