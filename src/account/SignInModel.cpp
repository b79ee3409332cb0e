#include "SignInModel.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "platform/messages/MessageError.h"
#include "platform/messages/ValueNames.h"
#include "shell/reporting/AnalyticsService.h"
#include "shell/window/LoomWindowManager.h"

#include <QTextBoundaryFinder>

namespace {

QString readTextOrNothing(MessageReader &reader)
{
    if (!reader.nextIsNull())
        return reader.readString();
    reader.readNull();
    return {};
}

// Lists of the host may grow at their end.
void expectItems(qsizetype size, qsizetype least)
{
    if (size < least)
        throw MessageError(QStringLiteral("Expected a list of at least %1 items, found %2").arg(least).arg(size));
}

User readUser(MessageReader &reader)
{
    User user;
    user.name = reader.readString();
    user.firstName = readTextOrNothing(reader);
    const QString lastName = readTextOrNothing(reader);
    user.email = readTextOrNothing(reader);
    user.initials = SignInModel::getAccountInitials(user.firstName, lastName);
    return user;
}

std::pair<bool, bool> readFlags(MessageReader &reader)
{
    expectItems(reader.beginList(), 2);
    const bool first = reader.readBool();
    return {first, reader.readBool()};
}

Factor::SignInFactorType factorType(QByteArrayView name)
{
    if (name == "TOTP")
        return Factor::SignInFactorType::Totp;
    if (name == "BACKUP_CODES")
        return Factor::SignInFactorType::Backup;
    if (name == "DEVICE_AUTH")
        return Factor::SignInFactorType::DeviceAuth;
    throw MessageError(QStringLiteral("Invalid"));
}

Factor readFactor(MessageReader &reader)
{
    Factor factor;
    bool hasType = false;
    bool hasId = false;
    reader.readMap([&](QByteArrayView key, MessageReader &value) {
        if (key == "type") {
            factor.type = factorType(value.readUtf8());
            hasType = true;
        } else if (key == "id") {
            factor.id = value.readString();
            hasId = true;
        } else if (key == "backupDigits" && !value.nextIsNull()) {
            factor.backupDigits = value.readInt32();
        }
    });
    if (!hasType || !hasId)
        throw MessageError(QStringLiteral("Invalid"));
    return factor;
}

} // namespace

SignInModel::SignInModel(BinaryMessenger &host, AnalyticsService &analytics, LoomWindowManager &window)
    : m_analytics(analytics), m_window(window), m_signIn(host, QStringLiteral("com.ostrane.dazozev/signInChannel")),
      m_setUpFlow(host, QStringLiteral("com.ostrane.dazozev/setupFlowSignInChannel")),
      m_kel(host, QStringLiteral("com.ostrane.dazozev/kelSignInChannel")),
      m_signInRequests(host, QStringLiteral("com.ostrane.dazozev/signInCbChannel")),
      m_kelRequests(host, QStringLiteral("com.ostrane.dazozev/kelSignInCb"))
{
    takeSignInCalls();
    takeSetUpFlowCalls();
    takeKelCalls();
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
    m_signIn.on("updatePopover", [this](const QVariant &popover) {
        if (popover.typeId() != QMetaType::QVariantMap)
            throw MessageError(QStringLiteral("Expected a map with texts as keys"));
        m_popoverData = popover.toMap();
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
        m_hasAutoSignInError = true;
        emit changed();
    });
    m_setUpFlow.on("bringToForeground", [this] { m_window.restore([this] { m_window.focus(); }); });
}

void SignInModel::takeKelCalls()
{
    m_kel.on("newPasswordRequired", [this] {
        m_kelPasswordWanted = true;
        m_state = SignInState::Idle;
        ++m_kelOutcomes;
        emit changed();
    });
    m_kel.on("passwordChangeFailed", [this](const QVariant &error) { kelFailed("kelPasswordChangeFailed", error); });
    m_kel.on("closePasswordDialog", [this] {
        m_kelPasswordWanted = false;
        ++m_kelOutcomes;
        emit changed();
    });
    m_kel.on("signedIn", [this](const MessageReader &user) { kelSignedIn(user); });
    m_kel.on("signedOut", [this] { kelSignedOut(); });
    m_kel.on("signInFailed", [this](const QVariant &error) { kelFailed("kelSignInFailed", error); });
    m_kel.on("closeSignInDialog", [this] {
        m_mode = SignInMode::None;
        ++m_kelOutcomes;
        emit changed();
    });
    m_kel.on("showManualSessionRefresh", [this](bool show) {
        m_showManualSessionRefresh = show;
        emit changed();
    });
}

void SignInModel::signInFailed(MessageReader arguments)
{
    std::optional<QString> error;
    arguments.readMap([&](QByteArrayView key, MessageReader &value) {
        if (key == "error")
            error = value.readString();
    });
    if (!error)
        throw MessageError(QStringLiteral("Expected a map with \"error\""));

    m_analytics.recordEvent(QStringLiteral("signInFailed"));
    if (m_mode == SignInMode::Portal)
        m_mode = SignInMode::SignIn;
    showError(*error);
}

