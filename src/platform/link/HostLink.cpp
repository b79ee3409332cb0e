/*
 * Carries frames over one stream socket, both ways, without blocking the event loop. A frame is a
 * little-endian length of four bytes, a kind byte and a body. Incoming bytes gather in m_in, where
 * readFrames() cuts out complete frames and readFrame() turns them into signals, handler calls or
 * answers. Outgoing frames are built in the shared m_frame between beginFrame() and endFrame();
 * what the socket won't take moves to m_waiting, which writeWaiting() empties. Reading begins with
 * start(), and stop() ends the link for good.
 */
#include "HostLink.h"

#include "platform/messages/MessageError.h"
#include "platform/messages/MessageReader.h"
#include "platform/messages/Wipe.h"

#include <QPointer>
#include <QStringEncoder>
#include <QtEndian>

#include <cerrno>
#include <cstring>

#include <fcntl.h>
#include <sys/socket.h>
#include <unistd.h>

using namespace std::chrono_literals;

namespace {

// These numbers go over the socket as the byte after the length, so both sides have to agree on
// them.
enum FrameKind : quint8 { Call = 1, Reply = 2, PictureFrame = 3, PictureGone = 4, Key = 5, PictureReleased = 6 };

constexpr quint32 largestFrame = 256 * 1024 * 1024;
// Few frames are longer.
constexpr qsizetype smallBuffer = 16 * 1024;
// So much of a frame has to be there before its length is believed.
constexpr qsizetype believable = 64 * 1024;
// A buffer that a large push has grown is given back once no other has followed for this long: to touch its memory anew
// takes longer than to read the push.
constexpr qsizetype keptBuffer = 1024 * 1024;
constexpr auto keptFor = 10s;

// A field is as wide as the argument's type, so callers cast where the type isn't the wanted one:
// quint16(258) is written as the bytes 2 and 1.
template <typename Number> void append(QByteArray &bytes, Number value)
{
    const Number little = qToLittleEndian(value);
    bytes.append(reinterpret_cast<const char *>(&little), sizeof little);
}

void appendText(QByteArray &bytes, QStringView text)
{
    // Straight into the frame: no copy takes time, or stays somewhere in memory.
    QStringEncoder utf8(QStringEncoder::Utf8);
    // requiredSpace() is an upper bound; the second resize cuts the array to where the encoder
    // stopped.
    const qsizetype before = bytes.size();
    bytes.resize(before + utf8.requiredSpace(text.size()));
    bytes.resize(utf8.appendToBuffer(bytes.data() + before, text) - bytes.constData());
}

// Takes the fields of a frame one after another; one that ends early is an error.
class Fields
{
public:
    explicit Fields(QByteArrayView body) : m_body(body) {}

    template <typename Number> Number number() { return qFromLittleEndian<Number>(bytes(sizeof(Number)).data()); }
    QByteArrayView bytes(qsizetype size)
    {
        if (size > m_body.size())
            throw MessageError(QStringLiteral("a frame ends early"));
        // The view points into the frame itself and nothing is copied, so it has to be used or
        // copied before the buffer behind it changes.
        const QByteArrayView taken = m_body.first(size);
        m_body = m_body.sliced(size);
        return taken;
    }
    bool atEnd() const { return m_body.isEmpty(); }
    QByteArrayView rest() { return bytes(m_body.size()); }
    void expectEnd() const
    {
        if (!atEnd())
            throw MessageError(QStringLiteral("a frame is too long"));
    }

private:
    QByteArrayView m_body;
};

} // namespace

