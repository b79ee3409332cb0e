#include "SignInModel.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "platform/messages/MessageError.h"
#include "platform/messages/ValueNames.h"
#include "shell/reporting/AnalyticsService.h"
#include "shell/window/LoomWindowManager.h"

#include <QTextBoundaryFinder>

namespace {

// Lists of the host may grow at their end.
void expectItems(qsizetype size, qsizetype least)
{
    if (size < least)
        throw MessageError(QStringLiteral("Expected a list of at least %1 items, found %2").arg(least).arg(size));
}

std::pair<bool, bool> readFlags(MessageReader &reader)
{
    expectItems(reader.beginList(), 2);
    const bool first = reader.readBool();
    return {first, reader.readBool()};
}

} // namespace

SignInModel::SignInModel(BinaryMessenger &host, AnalyticsService &analytics, LoomWindowManager &window)
    : m_analytics(analytics), m_window(window), m_signIn(host, QStringLiteral("com.ostrane.dazozev/signInChannel")),
      m_setUpFlow(host, QStringLiteral("com.ostrane.dazozev/setupFlowSignInChannel")),
      m_signInRequests(host, QStringLiteral("com.ostrane.dazozev/signInCbChannel")), m_kel(host)
{
    takeSignInCalls();
    takeSetUpFlowCalls();
    followKel();
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &SignInModel::changed);
}

QString SignInModel::errorText() const
{
    return m_timedOut ? AppLocalizations::current().sign_in_timed_out() : m_errorText;
}

void SignInModel::setUseSsoEmail(bool useSsoEmail)
{
    if (m_useSsoEmail == useSsoEmail)
        return;
    m_useSsoEmail = useSsoEmail;
    emit changed();
}

void SignInModel::takeSignInCalls()
{
    m_signIn.on("setSsoState", [this](MessageReader flags) {
        std::tie(m_ssoAvailable, m_ssoAutomatic) = readFlags(flags);
        emit changed();
    });
    m_signIn.on("signInFailed", [this](const MessageReader &error) { signInFailed(error); });
    m_signIn.on("signInSecondFactorsRequired",
                [this](const MessageReader &factors) { signInSecondFactorsRequired(factors); });
    m_signIn.on("signInTimedOut", [this] { signInTimedOut(); });
    m_signIn.on("signInSignedOut", [this] { signInSignedOut(); });
    m_signIn.on("signInChanged", [this](qint64 status) {
        if (status < 0 || status > qint64(SignInStatus::UserDisabled))
            throw MessageError(QStringLiteral("Expected a sign-in status from 0 to 4, found %1").arg(status));
        signInChanged(SignInStatus(status));
    });
    m_signIn.on("signInSignedIn", [this](const MessageReader &user) { signInSignedIn(user); });
    m_signIn.on("updatePopover", [this](const PopoverData &popover) {
        m_popoverData = popover;
        emit changed();
    });
    m_signIn.on("signInAllTeamsListed", [this](const MessageReader &flags) { signInAllTeamsListed(flags); });
}

void SignInModel::takeSetUpFlowCalls()
{
    m_setUpFlow.on("firstTimeSignIn", [this](const QVariant &value) {
        if (value.typeId() != QMetaType::Bool) {
            throw MessageError(QStringLiteral("setFirstTimeSignIn expected bool, got %1").arg(valueTypeName(value)));
        }
        m_firstTimeSignIn = value.toBool();
        emit changed();
    });
    m_setUpFlow.on("autoSignInError", [this] {
        // It is told anew: what told of an earlier one may lie below the sign-in page.
        for (const bool hasError : {false, true}) {
            m_hasAutoSignInError = hasError;
            emit changed();
        }
    });
    m_setUpFlow.on("bringToForeground", [this] { m_window.restore([this] { m_window.focus(); }); });
}

void SignInModel::followKel()
{
    connect(&m_kel, &KelSignIn::changed, this, &SignInModel::changed);
    connect(&m_kel, &KelSignIn::requestTaken, this, [this] {
        clearError();
        m_state = SignInState::Processing;
        emit changed();
    });
    connect(&m_kel, &KelSignIn::failed, this, &SignInModel::showError);
    connect(&m_kel, &KelSignIn::passwordRequired, this, [this] {
        clearError();
        m_state = SignInState::Idle;
        emit changed();
    });
    connect(&m_kel, &KelSignIn::signedIn, this, [this](const User &user) {
        m_user = user;
        markSignedInAsComplete();
        emit changed();
    });
    connect(&m_kel, &KelSignIn::signedOut, this, &SignInModel::signInSignedOut);
    connect(&m_kel, &KelSignIn::formClosed, this, [this] {
        m_mode = SignInMode::None;
        // The window offers to sign in again.
        m_signInSettled = true;
        emit changed();
    });
}