void SignInModel::signInSecondFactorsRequired(MessageReader arguments)
{
    std::optional<QList<Factor>> factors;
    arguments.readMap([&](QByteArrayView key, MessageReader &value) {
        if (key != "factors")
            return;
        factors.emplace();
        value.readList([&](MessageReader &item) { factors->append(readFactor(item)); });
    });
    if (!factors)
        throw MessageError(QStringLiteral("Expected a map with \"factors\""));

    const bool deviceOffered = std::any_of(factors->cbegin(), factors->cend(), [](const Factor &factor) {
        return factor.type == Factor::SignInFactorType::DeviceAuth;
    });
    m_factors = *factors;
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
        setSignedIn(status == SignInStatus::SignedIn || m_isKelSignedIn);
        m_signInSettled = true;
    }
    emit changed();
}

void SignInModel::signInSignedIn(MessageReader arguments)
{
    const qsizetype size = arguments.beginList();
    expectItems(size, m_firstTimeSignIn ? 5 : 4);
    const User user = readUser(arguments);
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

void SignInModel::kelSignedIn(MessageReader arguments)
{
    MessageReader whole = arguments;
    const QVariant given = whole.readValue();
    if (given.typeId() != QMetaType::QVariantList)
        throw MessageError(QStringLiteral("kelSignedIn expected List, got %1").arg(valueTypeName(given)));
    if (given.toList().size() < 4) {
        throw MessageError(
            QStringLiteral("kelSignedIn expected List<String> with length 4, got %1").arg(valueText(given)));
    }
    arguments.beginList();
    m_user = readUser(arguments);
    m_isKelSignedIn = true;
    markSignedInAsComplete();
    emit changed();
}

void SignInModel::kelFailed(const char *push, const QVariant &error)
{
    if (error.typeId() != QMetaType::QString) {
        throw MessageError(
            QStringLiteral("%1 expected String, got %2").arg(QLatin1StringView(push), valueTypeName(error)));
    }
    ++m_kelOutcomes;
    showError(error.toString());
}

void SignInModel::kelSignedOut()
{
    m_isKelSignedIn = false;
    signInSignedOut();
}

void SignInModel::start()
{
    reset();
    if (m_ssoAutomatic) {
        m_mode = SignInMode::SsoAuth;
        m_signInRequests.call(QLatin1StringView("beginSignInSso"));
        m_state = SignInState::Processing;
    } else {
        m_mode = SignInMode::SignIn;
    }
    emit changed();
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
    m_signInRequests.call(QLatin1StringView("beginSignIn"), values(email, password, remember));
    m_state = SignInState::Processing;
    emit changed();
}

void SignInModel::beginSignInSso(const QString &identifier)
{
    m_signInRequests.call(QLatin1StringView("beginSignInSso"), values(identifier, m_useSsoEmail));
    m_state = SignInState::Processing;
    emit changed();
}

void SignInModel::selectFactor(int index)
{
    setFactor(index);
    emit changed();
}

void SignInModel::setFactor(int index)
{
    if (index >= 0 && index < m_factors.size())
        m_selectedFactor = m_factors.at(index);
}

void SignInModel::continueSignInFactor(const QString &code)
{
    m_signInRequests.call(QLatin1StringView("continueSignInFactor"), values(m_selectedFactor.id, code));
    m_state = SignInState::Processing;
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
    m_signInRequests.call(QLatin1StringView("issueClicked"), action);
}

void SignInModel::signOut()
{
    (m_isKelSignedIn ? m_kelRequests : m_signInRequests).call(QLatin1StringView("signOut"));
}

void SignInModel::kelBeginSignIn(const QString &user, const QString &password)
{
    requestFromKel("beginSignIn", values(user, password));
}

void SignInModel::kelChangePassword(const QString &password)
{
    if (m_kelPasswordOnItsWay || m_state == SignInState::Processing)
        return;
    m_kelPasswordOnItsWay = true;
    requestFromKel("changePassword", password);
}

void SignInModel::cancelKelPasswordChange()
{
    m_kelPasswordWanted = false;
    start();
}

void SignInModel::refreshKelSession()
{
    m_kelRequests.call(QLatin1StringView("refreshSession"));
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

// The console first has to take a request before anything of it is shown.
void SignInModel::requestFromKel(const char *method, const QVariant &argument)
{
    m_kelRequests.call(QLatin1StringView(method), argument, this,
                       [this, outcomes = m_kelOutcomes](const MethodReply &reply) {
                           m_kelPasswordOnItsWay = false;
                           if (!reply.isSuccess() || outcomes != m_kelOutcomes)
                               return;
                           m_errorText.clear();
                           m_timedOut = false;
                           m_state = SignInState::Processing;
                           emit changed();
                       });
}

void SignInModel::reset()
{
    ++m_kelOutcomes;
    m_kelPasswordOnItsWay = false;
    m_mode = SignInMode::None;
    m_state = SignInState::Idle;
    m_page = SignInPage::SignIn;
    m_errorText.clear();
    m_timedOut = false;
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
    m_email.clear();
    m_popoverData.clear();
    setSignedIn(false);
}

void SignInModel::cancelNativeSignIn()
{
    m_signInRequests.call(QLatin1StringView("cancelSignIn"));
    m_factors.clear();
    m_selectedFactor = {};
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
