/*
 * Lets two sides meet at a local socket whose name both derive from the code. The guest sends one
 * line with name and e-mail, parted by a tab, and the host replies with a line that says "yes" or
 * "no". m_guest is set only between the two: answer() empties it, and after a yes the same socket
 * goes out with entered() and lives until it is disconnected.
 */
#include "CodeMeeting.h"

#include <QCryptographicHash>
#include <QDir>
#include <QPointer>
#include <QRandomGenerator>
#include <QStandardPaths>

namespace CodeMeeting {

namespace {

// The code itself would stand in a folder that other programs can list.
QString placeOf(const QString &code)
{
    const QByteArray hash = QCryptographicHash::hash(code.toUtf8(), QCryptographicHash::Sha256).toHex().left(32);
    return QDir(QStandardPaths::writableLocation(QStandardPaths::RuntimeLocation))
        .filePath(QStringLiteral("ostrane-code-") + QString::fromLatin1(hash));
}

} // namespace

QString newCode()
{
    QString code;
    // Kept as text, so leading zeros count towards the nine digits.
    while (code.size() < 9)
        code.append(QString::number(QRandomGenerator::system()->bounded(10)));
    return code;
}

Host::Host()
{
    // Takes effect in listen(), so it has to be set before open().
    m_door.setSocketOptions(QLocalServer::UserAccessOption);
    connect(&m_door, &QLocalServer::newConnection, this, [this] {
        while (QLocalSocket *guest = m_door.nextPendingConnection()) {
            guest->setParent(this);
            connect(guest, &QLocalSocket::readyRead, this, [this, guest] { receive(guest); });
            connect(guest, &QLocalSocket::disconnected, this, [this, guest] {
                guest->deleteLater();
                if (guest != m_guest)
                    return;
                m_guest = nullptr;
                emit wentAway();
            });
        }
    });
}

void Host::open(const QString &code)
{
    m_door.close();
    if (!code.isEmpty() && !m_door.listen(placeOf(code)))
        qWarning("Nobody can come by this code: %s", qPrintable(m_door.errorString()));
}

void Host::receive(QLocalSocket *guest)
{
    // A line may arrive in pieces; the rest brings another readyRead.
    if (!guest->canReadLine())
        return;
    const QStringList who = QString::fromUtf8(guest->readLine().chopped(1)).split(u'\t');
    // One at a time.
    if (m_guest || who.size() != 2)
        return guest->disconnectFromServer();
    m_guest = guest;
    m_name = who[0];
    emit came(who[0], who[1]);
}

bool Host::answer(bool accepted)
{
    // Emptied before the socket is touched, so that hanging up after a no doesn't count as going
    // away.
    QLocalSocket *const guest = std::exchange(m_guest, nullptr);
    if (!guest)
        return false;
    guest->write(accepted ? "yes\n" : "no\n");
    guest->flush();
    if (accepted)
        emit entered(m_name, guest);
    else
        guest->disconnectFromServer();
    return true;
}

Guest::Guest(const QString &code, const QString &name, const QString &email, QObject *parent) : QLocalSocket(parent)
{
    connect(this, &QLocalSocket::connected, this,
            [=, this] { write(QStringLiteral("%1\t%2\n").arg(name, email).toUtf8()); });
    connect(this, &QLocalSocket::errorOccurred, this, [this](LocalSocketError error) {
        // A host that hangs up also causes disconnected, which reports the refusal below; other
        // errors are taken to mean that the code leads nowhere.
        if (error != PeerClosedError)
            emit refused(false);
    });
    connect(this, &QLocalSocket::disconnected, this, [this] {
        if (!m_isAnswered)
            emit refused(true);
    });
    connect(this, &QLocalSocket::readyRead, this, [this] {
        if (!canReadLine())
            return;
        // Set before the reply is read, so that the disconnect after a no doesn't report a second
        // refusal.
        m_isAnswered = true;
        if (readLine() == "yes\n")
            emit accepted();
        else
            emit refused(true);
    });
    // From the event loop, so that whoever made this hears how it goes.
    QMetaObject::invokeMethod(
        this, [this, code] { connectToServer(placeOf(code)); }, Qt::QueuedConnection);
}

} // namespace CodeMeeting
