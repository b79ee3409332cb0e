/*
 * Leads a window through what comes before the desktop: reaching the computer, its identity, the
 * password or a server's questions, and success. goOn() puts a pause before a step; a step that
 * needs the person stops, and a channel handler, a signal of Questions or the answer to a message
 * box carries on. m_memory belongs to the host and holds, by the computer's uuid, what needn't be
 * asked again. The outcome is a signal: passed or givenUp, or lost from the console.
 */
#include "SignOn.h"

#include "Questions.h"

#include "host/console/Command.h"
#include "host/data/TypedJson.h"
#include "host/windows/MessageBox.h"

#include <QCryptographicHash>
#include <QTimer>

namespace {

enum IdStatus { IdOk = 0, IdNew = 1, IdChanged = 3 };
enum EncStatus { Encrypted = 0, UnencryptedWarn = 1 };

const QVariantMap &sessions()
{
    // Read at the first use and kept, so the reference stays valid for as long as the program
    // runs.
    static const QVariantMap data = readData("sessions").toMap();
    return data;
}

const Command lose("lose [REASON]", "break a session's connection, and say why",
                   [](SignOn &signOn, const QString &reason) { emit signOn.lost(reason); });

} // namespace

SignOn::SignOn(FeatureWindow &window, const Device &device, MessageBox &messages, Questions &questions)
    : Feature(window), m_device(device), m_memory(window.host.signOns), m_messages(messages), m_questions(questions),
      m_progress(window.link, QStringLiteral("com.ostrane.viewer/connectionProgressChannel")),
      m_security(window.link, QStringLiteral("com.ostrane.viewer/securityVerifyCh")),
      m_askPassword(window.link, QStringLiteral("com.ostrane.viewer/authUserPasswdC2D")),
      m_password(window.link, QStringLiteral("com.ostrane.viewer/authUserPasswdD2C"))
{
    // Only the warning about encryption can be silenced. A new or changed identity is asked about
    // at each connection, whatever was chosen here.
    m_security.on("securityResult", [this](bool doNotWarn, bool) {
        if (doNotWarn)
            m_memory.unencrypted.insert(m_device.uuid);
        goOn(&SignOn::askPassword);
    });
    m_password.on("userPswdEntered", [this](const QString &user, const QString &password, bool remember) {
        checkPassword(user, password, remember);
    });
    // Answered questions take the place of the password check and lead straight to the last step.
    connect(&questions, &Questions::passed, this, [this] { goOn(&SignOn::finish); });
    connect(&questions, &Questions::givenUp, this, &SignOn::givenUp);
    for (HostChannel *channel : {&m_security, &m_password})
        channel->on("closeSession", [this] { emit givenUp(); });
}

void SignOn::begin()
{
    showProgress(QStringLiteral("Connecting to %1...").arg(m_device.name));
    goOn(&SignOn::reach);
}

void SignOn::showEnd(const QString &reason)
{
    // Without a connection there is nothing to answer.
    for (HostChannel *prompt : {&m_security, &m_askPassword})
        prompt->call(QLatin1StringView("dismissPrompt"));
    m_questions.end();
    m_progress.call(QLatin1StringView("connectionEnded"));
    showProgress(reason.isEmpty() ? QStringLiteral("The connection to %1 is lost.").arg(m_device.name) : reason);
}

void SignOn::showProgress(const QString &text)
{
    m_progress.call(QLatin1StringView("showStatusText"), QVariantList{text});
}

void SignOn::goOn(void (SignOn::*step)())
{
    // With this object as the context, a step still waiting is dropped when the object goes. A
    // signal can be a step as well, as finish() shows.
    QTimer::singleShot(stepTime, this, step);
}

void SignOn::reach()
{
    if (m_device.presence != u"online") {
        // The sign-on is given up only after the person has answered the message.
        showError(QStringLiteral("%1 can't be reached. Is it switched on and connected?").arg(m_device.name),
                  &SignOn::givenUp);
        return;
    }
    showProgress(QStringLiteral("Checking its identity..."));
    goOn(&SignOn::checkIdentity);
}

