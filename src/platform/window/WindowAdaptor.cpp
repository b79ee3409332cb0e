/*
 * Passes messages between the program and the host, and acts on those of the window's channel.
 * send() forwards a command first and carries it out when the reply comes, so the host can refuse
 * it. Changes of the real window restart a timer; when it runs out, settled() makes up for
 * geometry that had to wait, compares the window with what was told last and tells the
 * differences. Size and place depend on each other: setSize() and setMinimumSize() align again as
 * long as an alignment is kept.
 */
#include "WindowAdaptor.h"

#include "platform/link/MethodChannel.h"
#include "platform/messages/MessageCodec.h"
#include "platform/messages/MessageError.h"
#include "platform/messages/MessageReader.h"
#include "platform/messages/MessageWriter.h"

#include <QGuiApplication>
#include <QPointer>
#include <QQuickWindow>
#include <QScreen>

#include <cmath>

namespace {

// A window manager tells one change in several steps, with states between that never were.
constexpr int settlingTime = 100;

// A reply begins with 0 for success; an empty one counts as a failure.
bool isError(QByteArrayView reply)
{
    return reply.isEmpty() || reply.front() != 0;
}

// No display has larger windows, and drawing one would take all memory.
int wholePixels(double value)
{
    constexpr double most = 32767;
    return int(std::lround(qBound(-most, value, most)));
}

bool holdsResult(QByteArrayView reply)
{
    // The result's type follows the first byte, so a reply of one byte holds none.
    return reply.size() > 1 && ValueType(reply[1]) != ValueType::Null;
}

} // namespace

const QString WindowAdaptor::channel = QStringLiteral("com.ostrane.viewer/loom_window_manager_channel");

WindowAdaptor::WindowAdaptor(BinaryMessenger &host, QQuickWindow &window)
    : m_host(host), m_window(window), m_told(snapshot()), m_active(window.isActive())
{
    m_settling.setSingleShot(true);
    m_settling.setInterval(settlingTime);
    connect(&m_settling, &QTimer::timeout, this, &WindowAdaptor::settled);

    // Each change starts the time anew, so settled() runs once after the last of a series.
    const auto settle = [this] { m_settling.start(); };
    connect(&window, &QWindow::xChanged, this, settle);
    connect(&window, &QWindow::yChanged, this, settle);
    connect(&window, &QWindow::widthChanged, this, settle);
    connect(&window, &QWindow::heightChanged, this, settle);
    connect(&window, &QWindow::windowStateChanged, this, settle);
    connect(&window, &QWindow::activeChanged, this, [this] {
        if (m_window.isActive() != m_active) {
            m_active = !m_active;
            tell(m_active ? "focus" : "blur");
        }
    });
    window.installEventFilter(this);
}

void WindowAdaptor::send(const QString &channel, QByteArrayView message, Answer answer)
{
    if (channel != WindowAdaptor::channel) {
        m_host.send(channel, message, std::move(answer));
        return;
    }
    // The command is copied, as the view may not outlast this call while the reply can come later.
    // If the adaptor is gone by then, the answer isn't called.
    const auto receive = [adaptor = QPointer(this), command = message.toByteArray(),
                          answer = std::move(answer)](std::optional<QByteArrayView> reply) {
        if (!adaptor)
            return;
        QByteArray own;
        // No reply at all counts as leave to go on; an error is passed on as it is.
        if (!reply || !isError(*reply)) {
            try {
                const QVariant result = adaptor->carryOut(command);
                if (!reply || !holdsResult(*reply))
                    own = successReply(MessageCodec::standard(), result);
            } catch (const MessageError &error) {
                qWarning("A window command can't be carried out: %s", error.what());
                own = errorReply(error.text());
            }
        }
        if (answer)
            answer(own.isEmpty() ? reply : own);
    };
    m_host.send(channel, message, receive);
}

