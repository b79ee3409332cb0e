/*
 * Follows 100 mouse moves from Qt's event to the bytes in the host's socket, and compares them
 * with plain writes of equally many frames. Desktop connects the models of a session and its
 * MouseHandler to one end of a socket pair. Both functions empty the other end at the start of
 * each round, which makes room for the next 100 and costs both sides the same.
 */
#include "Figure.h"

#include "platform/link/HostLink.h"
#include "platform/window/KeyForwarder.h"
#include "session/desktop/MouseHandler.h"
#include "session/windows/DesktopWindowModel.h"
#include "shell/window/LoomWindowManager.h"
#include "support/FakeHost.h"

#include <deque>

#include <sys/socket.h>
#include <unistd.h>

namespace {

// So many fit into a socket's buffer.
constexpr int events = 100;

// A socket pair whose other end is emptied by hand, so that no second thread disturbs the measurement.
struct Pair
{
    Pair() { socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends); }
    QByteArray takeAll() const
    {
        // A single read of at most 65,536 bytes. MSG_DONTWAIT makes it return at once if nothing
        // is there, and qMax turns the -1 of that case into an empty array.
        QByteArray bytes(1 << 16, Qt::Uninitialized);
        bytes.resize(qMax<ssize_t>(0, ::recv(ends[1], bytes.data(), size_t(bytes.size()), MSG_DONTWAIT)));
        return bytes;
    }
    int ends[2];
};

// The desktop of a session, moved over by a pointer.
class Desktop
{
public:
    Desktop()
    {
        m_host.push(QStringLiteral("com.ostrane.viewer/multiWindowManagerCh"), QStringLiteral("updateTextureInfo"),
                    values(0, 1920, 1080, 1280, 720, 0, 0));
        // The handler gets bare pointers. It is declared last and so destroyed first, before the
        // objects that they point to.
        m_area.setProperty("session", QVariant::fromValue(&m_session));
        m_area.setProperty("windows", QVariant::fromValue(&m_windows));
    }
    void movePointer(QMouseEvent &event) { QCoreApplication::sendEvent(&m_area, &event); }
    QByteArray takeAll() const { return m_sockets.takeAll(); }

private:
    // The order of the members matters: the link needs the open socket, and the models below need
    // the link.
    Pair m_sockets;
    HostLink m_link{m_sockets.ends[0]};
    KeyForwarder m_keys{m_link};
    CDesktopModel m_session{m_link, m_keys, 0};
    // Everything but the pointer.
    FakeHost m_host;
    LoomWindowManager m_manager{m_host, [] { return std::optional(1.0); }};
    DesktopWindowModel m_window{m_host, m_manager};
    MultiWindowManager m_windows{m_host, m_window, 0};
    MouseHandler m_area;
};

void sendEvents(benchmark::State &state)
{
    Desktop desktop;
    // Qt makes them for any program.
    std::deque<QMouseEvent> moves;
    // Each move has its own position, such as (3, 1) for i = 2, so none repeats the one before.
    // The deque grows without moving its events, which a vector would have to do.
    for (int i = 0; i < events; ++i)
        moves.emplace_back(QEvent::MouseMove, QPointF(i * 1.5, i * 0.5), QPointF(i * 1.5, i * 0.5), Qt::NoButton,
                           Qt::LeftButton, Qt::NoModifier);
    for (auto _ : state) {
        desktop.takeAll();
        for (QMouseEvent &move : moves)
            desktop.movePointer(move);
    }
}

void writeTheSameBytes(benchmark::State &state)
{
    Desktop desktop;
    QMouseEvent move(QEvent::MouseMove, {2.5, 3.5}, {2.5, 3.5}, Qt::NoButton, Qt::LeftButton, Qt::NoModifier);
    // One real move shows what a frame looks like. It can be taken right away only because the
    // link writes before sendEvent returns.
    desktop.movePointer(move);
    const QByteArray frame = desktop.takeAll();
    const Pair plain;
    for (auto _ : state) {
        plain.takeAll();
        for (int i = 0; i < events; ++i) {
            if (::write(plain.ends[0], frame.constData(), size_t(frame.size())) != frame.size())
                return state.SkipWithError("the socket is full");
        }
    }
}

const bool registered = registerFigure({"100 pointer events to the host",
                                        1.5,
                                        sendEvents,
                                        {"writing the same bytes to a socket pair", writeTheSameBytes}});

} // namespace
