#include "UserPasswordService.h"

#include "l10n/AppLocalizations.h"
#include "platform/messages/NamedArguments.h"

namespace {

UserPasswordInfo readUserPasswordInfo(const NamedArguments &arguments)
{
    UserPasswordInfo info;
    info.serverName = arguments.text("serverName");
    info.host = arguments.optionalText("host");
    info.catchphrase = arguments.optionalText("catchphrase");
    info.signature = arguments.optionalText("signature");
    info.username = info.requestedUsername = arguments.optionalText("user");
    const QVariant allowRemember = arguments.optionalBool("allowRemember");
    info.allowRemember = !allowRemember.isValid() || allowRemember.toBool();
    // These belong to a request, too, though no view shows them.
    arguments.text("authDesc");
    arguments.optionalText("displayName");
    arguments.optionalText("os");
    arguments.optionalInteger("lastConnEpoch");
    return info;
}

} // namespace

UserPasswordService::UserPasswordService(BinaryMessenger &host)
    : m_fromHost(host, QStringLiteral("com.ostrane.viewer/authUserPasswdC2D")),
      m_toHost(host, QStringLiteral("com.ostrane.viewer/authUserPasswdD2C"))
{
    m_fromHost.on("showAuthDialog", [this](const NamedArguments &arguments) {
        emit userPasswordInfoStream(readUserPasswordInfo(arguments));
        emit promptVisibleStream(true);
    });
    m_fromHost.on("dismissPrompt", [this] { emit promptVisibleStream(false); });
}

void UserPasswordService::submitCredentials(const QString &username, const QString &password, bool remember)
{
    m_toHost.order(QLatin1StringView("userPswdEntered"), values(username, password, remember),
                   AppLocalizations::current().sign_in_authentication());
    // Now, since the form forgets what was typed as soon as it goes.
    emit promptVisibleStream(false);
}

void UserPasswordService::closeSession()
{
    emit promptVisibleStream(false);
    m_toHost.order(QLatin1StringView("closeSession"), {}, AppLocalizations::current().btn_cancel());
}