void WindowAdaptor::setMessageHandler(const QString &channel, const void *owner, Handler handler)
{
    // Kept here for tell(), and given to the host as well, so that both can call it.
    if (channel == WindowAdaptor::channel)
        m_handlers.set(channel, owner, handler);
    m_host.setMessageHandler(channel, owner, std::move(handler));
}

void WindowAdaptor::removeMessageHandler(const QString &channel, const void *owner)
{
    m_handlers.remove(channel, owner);
    m_host.removeMessageHandler(channel, owner);
}

// Reads the method's name and then its arguments, in the order in which they were written. Only
// getGeometry has a result; the others, and unknown names, give an invalid QVariant.
QVariant WindowAdaptor::carryOut(QByteArrayView command)
{
    MessageReader reader(command);
    const QString method = reader.readString();
    if (method == u"getGeometry")
        return geometry(reader.readDouble());
    if (method == u"setMinSize") {
        setMinimumSize(readSize(reader));
    } else if (method == u"setSize") {
        setSize(readSize(reader));
    } else if (method == u"setPosition") {
        const QSize offset = readSize(reader);
        setPosition({offset.width(), offset.height()});
    } else if (method == u"setAlignment") {
        reader.beginList();
        const double x = reader.readDouble();
        setAlignment({x, reader.readDouble()});
    } else if (method == u"setTitle") {
        m_window.setTitle(reader.readString());
    } else if (method == u"setFullScreen") {
        const Qt::WindowStates states = m_window.windowStates();
        m_window.setWindowStates(reader.readBool() ? states | Qt::WindowFullScreen : states & ~Qt::WindowFullScreen);
    } else if (method == u"show") {
        m_window.setVisible(true);
        m_alignment.reset();
    } else if (method == u"focus") {
        m_window.raise();
        m_window.requestActivate();
    } else if (method == u"restore") {
        m_window.setWindowStates(m_window.windowStates() & ~Qt::WindowMinimized);
        m_window.raise();
    }
    return {};
}

// A list of a factor to physical pixels and two numbers, in the window's own pixels.
QSize WindowAdaptor::readSize(MessageReader &arguments) const
{
    arguments.beginList();
    // With a factor of 1.5 and a device pixel ratio of 2, 400 becomes 300.
    const double factor = arguments.readDouble() / m_window.devicePixelRatio();
    const double x = arguments.readDouble() * factor;
    const double y = arguments.readDouble() * factor;
    return {wholePixels(x), wholePixels(y)};
}

QVariant WindowAdaptor::geometry(double ratio) const
{
    // The way back from readSize(): 300 becomes 400 with the same two ratios.
    const double factor = m_window.devicePixelRatio() / ratio;
    return QVariantMap{{QStringLiteral("posX"), m_window.x() * factor},
                       {QStringLiteral("posY"), m_window.y() * factor},
                       {QStringLiteral("width"), m_window.width() * factor},
                       {QStringLiteral("height"), m_window.height() * factor}};
}

void WindowAdaptor::setMinimumSize(QSize size)
{
    size = size.boundedTo(largestSize());
    m_window.setMinimumSize(size);
    // A window that is too small already stays so by itself on some platforms. On others it grows, out of its place.
    const QSize current = m_size.isValid() ? m_size : m_window.size();
    // 800 by 600 under a minimum of 1000 by 500 differs from 1000 by 600, so setSize() enlarges it
    // to the minimum set above.
    if (current.expandedTo(size) != current)
        setSize(current);
    else if (m_alignment)
        setAlignment(*m_alignment);
}

// All screens together: more would only take memory, and a wrong number could take all of it.
QSize WindowAdaptor::largestSize() const
{
    // Without a display there is no screen to keep to.
    const bool hasDisplay = QGuiApplication::platformName() != QStringLiteral("offscreen");
    return hasDisplay ? m_window.screen()->virtualSize() : QSize(32767, 32767);
}