HostLink::HostLink(int socket, QObject *parent)
    : QObject(parent), m_socket(socket), m_readable(socket, QSocketNotifier::Read),
      m_writable(socket, QSocketNotifier::Write)
{
    // readAvailable() may read on until nothing is left, and on a blocking socket that last read
    // would hold up the window.
    fcntl(m_socket, F_SETFL, fcntl(m_socket, F_GETFL) | O_NONBLOCK);
    // Another program that this one starts, such as a desktop service, would keep the link open when this one has ended.
    fcntl(m_socket, F_SETFD, FD_CLOEXEC);
    m_readable.setEnabled(false);
    m_writable.setEnabled(false);
    connect(&m_readable, &QSocketNotifier::activated, this, &HostLink::readAvailable);
    connect(&m_writable, &QSocketNotifier::activated, this, &HostLink::writeWaiting);
    m_giveBack.setSingleShot(true);
    m_giveBack.setInterval(keptFor);
    connect(&m_giveBack, &QTimer::timeout, this, [this] {
        // Bytes of an unfinished frame may still reach beyond the small size, and shrinking would
        // cut them off, so it waits another round.
        if (m_filled >= smallBuffer)
            return m_giveBack.start();
        m_in.resize(smallBuffer);
        m_in.squeeze();
    });
}

HostLink::~HostLink()
{
    m_readable.setEnabled(false);
    m_writable.setEnabled(false);
    if (m_socket >= 0)
        ::close(m_socket);
}

void HostLink::start()
{
    m_readable.setEnabled(m_socket >= 0);
}

void HostLink::stop()
{
    m_readable.setEnabled(false);
    m_writable.setEnabled(false);
    if (m_socket >= 0)
        ::close(m_socket);
    m_socket = -1;
    m_waiting.clear();
    // Callers still waiting for a reply are dropped without being told.
    m_answers.clear();
}

void HostLink::readAvailable()
{
    // A signal or handler that runs below may delete this link, so this is asked before a member
    // is touched again.
    const QPointer<HostLink> alive(this);
    while (m_socket >= 0) {
        // The buffer grows from nothing to 16 KiB and then doubles when full. Without room, read()
        // would be asked for zero bytes, and its result of 0 would look like the end of the
        // stream.
        if (m_filled == m_in.size())
            m_in.resize(qMax(m_in.size() * 2, smallBuffer));
        const ssize_t got = ::read(m_socket, m_in.data() + m_filled, size_t(m_in.size() - m_filled));
        if (got < 0 && errno == EINTR)
            continue;
        if (got < 0 && (errno == EAGAIN || errno == EWOULDBLOCK))
            return;
        if (got <= 0) {
            stop();
            emit closed();
            return;
        }
        m_filled += got;
        const qsizetype arrived = m_filled;
        try {
            readFrames();
        } catch (const MessageError &error) {
            if (!alive)
                return;
            stop();
            emit broken(error.text());
            return;
        }
        // Between frames the window may draw, however fast the next ones come.
        if (!alive || m_filled < arrived)
            return;
    }
}

void HostLink::readFrames()
{
    const QPointer<HostLink> alive(this);
    // Four bytes of length and one of kind are the least a frame can have. The length counts the
    // kind but not itself: with a body of 3 bytes it is 4, and the frame ends 8 bytes after its
    // start.
    while (m_filled - m_handled >= 5) {
        const quint32 length = qFromLittleEndian<quint32>(m_in.constData() + m_handled);
        if (length == 0 || length > largestFrame)
            throw MessageError(QStringLiteral("a frame of %1 bytes").arg(length));
        const qsizetype end = m_handled + 4 + qsizetype(length);
        if (end > m_filled) {
            // The rest of a large frame then arrives in few reads, and without another growth, which would copy it.
            if (end > m_in.size() && m_filled - m_handled > believable)
                m_in.resize(end);
            break;
        }
        const QByteArrayView frame(m_in.constData() + m_handled + 4, qsizetype(length));
        m_handled = end;
        readFrame(quint8(frame[0]), frame.sliced(1));
        if (!alive || m_socket < 0)
            return;
    }
    if (m_handled == 0)
        return;
    if (m_handled > keptBuffer)
        m_giveBack.start();
    // The unfinished rest moves to the front. With 100 bytes filled and 60 handled, 40 move and
    // the bytes 40 to 99 are zeroed. Views into the handled frames are void from here on.
    std::memmove(m_in.data(), m_in.constData() + m_handled, size_t(m_filled - m_handled));
    m_filled -= m_handled;
    // A password may have been among it.
    std::memset(m_in.data() + m_filled, 0, size_t(m_handled));
    m_handled = 0;
}

