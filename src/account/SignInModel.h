#pragma once

#include "Factor.h"
#include "KelSignIn.h"
#include "PopoverData.h"
#include "platform/window/Shared.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

#include <optional>

class AnalyticsService;
class LoomWindowManager;
class QJSEngine;
class QQmlEngine;

// Who is signed in and how far a sign-in has come, as the host tells it. The host does the signing in; this turns the
// user's steps into its requests.
class SignInModel : public QObject, public Shared<SignInModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_CLASSINFO("RegisterEnumClassesUnscoped", "false")
    Q_PROPERTY(QString errorText READ errorText NOTIFY changed)
    Q_PROPERTY(SignInPage page READ page NOTIFY changed)
    Q_PROPERTY(SignInMode mode READ mode NOTIFY changed)
    Q_PROPERTY(SignInState state READ state NOTIFY changed)
    Q_PROPERTY(bool isSignedIn READ isSignedIn NOTIFY changed)
    Q_PROPERTY(bool useSsoEmail READ useSsoEmail WRITE setUseSsoEmail NOTIFY changed)
    Q_PROPERTY(QString email READ email NOTIFY changed)
    Q_PROPERTY(bool ssoAvailable READ ssoAvailable NOTIFY changed)
    Q_PROPERTY(bool ssoAutomatic READ ssoAutomatic NOTIFY changed)
    Q_PROPERTY(int inProgressTimeout READ inProgressTimeout NOTIFY changed)
    Q_PROPERTY(bool hasUser READ hasUser NOTIFY changed)
    Q_PROPERTY(User user READ user NOTIFY changed)
    Q_PROPERTY(bool isKelSignedIn READ isKelSignedIn NOTIFY changed)
    Q_PROPERTY(bool hasEnterpriseUxTeams READ hasEnterpriseUxTeams NOTIFY changed)
    Q_PROPERTY(QList<Factor> factors READ factors NOTIFY changed)
    Q_PROPERTY(int selectedFactorIndex READ selectedFactorIndex NOTIFY changed)
    Q_PROPERTY(bool firstTimeSignIn READ firstTimeSignIn NOTIFY changed)
    Q_PROPERTY(bool hasAutoSignInError READ hasAutoSignInError NOTIFY changed)
    Q_PROPERTY(bool isSignUp READ isSignUp NOTIFY changed)
    Q_PROPERTY(bool kelPasswordWanted READ kelPasswordWanted NOTIFY changed)
