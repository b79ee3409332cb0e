#include "KelSignIn.h"

#include "l10n/AppLocalizations.h"
#include "platform/messages/ValueNames.h"

KelSignIn::KelSignIn(BinaryMessenger &host)
    : m_pushes(host, QStringLiteral("com.ostrane.dazozev/kelSignInChannel")),
      m_requests(host, QStringLiteral("com.ostrane.dazozev/kelSignInCb"))
{
    m_pushes.on("newPasswordRequired", [this] {
        abandon();
        m_wantsPassword = true;
        emit passwordRequired();
    });
    m_pushes.on("passwordChangeFailed", [this](const QVariant &error) { fail("kelPasswordChangeFailed", error); });
    m_pushes.on("closePasswordDialog", [this] {
        abandon();
        m_wantsPassword = false;
        emit changed();
    });
    m_pushes.on("signedIn", [this](const MessageReader &user) { takeUser(user); });
    m_pushes.on("signedOut", [this] {
        m_isSignedIn = false;
        // The next one may be somebody else.
        m_wantsPassword = false;
        emit signedOut();
    });
    m_pushes.on("signInFailed", [this](const QVariant &error) { fail("kelSignInFailed", error); });
    m_pushes.on("closeSignInDialog", [this] {
        abandon();
        emit formClosed();
    });
    m_pushes.on("showManualSessionRefresh", [this](bool show) {
        m_showsRefresh = show;
        emit changed();
    });
}

void KelSignIn::takeUser(const MessageReader &arguments)
{
    const QVariant given = MessageReader(arguments).readValue();
    if (given.typeId() != QMetaType::QVariantList)
        throw MessageError(QStringLiteral("kelSignedIn expected List, got %1").arg(valueTypeName(given)));
    if (given.toList().size() < 4) {
        throw MessageError(
            QStringLiteral("kelSignedIn expected List<String> with length 4, got %1").arg(valueText(given)));
    }
    MessageReader items = arguments;
    items.beginList();
    const User user = User::readItems(items);
    m_isSignedIn = true;
    emit signedIn(user);
}

void KelSignIn::fail(const char *push, const QVariant &error)
{
    if (error.typeId() != QMetaType::QString) {
        throw MessageError(
            QStringLiteral("%1 expected String, got %2").arg(QLatin1StringView(push), valueTypeName(error)));
    }
    abandon();
    emit failed(error.toString());
}

void KelSignIn::beginSignIn(const QString &user, const QString &password)
{
    request("beginSignIn", values(user, password), AppLocalizations::current().btn_sign_in());
}

void KelSignIn::changePassword(const QString &password)
{
    if (!m_request)
        request("changePassword", password, AppLocalizations::current().sign_in_kel_change_pwd_title());
}

void KelSignIn::refreshSession()
{
    m_requests.order(QLatin1StringView("refreshSession"), {}, AppLocalizations::current().refresh_btn());
}

void KelSignIn::signOut()
{
    m_requests.order(QLatin1StringView("signOut"), {}, AppLocalizations::current().btn_log_out());
}

void KelSignIn::request(const char *method, const QVariant &argument, const QString &name)
{
    m_request = std::make_unique<QObject>();
    m_requests.order(QLatin1StringView(method), argument, name, m_request.get(), [this](const MethodReply &reply) {
        abandon();
        if (reply.isSuccess())
            emit requestTaken();
    });
}