void SignInModel::signInFailed(MessageReader arguments)
{
    // Whether or not the host says why.
    QString error;
    arguments.readMap([&](QByteArrayView key, MessageReader &value) {
        if (key == "error")
            error = readAs<std::optional<QString>>(value).value_or(QString());
    });

    m_analytics.recordEvent(QStringLiteral("signInFailed"));
    fail(error);
}

void SignInModel::fail(const QString &error)
{
    if (m_mode == SignInMode::Portal)
        m_mode = SignInMode::SignIn;
    // That page has neither a place for the reason nor a way on.
    if (m_page == SignInPage::DeviceAuth)
        m_page = SignInPage::SignIn;
    showError(error);
}

void SignInModel::signInSecondFactorsRequired(MessageReader arguments)
{
    std::optional<QList<Factor>> factors;
    arguments.readMap([&](QByteArrayView key, MessageReader &value) {
        if (key == "factors")
            factors = readAs<QList<Factor>>(value);
    });
    if (!factors)
        throw MessageError(QStringLiteral("Expected a map with \"factors\""));

    const bool deviceOffered = std::any_of(factors->cbegin(), factors->cend(), [](const Factor &factor) {
        return factor.type == Factor::SignInFactorType::DeviceAuth;
    });
    m_factors = *factors;
    setFactor(0);
    m_state = SignInState::Idle;
    m_mode = SignInMode::EmailPwd;
    m_page = deviceOffered ? SignInPage::DeviceAuth : SignInPage::ChooseFactor;
    emit changed();
}

void SignInModel::signInTimedOut()
{
    if (m_mode == SignInMode::Portal)
        m_mode = SignInMode::SignIn;
    m_state = SignInState::Error;
    m_page = SignInPage::SignIn;
    m_timedOut = true;
    emit changed();
}

void SignInModel::signInSignedOut()
{
    forgetAccount();
    emit changed();
    // Without an account there is nothing to do but to sign in; a sign-in that runs already goes on.
    if (m_mode == SignInMode::None)
        start();
}

void SignInModel::signInChanged(SignInStatus status)
{
    if (status == SignInStatus::NotSignedIn || status == SignInStatus::SignedIn) {
        if (status == SignInStatus::SignedIn || isKelSignedIn())
            setSignedIn(true);
        else
            forgetAccount();
        m_signInSettled = true;
    }
    emit changed();
}

void SignInModel::signInSignedIn(MessageReader arguments)
{
    const qsizetype size = arguments.beginList();
    expectItems(size, m_firstTimeSignIn ? 5 : 4);
    const User user = User::readItems(arguments);
    int timeout = 5;
    if (m_firstTimeSignIn && !arguments.nextIsNull())
        timeout = arguments.readInt32();

    m_user = user;
    if (m_firstTimeSignIn) {
        // The account's teams decide what comes next, and they are still on their way.
        m_inProgressTimeout = timeout;
        m_mode = SignInMode::OtherInProgress;
        m_state = SignInState::Processing;
    } else {
        markSignedInAsComplete();
    }
    emit changed();
}

void SignInModel::signInAllTeamsListed(MessageReader arguments)
{
    const auto [hasEnterpriseUxTeams, needsSetUp] = readFlags(arguments);
    m_hasEnterpriseUxTeams = hasEnterpriseUxTeams;
    if (m_firstTimeSignIn && !needsSetUp && hasEnterpriseUxTeams) {
        m_firstTimeSignIn = false;
        openOrgDevices = true;
        skipSetUpFlow = true;
    }
    markSignedInAsComplete();
    emit changed();
}

void SignInModel::start()
{
    reset();
    if (m_ssoAutomatic) {
        m_mode = SignInMode::SsoAuth;
        request("beginSignInSso");
    } else {
        m_mode = SignInMode::SignIn;
        emit changed();
    }
}

void SignInModel::startEmailPwd()
{
    changeSignInMode(SignInMode::EmailPwd);
}

