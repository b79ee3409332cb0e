#pragma once

#include "platform/link/MethodChannel.h"

#include <QObject>

// The demo account, in the cloud or in a console.
class Account : public QObject
{
    Q_OBJECT

public:
    Account(BinaryMessenger &window, bool inConsole, bool signedIn);

    // What the window has to know of it when it starts.
    void send();
    bool isSignedIn() const { return m_signedIn; }

signals:
    void signedInChanged();

private:
    void takeRequest(const MethodCall &call);
    void signIn(const QString &user, const QString &password);
    void signOut();
    void sendSignedIn();

    QVariantMap m_account;
    bool m_inConsole;
    bool m_signedIn;
    MethodChannel m_push;
    MethodChannel m_requests;
};
