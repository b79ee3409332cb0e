#include "Meddler.h"

#include "platform/messages/MessageError.h"
#include "platform/messages/MessageReader.h"
#include "platform/messages/MessageWriter.h"
#include "platform/messages/NativeTypes.h"

#include <QCoreApplication>
#include <QtEndian>

#include <cstdio>
#include <limits>

#include <fcntl.h>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>

namespace {

constexpr quint8 call = 1;
constexpr quint8 reply = 2;
// The host counts its calls from 0 and never gets this far.
constexpr quint32 ownCalls = 0xf0000000;
// The window may fall behind by this much.
constexpr int mostUnanswered = 50;
constexpr int mostRemembered = 2000;

template <typename Number> QByteArray bytes(Number value)
{
    const Number little = qToLittleEndian(value);
    return QByteArray(reinterpret_cast<const char *>(&little), sizeof little);
}

// Kind and body; empty when the other side has gone.
QByteArray readFrame(int socket)
{
    quint32 length = 0;
    if (::recv(socket, &length, sizeof length, MSG_WAITALL) != sizeof length)
        return {};
    QByteArray frame(qsizetype(qFromLittleEndian(length)), Qt::Uninitialized);
    if (::recv(socket, frame.data(), size_t(frame.size()), MSG_WAITALL) != frame.size())
        return {};
    return frame;
}

void writeFrame(int socket, const QByteArray &frame)
{
    const QByteArray whole = bytes(quint32(frame.size())) + frame;
    for (qsizetype sent = 0; sent < whole.size();) {
        const ssize_t more = ::send(socket, whole.data() + sent, size_t(whole.size() - sent), MSG_NOSIGNAL);
        if (more <= 0)
            return;
        sent += more;
    }
}

} // namespace

Meddler::Meddler(int link, quint32 seed, int calls) : m_random(seed), m_left(calls), m_nextCall(ownCalls)
{
    NativeMessageCodec::initialise(nativeTypeReaders(), nativeTypeWriters());
    int ends[2];
    if (socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends) != 0)
        qFatal("No socket pair to meddle with");
    m_host = fcntl(link, F_DUPFD_CLOEXEC, 0);
    m_window = ends[0];
    ::dup3(ends[1], link, O_CLOEXEC);
    ::close(ends[1]);
    m_thread = std::thread([this] { run(); });
}

Meddler::~Meddler()
{
    ::shutdown(m_host, SHUT_RDWR);
    m_thread.join();
    ::close(m_host);
    ::close(m_window);
}

void Meddler::run()
{
    while (true) {
        pollfd sides[] = {{m_host, POLLIN, 0}, {m_window, POLLIN, 0}};
        if (::poll(sides, 2, 1) == 0) {
            meddle();
            continue;
        }
        for (const pollfd &side : sides) {
            if (!side.revents)
                continue;
            const QByteArray frame = readFrame(side.fd);
            if (frame.isEmpty()) {
                ::shutdown(m_window, SHUT_RDWR);
                ::shutdown(m_host, SHUT_RDWR);
                return;
            }
            side.fd == m_host ? fromHost(frame) : fromWindow(frame);
        }
    }
}

void Meddler::fromHost(const QByteArray &frame)
{
    writeFrame(m_window, frame);
    if (frame[0] != call || m_calls.size() == mostRemembered)
        return;
    const int nameLength = qFromLittleEndian<quint16>(frame.constData() + 5);
    m_calls.append({frame.mid(7, nameLength), frame.mid(7 + nameLength)});
}

void Meddler::fromWindow(const QByteArray &frame)
{
    if (frame[0] == reply && qFromLittleEndian<quint32>(frame.constData() + 1) >= ownCalls)
        --m_unanswered;
    else
        writeFrame(m_host, frame);
}

// One call a millisecond at most: the host has more to say as the window goes on.
void Meddler::meddle()
{
    if (m_calls.isEmpty() || m_left == 0 || m_unanswered == mostUnanswered)
        return;
    const Call &original = m_calls[m_random.bounded(int(m_calls.size()))];
    writeFrame(m_window,
               bytes(call) + bytes(m_nextCall++) + bytes(quint16(original.channel.size())) + original.channel
                   + changedMessage(original.message));
    ++m_unanswered;
    if (--m_left == 0)
        std::fprintf(stderr, "The meddler is done with %s\n", qPrintable(qApp->arguments().value(1)));
}

QByteArray Meddler::changedMessage(const QByteArray &message)
{
    // Now and then not even a message.
    if (m_random.bounded(10) == 0) {
        QByteArray broken = message.first(m_random.bounded(int(message.size()) + 1));
        for (int i = 0; i < 3 && !broken.isEmpty(); ++i)
            broken[m_random.bounded(int(broken.size()))] = char(m_random.bounded(256));
        return broken;
    }
    const NativeMessageCodec &codec = NativeMessageCodec::nativeCodec();
    MessageWriter changedCall(&codec);
    MessageReader original(message, &codec);
    changedCall.writeString(original.readString());
    changedCall.writeValue(changed(original.readValue()));
    return changedCall.bytes();
}

// Mostly changes something deep inside, so that the rest is still what the window expects.
QVariant Meddler::changed(const QVariant &value)
{
    const int dice = m_random.bounded(20);
    if (dice == 0)
        return somethingElse();
    switch (value.typeId()) {
    case QMetaType::QVariantList: {
        QVariantList list = value.toList();
        if (list.isEmpty())
            return QVariantList{somethingElse()};
        const qsizetype at = m_random.bounded(int(list.size()));
        if (dice == 1)
            list.removeAt(at);
        else if (dice == 2)
            list.insert(at, list[m_random.bounded(int(list.size()))]);
        else if (dice == 3)
            list.clear();
        else
            list[at] = changed(list[at]);
        return list;
    }
    case QMetaType::QVariantMap: {
        QVariantMap map = value.toMap();
        if (map.isEmpty())
            return QVariantMap{{QStringLiteral("x"), somethingElse()}};
        const QString key = map.keys().at(m_random.bounded(int(map.size())));
        if (dice == 1)
            map.remove(key);
        else
            map[key] = changed(map[key]);
        return map;
    }
    case QMetaType::Bool:
        return !value.toBool();
    case QMetaType::Int:
    case QMetaType::LongLong:
        return oneOf<qlonglong>({-1, 0, 1, value.toLongLong() + 1, std::numeric_limits<int>::max(),
                                 std::numeric_limits<int>::min(), std::numeric_limits<qlonglong>::max()});
    case QMetaType::Double:
        return oneOf(
            {-1.0, 0.0, 0.5, 1e300, std::numeric_limits<double>::infinity(), std::numeric_limits<double>::quiet_NaN()});
    case QMetaType::QString:
        return oneOf({QString(), value.toString() + u'x', QString(20'000, u'W'), QStringLiteral("<img src=\"x\"><b>"),
                      QStringLiteral("%1 \u202e\n\t{0}"), QStringLiteral("-1")});
    default:
        return somethingElse();
    }
}

QVariant Meddler::somethingElse()
{
    return oneOf<QVariant>({QVariant(), true, 0, -7, 1.5, QString(), QStringLiteral("other"), QVariantList(),
                            QVariantMap(), QByteArray("\0\1", 2)});
}
