/*
 * Lets the window set, change, remove or forget a master password, and tells it whether there is
 * one. The state gets a random salt and a mark instead of the password, and a password is checked
 * by making its mark again. Each change returns its result at once, while the new state follows
 * from tell() through the event loop. Forgetting asks for no password, but clears the remembered
 * ones too.
 */
#include "MasterPassword.h"

#include <QCryptographicHash>
#include <QRandomGenerator>

namespace {

QVariantMap answer(const QString &error = {})
{
    return {{QStringLiteral("success"), error.isEmpty()},
            {QStringLiteral("error"), error.isEmpty() ? QVariant() : error}};
}

// Slow on purpose, so that it can't be guessed from a copy of the file.
QString markOf(const QString &password, const QByteArray &salt)
{
    QByteArray mark = password.toUtf8();
    // Each round hashes the salt with the result of the round before. Another count or order would
    // give other marks, and those already kept would match no password.
    for (int round = 0; round < 100'000; ++round)
        mark = QCryptographicHash::hash(salt + mark, QCryptographicHash::Sha256);
    return QString::fromLatin1(mark.toHex());
}

} // namespace

const QString MasterPassword::key = QStringLiteral("masterPassword");

MasterPassword::MasterPassword(FeatureWindow &window)
    : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.dazozev/outboundMasterPassword"))
{
    m_channel.on("requestUpdateUi", [this] { tell(); });
    m_channel.on("changeMaster", [this](const NamedArguments &asked) {
        const QString wrong = QStringLiteral("The current password is wrong.");
        // The old password is asked for only when there is one, so the first can be set without
        // it.
        if (isSet() && !is(asked.text("oldPass")))
            return answer(wrong);
        set(asked.text("newPass"));
        return answer();
    });
    m_channel.on("removeMaster", [this](const QString &password) {
        if (!is(password))
            return answer(QStringLiteral("The current password is wrong."));
        set({});
        return answer();
    });
    m_channel.on("forgetMaster", [this] {
        this->window().host.signOns.passwords.clear();
        set({});
    });
    connect(&window.host.settings.outbound, &ParameterStore::changed, this, [this](const QString &name) {
        if (name == u"PasswordMasterTimeout")
            tell();
    });
}

bool MasterPassword::is(const QString &password) const
{
    const QVariantMap kept = state().value(key).toMap();
    // The salt goes in as the same hexadecimal text that set() hashed, not turned back into a
    // number.
    return isSet()
        && markOf(password, kept[QStringLiteral("salt")].toString().toLatin1()) == kept[QStringLiteral("mark")];
}

void MasterPassword::set(const QString &password)
{
    const QByteArray salt = QByteArray::number(QRandomGenerator::system()->generate64(), 16);
    // An empty map is what isSet() takes for no password, so setting an empty one removes it.
    state().setValue(key,
                     password.isEmpty() ? QVariantMap()
                                        : QVariantMap{{QStringLiteral("salt"), QString::fromLatin1(salt)},
                                                      {QStringLiteral("mark"), markOf(password, salt)}});
    // Once the request has its answer.
    QMetaObject::invokeMethod(this, &MasterPassword::tell, Qt::QueuedConnection);
}

void MasterPassword::tell()
{
    // Division drops the rest: 1800 gives 30 minutes, and 90 gives 1.
    const int minutes = window().host.settings.outbound.value(QStringLiteral("PasswordMasterTimeout")).toInt() / 60;
    m_channel.call(QLatin1StringView("updateUiResult"),
                   QVariantMap{{QStringLiteral("platformStoreSupported"), true},
                               {QStringLiteral("masterPasswordSet"), isSet()},
                               {QStringLiteral("localizedDelayString"), QStringLiteral("%1 minutes").arg(minutes)}});
}