void HostLink::readFrame(quint8 kind, QByteArrayView body)
{
    Fields fields(body);
    switch (kind) {
    case Call:
        return readCall(body);
    case Reply:
        return readReply(body);
    case PictureFrame: {
        Picture picture;
        picture.texture = fields.number<qint64>();
        picture.width = fields.number<quint32>();
        picture.height = fields.number<quint32>();
        picture.bytesPerRow = fields.number<quint32>();
        picture.offset = fields.number<quint64>();
        picture.path = QString::fromUtf8(fields.bytes(fields.number<quint16>()));
        // The changed rows are an optional pair at the end; sendPicture() leaves them out when
        // there are none, and then both fields stay as Picture sets them up.
        if (!fields.atEnd()) {
            picture.firstChangedRow = fields.number<quint32>();
            picture.changedRows = fields.number<quint32>();
        }
        fields.expectEnd();
        emit pictureArrived(picture);
        return;
    }
    case PictureGone: {
        const qint64 texture = fields.number<qint64>();
        fields.expectEnd();
        emit pictureGone(texture);
        return;
    }
    case Key: {
        const bool pressed = fields.number<quint8>();
        const quint32 key = fields.number<quint32>();
        const quint32 modifiers = fields.number<quint32>();
        // The text has no length of its own: it is whatever is left of the frame.
        emit keyArrived(pressed, key, modifiers, QString::fromUtf8(fields.rest()));
        return;
    }
    case PictureReleased: {
        const qint64 texture = fields.number<qint64>();
        const quint64 offset = fields.number<quint64>();
        fields.expectEnd();
        emit pictureReleased(texture, offset);
        return;
    }
    }
    // Every known kind has returned by now.
    throw MessageError(QStringLiteral("a frame of kind %1").arg(kind));
}

void HostLink::readCall(QByteArrayView body)
{
    Fields fields(body);
    const quint32 id = fields.number<quint32>();
    const QString channel = QString::fromUtf8(fields.bytes(fields.number<quint16>()));
    // This may run long after the call, so it keeps a guarded pointer and the id by which the
    // other side finds its request. Once the link has gone or stopped, it does nothing.
    const auto reply = [link = QPointer(this), id](std::optional<QByteArrayView> message) {
        if (!link || link->m_socket < 0)
            return;
        link->beginFrame(Reply);
        append(link->m_frame, id);
        // The flag tells an empty reply (1) from none at all (0).
        append(link->m_frame, quint8(message ? 1 : 0));
        if (message)
            link->m_frame.append(*message);
        link->endFrame();
    };
    receive(channel, fields.rest(), reply);
}

void HostLink::receive(const QString &channel, QByteArrayView message, const Answer &answer)
{
    // Without a handler the other side still gets a reply, so it isn't left waiting.
    if (!m_handlers.handle(channel, message, answer))
        answer({});
}

void HostLink::readReply(QByteArrayView body)
{
    Fields fields(body);
    const quint32 id = fields.number<quint32>();
    const quint8 handled = fields.number<quint8>();
    if (handled > 1)
        throw MessageError(QStringLiteral("a reply that is neither handled nor not"));
    const QByteArrayView message = fields.rest();
    // The answer is taken out before it runs, so a second reply with the same id finds none and is
    // ignored, as is one with an unknown id.
    if (const Answer answer = m_answers.take(id))
        answer(handled ? std::optional(message) : std::nullopt);
}

void HostLink::send(const QString &channel, QByteArrayView message, Answer answer)
{
    if (m_socket < 0)
        return;
    const quint32 id = m_nextCall++;
    if (answer)
        m_answers.insert(id, std::move(answer));
    beginFrame(Call);
    append(m_frame, id);
    const qsizetype nameLength = m_frame.size();
    // How long the name is in UTF-8 is known only once it is written, so two bytes are held free
    // and filled in afterwards. For "a/b" the length field starts at 9, the frame then has 14
    // bytes, and 14 - 9 - 2 is 3.
    append(m_frame, quint16(0));
    appendText(m_frame, channel);
    const quint16 length = qToLittleEndian(quint16(m_frame.size() - nameLength - 2));
    std::memcpy(m_frame.data() + nameLength, &length, sizeof length);
    m_frame.append(message);
    endFrame();
}

