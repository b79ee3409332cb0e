#pragma once

#include "User.h"

#include "platform/link/MethodChannel.h"

#include <memory>

// Signs in to an account that a Kelmoor Console keeps. The console does that in its own time: it takes a request first, and
// says later what came of it. `SignInModel` shows how it stands.
class KelSignIn : public QObject
{
    Q_OBJECT
public:
    explicit KelSignIn(BinaryMessenger &host);

    bool isSignedIn() const { return m_isSignedIn; }
    // The account is to get a new password.
    bool wantsPassword() const { return m_wantsPassword; }
    // The session can be renewed by hand.
    bool showsRefresh() const { return m_showsRefresh; }

    void beginSignIn(const QString &user, const QString &password);
    // Nothing while an earlier request is on its way.
    void changePassword(const QString &password);
    void cancelPasswordChange() { m_wantsPassword = false; }
    void refreshSession();
    void signOut();
    // Nobody waits any more for what is on its way.
    void abandon() { m_request.reset(); }

signals:
    void changed();
    // The console has taken the last request.
    void requestTaken();
    void failed(const QString &error);
    void passwordRequired();
    void signedIn(const User &user);
    void signedOut();
    // The console wants the form to go.
    void formClosed();

private:
    void takeUser(const MessageReader &arguments);
    void fail(const char *push, const QVariant &error);
    void request(const char *method, const QVariant &argument, const QString &name);

    MethodChannel m_pushes;
    MethodChannel m_requests;
    // Until the console has taken it. What comes of it can overtake that.
    std::unique_ptr<QObject> m_request;
    bool m_isSignedIn = false;
    bool m_wantsPassword = false;
    bool m_showsRefresh = false;
};
