#pragma once

#include "Later.h"

#include "host/windows/Feature.h"

// Who is signed in, in the cloud or in a console. Anybody can sign in; what an e-mail address begins with decides how that
// goes, as Account.cpp lists.
class Account : public Feature
{
    Q_OBJECT

public:
    explicit Account(FeatureWindow &window);

    void start() override;
    bool isSignedIn() const { return !m_user.isEmpty(); }
    // The demo computers are the demo account's. Others have none.
    bool hasDevices() const;

signals:
    // Somebody has signed in or out, and the window knows.
    void changed();

private:
    void answerCloud();
    void answerConsole();
    void signIn(const QString &user, const QString &password);
    void cancel();
    void askForFactors(const QVariantList &factors);
    void finish(const QString &user);
    void sendSignedIn();
    void refuse(const QString &reason);
    void signOut();

    QVariantMap m_demo;
    bool m_inConsole;
    bool m_isFirstTime;
    // The e-mail address of whoever is signed in.
    QString m_user;
    // Of whoever still has something to confirm.
    QString m_waiting;
    Later m_later;
    HostChannel m_cloud;
    HostChannel m_cloudRequests;
    HostChannel m_browser;
    HostChannel m_firstSignIn;
    HostChannel m_console;
    HostChannel m_consoleRequests;
};