void HostLink::setMessageHandler(const QString &channel, const void *owner, Handler handler)
{
    m_handlers.set(channel, owner, std::move(handler));
}

void HostLink::removeMessageHandler(const QString &channel, const void *owner)
{
    m_handlers.remove(channel, owner);
}

void HostLink::sendPicture(const Picture &picture)
{
    const QByteArray path = picture.path.toUtf8();
    beginFrame(PictureFrame);
    append(m_frame, picture.texture);
    append(m_frame, picture.width);
    append(m_frame, picture.height);
    append(m_frame, picture.bytesPerRow);
    append(m_frame, picture.offset);
    append(m_frame, quint16(path.size()));
    m_frame.append(path);
    if (picture.changedRows > 0) {
        append(m_frame, picture.firstChangedRow);
        append(m_frame, picture.changedRows);
    }
    endFrame();
}

void HostLink::sendPictureGone(qint64 texture)
{
    beginFrame(PictureGone);
    append(m_frame, texture);
    endFrame();
}

void HostLink::sendPictureReleased(qint64 texture, quint64 offset)
{
    beginFrame(PictureReleased);
    append(m_frame, texture);
    append(m_frame, offset);
    endFrame();
}

void HostLink::sendKey(bool pressed, quint32 key, quint32 modifiers, const QString &text)
{
    beginFrame(Key);
    append(m_frame, quint8(pressed));
    append(m_frame, key);
    append(m_frame, modifiers);
    appendText(m_frame, text);
    endFrame();
}

void HostLink::beginFrame(quint8 kind)
{
    // fill() also sets the size to 4, so the last frame goes and the place for the length is
    // ready. All frames share this buffer, so one has to be ended before the next begins.
    m_frame.fill(0, 4);
    m_frame.append(char(kind));
}

void HostLink::endFrame()
{
    if (m_socket < 0)
        return;
    if (m_frame.size() - 4 > qsizetype(largestFrame)) {
        qWarning("A message of %lld bytes is too large to send", qlonglong(m_frame.size()));
        return;
    }
    // The four bytes of the length itself aren't counted, just as readFrames() expects.
    const quint32 length = qToLittleEndian(quint32(m_frame.size() - 4));
    std::memcpy(m_frame.data(), &length, sizeof length);
    // What can't be written at once waits, and everything after it waits behind it.
    qsizetype written = 0;
    if (m_waiting.isEmpty()) {
        // MSG_NOSIGNAL keeps a peer that has closed from ending the program with SIGPIPE.
        const ssize_t sent = ::send(m_socket, m_frame.constData(), size_t(m_frame.size()), MSG_NOSIGNAL);
        // A failed send counts as nothing written: the frame is queued, and writeWaiting() finds
        // out whether the error lasts.
        written = qMax<qsizetype>(sent, 0);
    }
    if (written < m_frame.size()) {
        m_waiting.append(m_frame.constData() + written, m_frame.size() - written);
        m_writable.setEnabled(true);
    }
    wipe(m_frame);
    if (m_frame.capacity() > keptBuffer)
        m_frame = {};
}

void HostLink::writeWaiting()
{
    while (m_sent < m_waiting.size()) {
        const ssize_t sent =
            ::send(m_socket, m_waiting.constData() + m_sent, size_t(m_waiting.size() - m_sent), MSG_NOSIGNAL);
        if (sent < 0 && errno == EINTR)
            continue;
        // The notifier stays on and m_sent keeps the place, so the next call goes on where this
        // one stopped.
        if (sent < 0 && (errno == EAGAIN || errno == EWOULDBLOCK))
            return;
        if (sent < 0)
            break; // The other side has gone; reading tells.
        m_sent += sent;
    }
    wipe(m_waiting);
    m_waiting.clear();
    m_sent = 0;
    // A socket with room counts as writable all the time, so the notifier would fire without end
    // if it were left on.
    m_writable.setEnabled(false);
}
