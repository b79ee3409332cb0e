#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

class SignInModel;

// Signing in, or getting an account, in the system's browser. The host opens it and tells what came of it.
class PortalSignIn : public QObject, public Shared<PortalSignIn>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    PortalSignIn(BinaryMessenger &host, SignInModel &account);

    Q_INVOKABLE void signIn() { start(false); }
    Q_INVOKABLE void signUp() { start(true); }
    Q_INVOKABLE void cancel();
    // For people whose browser doesn't open.
    Q_INVOKABLE void signInHereInstead();

private:
    void start(bool signUp);

    SignInModel &m_account;
    MethodChannel m_channel;
};