void WindowAdaptor::setSize(QSize size)
{
    if (!isFree()) {
        // Only the last size that was asked for is kept, and settled() calls again with it.
        m_laterSize = [this, size] { setSize(size); };
        return;
    }
    m_size = size.expandedTo(m_window.minimumSize()).boundedTo(largestSize());
    m_window.resize(m_size);
    if (m_alignment)
        setAlignment(*m_alignment);
}

void WindowAdaptor::setPosition(QPoint position)
{
    if (!isFree()) {
        m_laterPlace = [this, position] { setPosition(position); };
        return;
    }
    // A place of its own ends the alignment, or the next resize would move the window away from
    // it.
    m_alignment.reset();
    m_window.setPosition(position);
}

void WindowAdaptor::setAlignment(QPointF alignment)
{
    if (!isFree()) {
        m_laterPlace = [this, alignment] { setAlignment(alignment); };
        return;
    }
    // Kept only for a hidden window, so that later sizes align it again before it is shown.
    if (!m_window.isVisible())
        m_alignment = alignment;
    const QRect room = m_window.screen()->availableGeometry();
    const QMargins frame = m_window.frameMargins();
    // From -1 to 1 the window goes from one edge to the other: 800 wide with its frame in a room
    // of 1920 leaves 1120, so 0 puts it at 560.
    const QSize left = room.size() - (m_size.isValid() ? m_size : m_window.size()).grownBy(frame);
    // A window larger than the screen keeps its title bar in reach.
    const double x = qMax(0.0, left.width() * (alignment.x() + 1) / 2);
    const double y = qMax(0.0, left.height() * (alignment.y() + 1) / 2);
    // setPosition() takes the place of the content, so the frame's width is added.
    m_window.setPosition(room.topLeft() + QPoint(int(x) + frame.left(), int(y) + frame.top()));
}

// Resizing would end full screen under some window managers.
bool WindowAdaptor::isFree() const
{
    return !(m_window.windowStates() & (Qt::WindowFullScreen | Qt::WindowMaximized | Qt::WindowMinimized));
}

WindowAdaptor::Snapshot WindowAdaptor::snapshot() const
{
    const Qt::WindowStates states = m_window.windowStates();
    return {m_window.geometry(), states.testFlag(Qt::WindowFullScreen), states.testFlag(Qt::WindowMinimized)};
}

void WindowAdaptor::settled()
{
    m_size = {};
    if (isFree()) {
        // The size goes first, as an alignment is worked out from it. Each is emptied before its
        // call, so that it can be put off again.
        for (std::function<void()> *later : {&m_laterSize, &m_laterPlace}) {
            if (const auto place = std::exchange(*later, {}))
                place();
        }
    }

    Snapshot now = snapshot();
    // Where a minimised window is says nothing.
    if (now.minimised)
        now.geometry = m_told.geometry;
    // Minimising so tells no move, and coming back is compared with the geometry from before.
    const Snapshot before = std::exchange(m_told, now);
    if (before.minimised && !now.minimised)
        tell("restored");
    if (before.fullScreen != now.fullScreen)
        tell(now.fullScreen ? "enterFullScreen" : "leaveFullScreen");
    if (before.geometry.topLeft() != now.geometry.topLeft())
        tell("moved");
    if (before.geometry.size() != now.geometry.size())
        tell("resized");
}

bool WindowAdaptor::eventFilter(QObject *window, QEvent *event)
{
    if (event->type() != QEvent::Close)
        return QObject::eventFilter(window, event);
    event->ignore();
    // Nobody gets to decide about it here, but what is being typed has to be written before the host ends the window.
    emit m_window.closing(nullptr);
    tell("close");
    // Keeps the event from the window, which so stays open.
    return true;
}

// Calls the program's own handler in the form that carryOut() reads: a name, then the arguments,
// here null. The reply is dropped.
void WindowAdaptor::tell(const char *event)
{
    MessageWriter call;
    call.writeString(QLatin1StringView(event));
    call.writeNull();
    m_handlers.handle(channel, call.bytes(), [](std::optional<QByteArrayView>) {});
}
