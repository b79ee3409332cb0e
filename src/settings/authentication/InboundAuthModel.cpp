/*
 * Keeps what the host pushes, the sign-in methods and the Duo settings, and passes questions and
 * orders back to it. Pushes arrive through handlers registered in the constructor, replace what
 * was kept and end in a signal. Requests change nothing here: the caller gets the answer through a
 * callback, given along with a context object.
 */
#include "InboundAuthModel.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "my_device/server/ServerUiChannel.h"

#include <algorithm>

namespace {

// A reply whose result isn't a real bool becomes nullopt, which AuthMethodChoice treats as a
// refusal. `told` is copied, since the reply may come after the caller's function has ended.
MethodChannel::Waiting telling(const InboundAuthModel::Told &told)
{
    return [told](const MethodReply &reply) {
        const QVariant has = reply.result();
        told(has.typeId() == QMetaType::Bool ? std::optional(has.toBool()) : std::nullopt);
    };
}

} // namespace

AuthMethod AuthMethod::read(MessageReader &reader)
{
    // A longer list is accepted and its extra entries are skipped before the list is ended. With
    // five entries, those at 3 and 4 are skipped; with two, it throws.
    const qsizetype size = reader.beginList();
    if (size < 3)
        throw MessageError(QStringLiteral("Expected name, description and value of each method"));
    AuthMethod method;
    for (QString *text : {&method.name, &method.description, &method.value})
        *text = reader.readString();
    for (qsizetype i = 3; i < size; ++i)
        reader.skip();
    reader.end();
    return method;
}

InboundAuthModel::InboundAuthModel(ServerUiChannel &serverUi) : m_serverUi(serverUi)
{
    serverUi.on("updateAuthMethods", [this](const QList<AuthMethod> &methods) {
        m_methods.clear();
        for (const AuthMethod &method : methods) {
            // Equality covers all three texts: an exact repeat is dropped, while two methods with
            // the same value but different descriptions both stay, in the host's order.
            if (!m_methods.contains(method))
                m_methods.append(method);
        }
        makeItems();
    });
    serverUi.on(
        "updateDuoSettings",
        [this](const std::optional<QString> &integrationKey, const std::optional<QString> &secretKey,
               const std::optional<QString> &apiHost) {
            // A missing value becomes an empty text, so nothing survives from the previous push.
            m_duo = {integrationKey.value_or(QString()), secretKey.value_or(QString()), apiHost.value_or(QString())};
            emit duoSettingsChanged();
        });
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &InboundAuthModel::makeItems);
}

void InboundAuthModel::makeItems()
{
    m_items.clear();
    for (const AuthMethod &method : m_methods) {
        // The entry with the empty value gets the program's own text, which depends on the
        // language; hence the rebuild when the locale changes.
        const QString name =
            method.value.isEmpty() ? AppLocalizations::current().manage_disable_on_going_access() : method.name;
        m_items.append(QVariantMap{{QStringLiteral("text"), name},
                                   {QStringLiteral("value"), method.value},
                                   {QStringLiteral("description"), method.description}});
    }
    emit methodsChanged();
}

bool InboundAuthModel::offers(const QString &value) const
{
    // Compares exactly, including case; an empty value is found only if the host listed a method
    // with one.
    return std::any_of(m_methods.begin(), m_methods.end(),
                       [&value](const AuthMethod &method) { return method.value == value; });
}

void InboundAuthModel::setDuoParam(const DuoSettings &duo, QObject *context, const Done &done)
{
    m_serverUi.order(QLatin1StringView("setDuoParam"), values(duo.integrationKey, duo.secretKey, duo.apiHost),
                     QStringLiteral("Duo"), context, [done](const MethodReply &reply) { done(reply.isSuccess()); });
}

void InboundAuthModel::askForPasswords(QObject *context, const Told &told)
{
    m_serverUi.call(QLatin1StringView("hasPasswords"), {}, context, telling(told));
}

void InboundAuthModel::askForPassword(QObject *context, const Told &told)
{
    m_serverUi.call(QLatin1StringView("hasPassword"), 0, context, telling(told));
}

void InboundAuthModel::removePasswords(QObject *context, const Done &done)
{
    m_serverUi.order(QLatin1StringView("removePasswords"), {}, AppLocalizations::current().sign_in_password(), context,
                     [done](const MethodReply &reply) { done(reply.isSuccess()); });
}