void SignOn::checkIdentity()
{
    const QString known = m_device.session[QStringLiteral("identity")].toString();
    // Anything but "changed" or "new" counts as known, a missing entry too, and a missing
    // "encrypted" counts as encrypted. A known computer without encryption whose warning was
    // silenced thus goes on without a prompt, while a new one is shown even if encrypted.
    const int idStatus = known == u"changed" ? IdChanged : known == u"new" ? IdNew : IdOk;
    const bool encrypted = m_device.session.value(QStringLiteral("encrypted"), true).toBool();
    const bool warn = !encrypted && !m_memory.unencrypted.contains(m_device.uuid);
    if (idStatus == IdOk && !warn)
        return askPassword();
    QVariantMap check = identity();
    check.insert(QStringLiteral("idStatus"), idStatus);
    check.insert(QStringLiteral("encStatus"), warn ? UnencryptedWarn : Encrypted);
    check.insert(QStringLiteral("serverName"), m_device.name);
    m_security.call(QLatin1StringView("promptSecurity"), check);
}

void SignOn::askPassword()
{
    showProgress(QStringLiteral("Signing in..."));
    // Comes before the choice between questions and dialog, so a remembered computer skips both.
    if (m_memory.passwords.contains(m_device.uuid))
        return goOn(&SignOn::finish);
    if (m_device.session[QStringLiteral("questions")].toBool())
        return m_questions.ask();
    // The dialog shows the signature and phrase of the security prompt again. Its answer comes
    // back on the other password channel, to checkPassword().
    QVariantMap request = identity();
    request.insert({
        {QStringLiteral("serverName"), m_device.name},
        {QStringLiteral("host"), m_device.host},
        {QStringLiteral("displayName"), m_device.name},
        {QStringLiteral("os"), m_device.os},
        {QStringLiteral("lastConnEpoch"), toFileTime(m_device.lastConnected)},
        {QStringLiteral("authDesc"), QStringLiteral("The computer's own accounts")},
        {QStringLiteral("user"), m_device.session.value(QStringLiteral("user"), sessions()[QStringLiteral("user")])},
    });
    m_askPassword.call(QLatin1StringView("showAuthDialog"), request);
}

void SignOn::checkPassword(const QString &user, const QString &password, bool remember)
{
    // The same lookup that filled in the name in askPassword(): the computer's own user, or else
    // the common one.
    const QVariant known = m_device.session.value(QStringLiteral("user"), sessions()[QStringLiteral("user")]);
    if (user != known.toString() || password != sessions()[QStringLiteral("password")].toString()) {
        // Leads back to the dialog once the message is answered, as often as the entry is wrong.
        showError(QStringLiteral("The user name or the password is wrong."), &SignOn::askPassword);
        return;
    }
    // Reached only with a right password. Just the uuid is kept, and its presence is what lets
    // askPassword() skip the dialog.
    if (remember)
        m_memory.passwords.insert(m_device.uuid);
    goOn(&SignOn::finish);
}

void SignOn::finish()
{
    m_progress.call(QLatin1StringView("connectionSuccessful"));
    // One more pause, so the window hears of the success before whoever listens to passed brings
    // up the desktop.
    goOn(&SignOn::passed);
}

void SignOn::showError(const QString &text, void (SignOn::*then)())
{
    // The box's answer doesn't matter; any answer takes the step.
    m_messages.show(text, QStringLiteral("error"), [this, then](bool) { (this->*then)(); });
}

// The same for a computer every time, as far as anybody can tell.
QVariantMap SignOn::identity() const
{
    const QByteArray hash = QCryptographicHash::hash(m_device.uuid.toUtf8(), QCryptographicHash::Sha256);
    const QStringList words = sessions()[QStringLiteral("words")].toStringList();
    QStringList phrase;
    for (int i = 0; i < 6; ++i)
        phrase.append(words[quint8(hash[i]) % words.size()]);
    return {{QStringLiteral("signature"), QString::fromLatin1(hash.first(8).toHex('-'))},
            {QStringLiteral("catchphrase"), phrase.join(QStringLiteral(". ")) + u'.'}};
}
