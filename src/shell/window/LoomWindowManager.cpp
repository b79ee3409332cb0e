/*
 * Sends the window's commands and questions over one method channel to the host, and hands the
 * host's events on to the listeners. Commands pass through command(); sizes and positions in
 * logical pixels pass through scaled() first, which adds the pixel ratio. getPosition() and
 * getSize() each take their part from the answer to getGeometry(). Events come in by name, bound
 * in the constructor, and go round through forEachListener(), which shares the list and the round
 * counter with removeListener().
 */
#include "LoomWindowManager.h"

#include "LoomWindowListener.h"

#include "platform/messages/MessageError.h"
#include "platform/window/WindowAdaptor.h"

#include <utility>

namespace {

// Throws MessageError both when the host refuses and when one of the four keys is missing, so
// getGeometry() has a single kind of failure to catch.
QRectF readGeometry(const MethodReply &reply)
{
    if (!reply.isSuccess())
        throw MessageError(reply.errorMessage().isEmpty() ? QStringLiteral("the host gave no geometry")
                                                          : reply.errorMessage());
    // Empty until its key has been read: a window at posX 0 passes, a map without posX doesn't.
    std::optional<double> x, y, width, height;
    reply.reader().readMap([&](QByteArrayView key, MessageReader &value) {
        if (key == "posX")
            x = value.readDouble();
        else if (key == "posY")
            y = value.readDouble();
        else if (key == "width")
            width = value.readDouble();
        else if (key == "height")
            height = value.readDouble();
    });
    if (!x || !y || !width || !height)
        throw MessageError(QStringLiteral("Expected posX, posY, width and height"));
    return {*x, *y, *width, *height};
}

} // namespace

LoomWindowManager::LoomWindowManager(BinaryMessenger &window, PixelRatio pixelRatio)
    : m_channel(window, WindowAdaptor::channel), m_pixelRatio(std::move(pixelRatio))
{
    const std::pair<const char *, Event> events[] = {
        {"focus", &LoomWindowListener::onWindowFocus},
        {"blur", &LoomWindowListener::onWindowBlur},
        {"moved", &LoomWindowListener::onWindowMoved},
        {"resized", &LoomWindowListener::onWindowResized},
        {"close", &LoomWindowListener::onWindowClose},
        {"enterFullScreen", &LoomWindowListener::onEnterFullScreen},
        {"leaveFullScreen", &LoomWindowListener::onLeaveFullScreen},
        {"restored", &LoomWindowListener::onWindowRestored},
    };
    // Each handler keeps its own copy of the member pointer, since the table ends with the
    // constructor.
    for (const auto &[method, event] : events)
        m_channel.on(method, [this, event = event] { forEachListener(event); });
    // For a host that opens the window there the next time.
    m_channel.on("getGeometry", [this](const MethodChannel::Respond &respond) {
        // Without a pixel ratio this responds with four zeros and doesn't refuse.
        getGeometry(
            this, [respond](QRectF place) { respond(values(place.x(), place.y(), place.width(), place.height())); },
            [respond](const QString &error) { respond.refuse(error); });
    });
}

// A refusal is only logged, and `then` runs all the same. `method` is kept as a bare pointer until
// the answer comes, so pass a literal.
void LoomWindowManager::command(const char *method, const QVariant &argument, Then then)
{
    m_channel.call(
        QLatin1StringView(method), argument, this, [method, then = std::move(then)](const MethodReply &reply) {
            if (!reply.isSuccess())
                qWarning("The host refuses the window's \"%s\": %s", method, qPrintable(reply.errorMessage()));
            if (then)
                then();
        });
}

// The numbers go out unmultiplied, with the ratio before them: 800 by 600 at 1.5 is sent as 1.5,
// 800, 600. Without a ratio nothing is sent, and `then` runs before this returns.
void LoomWindowManager::scaled(const char *method, double x, double y, Then then)
{
    if (const std::optional<double> ratio = m_pixelRatio())
        command(method, values(*ratio, x, y), std::move(then));
    else if (then)
        then();
}