void SignInModel::startSso()
{
    changeSignInMode(SignInMode::SsoAuth);
}

void SignInModel::beginSignIn(const QString &email, const QString &password, bool remember)
{
    m_email = email;
    request("beginSignIn", values(email, password, remember));
}

void SignInModel::beginSignInSso(const QString &identifier)
{
    request("beginSignInSso", values(identifier, m_useSsoEmail));
}

void SignInModel::selectFactor(int index)
{
    setFactor(index);
    emit changed();
}

void SignInModel::continueSignInFactor(const QString &code)
{
    request("continueSignInFactor", values(selectedFactor().id, code));
}

// The host says later what came of it, unless it refuses at once.
void SignInModel::request(const char *method, const QVariant &argument)
{
    m_state = SignInState::Processing;
    m_attempt = std::make_unique<QObject>();
    m_signInRequests.call(QLatin1StringView(method), argument, m_attempt.get(), [this](const MethodReply &reply) {
        if (reply.kind() == MethodReply::Kind::Error)
            fail(reply.errorMessage());
    });
    emit changed();
}

void SignInModel::cancelSignIn()
{
    cancelNativeSignIn();
    start();
}

void SignInModel::cancelFactorSelection()
{
    cancelNativeSignIn();
    m_page = SignInPage::SignIn;
    emit changed();
}

void SignInModel::signingInViaPortal(bool signUp)
{
    m_mode = SignInMode::Portal;
    m_state = SignInState::Processing;
    m_isSignUp = signUp;
    emit changed();
}

void SignInModel::giveUpWaiting()
{
    if (m_mode != SignInMode::OtherInProgress)
        return;
    start();
    signInTimedOut();
}

void SignInModel::issueClicked(const QString &action)
{
    m_signInRequests.order(QLatin1StringView("issueClicked"), action, m_popoverData.condition);
}

void SignInModel::signOut()
{
    if (isKelSignedIn())
        m_kel.signOut();
    else
        m_signInRequests.order(QLatin1StringView("signOut"), {}, AppLocalizations::current().btn_log_out());
}

void SignInModel::kelChangePassword(const QString &password)
{
    if (m_state != SignInState::Processing)
        m_kel.changePassword(password);
}

void SignInModel::cancelKelPasswordChange()
{
    m_kel.cancelPasswordChange();
    start();
}

void SignInModel::autoSignInErrorClosed()
{
    // Somebody may have been signed in while it was shown.
    if (!std::exchange(m_hasAutoSignInError, false))
        return;
    reset();
    signInSignedOut();
}

QString SignInModel::getAccountInitials(const QString &firstName, const QString &lastName)
{
    return firstCharacter(firstName) + firstCharacter(lastName);
}

QString SignInModel::firstCharacter(const QString &text)
{
    QTextBoundaryFinder characters(QTextBoundaryFinder::Grapheme, text);
    return text.first(std::max<qsizetype>(characters.toNextBoundary(), 0));
}

void SignInModel::showError(const QString &text)
{
    m_errorText = text;
    m_timedOut = false;
    m_state = SignInState::Error;
    emit changed();
}

void SignInModel::clearError()
{
    m_errorText.clear();
    m_timedOut = false;
}

void SignInModel::reset()
{
    m_kel.abandon();
    m_attempt.reset();
    m_mode = SignInMode::None;
    m_state = SignInState::Idle;
    m_page = SignInPage::SignIn;
    clearError();
    m_isSignUp = false;
}

void SignInModel::setSignedIn(bool isSignedIn)
{
    if (std::exchange(m_isSignedIn, isSignedIn) && !isSignedIn)
        emit signedOut();
}

void SignInModel::forgetAccount()
{
    m_signInSettled = false;
    m_user.reset();
    m_hasEnterpriseUxTeams.reset();
    m_email.clear();
    m_popoverData = {};
    setSignedIn(false);
}

void SignInModel::cancelNativeSignIn()
{
    m_signInRequests.call(QLatin1StringView("cancelSignIn"));
    m_attempt.reset();
    m_factors.clear();
    m_state = SignInState::Idle;
}

void SignInModel::changeSignInMode(SignInMode mode)
{
    if (m_state == SignInState::Processing)
        return;
    reset();
    m_mode = mode;
    emit changed();
}

void SignInModel::markSignedInAsComplete()
{
    setSignedIn(true);
    m_signInSettled = true;
    m_hasAutoSignInError = false;
    reset();
}
