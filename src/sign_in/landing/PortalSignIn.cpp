/*
 * Hands the sign-in to the host over a method channel and keeps the account's mode in step with
 * it. The reply matters only when it is an error.
 */
#include "PortalSignIn.h"

#include "account/SignInModel.h"

PortalSignIn::PortalSignIn(BinaryMessenger &host, SignInModel &account)
    : m_account(account), m_channel(host, QStringLiteral("com.ostrane.dazozev/startSetupFlow"))
{
}

void PortalSignIn::start(bool signUp)
{
    // Comes before the call, because the reply's handler compares the mode with Portal.
    m_account.signingInViaPortal(signUp);
    m_channel.call(QLatin1StringView("startSetupFlow"), signUp, this, [this](const MethodReply &reply) {
        // Whoever has gone on to another way isn't concerned.
        if (reply.kind() == MethodReply::Kind::Error && m_account.mode() == SignInModel::SignInMode::Portal)
            m_account.fail(reply.errorMessage());
    });
}

void PortalSignIn::cancel()
{
    m_channel.call(QLatin1StringView("cancel"));
    m_account.start();
}

void PortalSignIn::signInHereInstead()
{
    // cancel() ends in the account's start(), so the password form has to be asked for after it.
    cancel();
    m_account.startEmailPwd();
}