void LoomWindowManager::setMinimumSize(QSizeF size, Then then)
{
    scaled("setMinSize", size.width(), size.height(), std::move(then));
}

void LoomWindowManager::setSize(QSizeF size, Then then)
{
    scaled("setSize", size.width(), size.height(), std::move(then));
}

// Uses the same host command as setSize(), but with a fixed ratio of 1.0, so it is sent even while
// there is no pixel ratio.
void LoomWindowManager::setPhysicalSize(QSizeF size, Then then)
{
    command("setSize", values(1.0, double(size.width()), double(size.height())), std::move(then));
}

void LoomWindowManager::setPosition(QPointF position, Then then)
{
    scaled("setPosition", position.x(), position.y(), std::move(then));
}

void LoomWindowManager::setAlignment(QPointF alignment, Then then)
{
    command("setAlignment", values(double(alignment.x()), double(alignment.y())), std::move(then));
}

void LoomWindowManager::setTitle(const QString &title, Then then)
{
    command("setTitle", title, std::move(then));
}

// Goes past command(), which would log a refusal and keep it from the caller.
void LoomWindowManager::setFullScreen(bool on, MethodChannel::Waiting answer)
{
    m_channel.call(QLatin1StringView("setFullScreen"), on, this, std::move(answer));
}

void LoomWindowManager::show(Then then)
{
    command("show", {}, std::move(then));
}

void LoomWindowManager::focus(Then then)
{
    command("focus", {}, std::move(then));
}

void LoomWindowManager::restore(Then then)
{
    command("restore", {}, std::move(then));
}

void LoomWindowManager::getGeometry(QObject *context, std::function<void(QRectF)> answer, Failed failed)
{
    const std::optional<double> ratio = m_pixelRatio();
    // Here the answer comes before the call returns; otherwise it comes with the host's reply.
    if (!ratio) {
        answer({});
        return;
    }
    m_channel.call(QLatin1StringView("getGeometry"), *ratio, context,
                   [answer = std::move(answer), failed = std::move(failed)](const MethodReply &reply) {
                       QRectF geometry;
                       try {
                           geometry = readGeometry(reply);
                       } catch (const MessageError &error) {
                           // With nobody to tell, the error goes on to whoever delivers the reply.
                           if (!failed)
                               throw;
                           failed(error.text());
                           return;
                       }
                       // Stands outside the try, so that a MessageError thrown by `answer` doesn't
                       // run `failed` as well.
                       answer(geometry);
                   });
}

void LoomWindowManager::getPosition(QObject *context, std::function<void(QPointF)> answer, Failed failed)
{
    getGeometry(
        context, [answer = std::move(answer)](QRectF geometry) { answer(geometry.topLeft()); }, std::move(failed));
}

void LoomWindowManager::getSize(QObject *context, std::function<void(QSizeF)> answer, Failed failed)
{
    getGeometry(
        context, [answer = std::move(answer)](QRectF geometry) { answer(geometry.size()); }, std::move(failed));
}

void LoomWindowManager::addListener(LoomWindowListener *listener)
{
    m_listeners.append(listener);
}

// Takes out the first entry only: one that was added twice has to be removed twice.
void LoomWindowManager::removeListener(LoomWindowListener *listener)
{
    const qsizetype first = m_listeners.indexOf(listener);
    if (first < 0)
        return;
    // The round goes by index. If A took itself out of A, B, C at index 0, B would slide into its
    // place and be passed over, and the last index would lie past the end.
    if (m_handingRound)
        m_listeners[first] = nullptr;
    else
        m_listeners.removeAt(first);
}

void LoomWindowManager::forEachListener(Event event)
{
    ++m_handingRound;
    // One that comes meanwhile waits for the next event.
    const qsizetype count = m_listeners.size();
    for (qsizetype i = 0; i < count; ++i) {
        if (LoomWindowListener *listener = m_listeners[i])
            (listener->*event)();
    }
    // A listener may set off another event from within its own, so rounds can nest. Only the
    // outermost clears the nulls, as the outer ones still count on their indexes.
    if (--m_handingRound == 0)
        m_listeners.removeAll(nullptr);
}