public:
    // Which sign-in screen is up.
    enum class SignInMode { None, SignIn, EmailPwd, SsoAuth, Portal, OtherInProgress };
    Q_ENUM(SignInMode)
    // How the running request stands.
    enum class SignInState { Idle, Processing, Error };
    Q_ENUM(SignInState)
    // The page of the e-mail and password dialog.
    enum class SignInPage { SignIn, DeviceAuth, ChooseFactor };
    Q_ENUM(SignInPage)
    // As the host numbers them.
    enum class SignInStatus { NotSignedIn, SignedIn, SignedInReauthenticate, Obselete, UserDisabled };
    Q_ENUM(SignInStatus)

    SignInModel(BinaryMessenger &host, AnalyticsService &analytics, LoomWindowManager &window);

    QString errorText() const;
    SignInPage page() const { return m_page; }
    SignInMode mode() const { return m_mode; }
    SignInState state() const { return m_state; }
    const PopoverData &popoverData() const { return m_popoverData; }
    // Set for an account of either kind; isKelSignedIn only for one that lives in a Kelmoor Console.
    bool isSignedIn() const { return m_isSignedIn; }
    bool isKelSignedIn() const { return m_kel.isSignedIn(); }
    // The host has said whether anybody is signed in. Until then the window shows neither.
    bool signInSettled() const { return m_signInSettled; }
    bool useSsoEmail() const { return m_useSsoEmail; }
    void setUseSsoEmail(bool useSsoEmail);
    const QString &email() const { return m_email; }
    bool ssoAvailable() const { return m_ssoAvailable; }
    bool ssoAutomatic() const { return m_ssoAutomatic; }
    int inProgressTimeout() const { return m_inProgressTimeout; }
    bool hasUser() const { return m_user.has_value(); }
    User user() const { return m_user.value_or(User()); }
    bool hasEnterpriseUxTeams() const { return m_hasEnterpriseUxTeams.value_or(false); }
    // The host has said which teams the account has.
    bool hasListedTeams() const { return m_hasEnterpriseUxTeams.has_value(); }
    const QList<Factor> &factors() const { return m_factors; }
    int selectedFactorIndex() const { return m_selectedFactorIndex; }
    // Without an id when none is offered.
    Factor selectedFactor() const { return m_factors.value(m_selectedFactorIndex); }
    bool firstTimeSignIn() const { return m_firstTimeSignIn; }
    // Signing in through the browser couldn't finish by itself, which the user has yet to be told.
    bool hasAutoSignInError() const { return m_hasAutoSignInError; }
    bool isSignUp() const { return m_isSignUp; }
    // The console wants the account to get a new password.
    bool kelPasswordWanted() const { return m_kel.wantsPassword(); }
    bool showManualSessionRefresh() const { return m_kel.showsRefresh(); }

    // What the main window keeps here for itself: requests that it takes up once, and what it has acted on.
    bool openOrgDevices = false;
    bool skipSetUpFlow = false;
    bool signInPageShown = false;
    bool lastSignedIn = false;
    bool lastKelSignedIn = false;

    Q_INVOKABLE void start();
    Q_INVOKABLE void startEmailPwd();
    Q_INVOKABLE void startSso();
    void beginSignIn(const QString &email, const QString &password, bool remember = true);
    void beginSignInSso(const QString &identifier);
    Q_INVOKABLE void selectFactor(int index);
    // The same, but tells nobody.
    void setFactor(int index) { m_selectedFactorIndex = index; }
    // Only with a factor selected.
    void continueSignInFactor(const QString &code);
    Q_INVOKABLE void cancelSignIn();
    Q_INVOKABLE void cancelFactorSelection();
    void signingInViaPortal(bool signUp);
    // The attempt has come to nothing. It leads back to where people can try again.
    void fail(const QString &error);
    // What comes after the account takes too long.
    Q_INVOKABLE void giveUpWaiting();
    void issueClicked(const QString &action);
    Q_INVOKABLE void signOut();
    void kelBeginSignIn(const QString &user, const QString &password) { m_kel.beginSignIn(user, password); }
    // Nothing while an earlier one is on its way.
    void kelChangePassword(const QString &password);
    Q_INVOKABLE void cancelKelPasswordChange();
    Q_INVOKABLE void refreshKelSession() { m_kel.refreshSession(); }
    // The user has been told of hasAutoSignInError.
    Q_INVOKABLE void autoSignInErrorClosed();

    static QString getAccountInitials(const QString &firstName, const QString &lastName);
    // As a person counts characters.
    static QString firstCharacter(const QString &text);

signals:
    void changed();
    // Whatever was the account's goes with it: the next one may be somebody else's.
    void signedOut();

private:
    void takeSignInCalls();
    void takeSetUpFlowCalls();
    void followKel();

    void signInFailed(MessageReader arguments);
    void signInSecondFactorsRequired(MessageReader arguments);
    void signInTimedOut();
    void signInSignedOut();
    void signInChanged(SignInStatus status);
    void signInSignedIn(MessageReader arguments);
    void signInAllTeamsListed(MessageReader arguments);

    void request(const char *method, const QVariant &argument = {});
    void reset();
    void setSignedIn(bool isSignedIn);
    void forgetAccount();
    void showError(const QString &text);
    void clearError();
    void cancelNativeSignIn();
    void changeSignInMode(SignInMode mode);
    void markSignedInAsComplete();

    AnalyticsService &m_analytics;
    LoomWindowManager &m_window;
    MethodChannel m_signIn;
    MethodChannel m_setUpFlow;
    MethodChannel m_signInRequests;
    KelSignIn m_kel;
    // The last request of the attempt that runs.
    std::unique_ptr<QObject> m_attempt;

    QString m_errorText;
    bool m_timedOut = false;
    SignInPage m_page = SignInPage::SignIn;
    SignInMode m_mode = SignInMode::None;
    SignInState m_state = SignInState::Idle;
    PopoverData m_popoverData;
    bool m_isSignedIn = false;
    bool m_signInSettled = false;
    bool m_useSsoEmail = true;
    QString m_email;
    bool m_ssoAvailable = false;
    bool m_ssoAutomatic = false;
    int m_inProgressTimeout = 5;
    std::optional<User> m_user;
    std::optional<bool> m_hasEnterpriseUxTeams;
    QList<Factor> m_factors;
    int m_selectedFactorIndex = 0;
    bool m_firstTimeSignIn = false;
    bool m_hasAutoSignInError = false;
    bool m_isSignUp = false;
};
