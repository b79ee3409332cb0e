#pragma once

#include "host/windows/Feature.h"

// The demo account, in the cloud or in a console.
class Account : public Feature
{
    Q_OBJECT

public:
    explicit Account(FeatureWindow &window);

    void start() override;
    bool isSignedIn() const { return m_signedIn; }

signals:
    // Somebody has signed in or out, and the window knows.
    void changed();

private:
    void signIn(const QString &user, const QString &password);
    void signOut();
    void sendSignedIn();
    void refuse(const QString &reason);

    QVariantMap m_account;
    bool m_inConsole;
    bool m_signedIn;
    HostChannel m_cloud;
    HostChannel m_cloudRequests;
    HostChannel m_console;
    HostChannel m_consoleRequests;
};
