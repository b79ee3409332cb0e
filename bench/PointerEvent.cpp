#include "Figure.h"

#include "platform/HostLink.h"
#include "platform/MethodChannel.h"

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
        QByteArray bytes(1 << 16, Qt::Uninitialized);
        bytes.resize(qMax<ssize_t>(0, ::recv(ends[1], bytes.data(), size_t(bytes.size()), MSG_DONTWAIT)));
        return bytes;
    }
    int ends[2];
};

class Sender
{
public:
    void send(int buttons, double x, double y)
    {
        m_channel.callWith(QLatin1StringView("pointerEvent"), [&](MessageWriter &arguments) {
            arguments.writeListSize(3);
            arguments.writeInt(buttons);
            arguments.writeDouble(x);
            arguments.writeDouble(y);
        });
    }
    QByteArray takeAll() const { return m_host.takeAll(); }

private:
    Pair m_host;
    HostLink m_link{m_host.ends[0]};
    MethodChannel m_channel{m_link, QStringLiteral("com.ostrane.viewer/CDesktopChannel")};
};

void sendEvents(benchmark::State &state)
{
    Sender sender;
    for (auto _ : state) {
        sender.takeAll();
        for (int i = 0; i < events; ++i)
            sender.send(1, i * 1.5, i * 0.5);
    }
}

void writeTheSameBytes(benchmark::State &state)
{
    Sender sender;
    sender.send(1, 2.5, 3.5);
    const QByteArray frame = sender.takeAll();
    const Pair plain;
    for (auto _ : state) {
        plain.takeAll();
        for (int i = 0; i < events; ++i) {
            if (::write(plain.ends[0], frame.constData(), size_t(frame.size())) != frame.size())
                return state.SkipWithError("the socket is full");
        }
    }
}

const bool registered = registerFigure({"100 pointer events to the host", 1.5, sendEvents, writeTheSameBytes});

} // namespace
