/*
 * Stands between the host and the window. Commands from the host come in through take() and change
 * the window; what happens to the window goes back as events, for which the object is registered
 * as a listener as long as it lives. The surface size and pixel ratio are kept here, so that a
 * report after an alignment or a change of full screen can send them without being given them
 * anew.
 */
#include "DesktopWindowModel.h"

#include "platform/MessageError.h"
#include "shell/LoomWindowManager.h"
#include "shell/Registry.h"

namespace {

QPointF readPair(const MethodCall &call)
{
    MessageReader numbers = call.reader();
    // Only a shorter list is refused; from a longer one the first two integers are taken.
    if (numbers.beginList() < 2)
        throw MessageError(QStringLiteral("Expected two integers"));
    const auto first = double(numbers.readInt());
    return {first, double(numbers.readInt())};
}

} // namespace

DesktopWindowModel::DesktopWindowModel(BinaryMessenger &host, LoomWindowManager &window)
    : m_window(window), m_events(host, QStringLiteral("com.ostrane.viewer/windowEventsCh")),
      m_commands(host, QStringLiteral("com.ostrane.viewer/desktopWindow"))
{
    m_commands.setMethodCallHandler([this](const MethodCall &call) {
        take(call);
        return QVariant();
    });
    window.addListener(this);
}

DesktopWindowModel::~DesktopWindowModel()
{
    m_window.removeListener(this);
}

DesktopWindowModel *DesktopWindowModel::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<DesktopWindowModel>();
}

void DesktopWindowModel::take(const MethodCall &call)
{
    if (call.is("updateWindowSize")) {
        const QPointF size = readPair(call);
        updateWindowSize({size.x(), size.y()});
    } else if (call.is("setTitle")) {
        m_window.setTitle(call.reader().readString());
    } else if (call.is("setPosition")) {
        m_window.setPosition(readPair(call));
    }
}

void DesktopWindowModel::updateWindowSize(QSizeF pixels)
{
    // A size that comes during full screen is dropped, not kept for later.
    if (m_isFullScreen)
        return;
    // Each step waits in the callback of the one before, so the report goes out last, after
    // resizing and aligning.
    m_window.setPhysicalSize(pixels, [this] { m_window.setAlignment({}, [this] { reportClientSurface(); }); });
}

void DesktopWindowModel::updateClientSize(double width, double height, double pixelRatio)
{
    // A new ratio is reported at once, even at the same size; a new size alone goes through
    // m_resized.
    const bool isNewRatio = pixelRatio != m_pixelRatio;
    if (!isNewRatio && m_clientSurface == QSizeF(width, height))
        return;
    m_clientSurface = {width, height};
    m_pixelRatio = pixelRatio;
    reportClientSurface(isNewRatio);
}

void DesktopWindowModel::reportClientSurface(bool immediately)
{
    // Reads the members when it runs, so a report that m_resized runs later carries the newest
    // size.
    const auto report = [this] {
        m_events.call(QLatin1StringView("clientSurfaceResized"),
                      values(m_clientSurface.width(), m_clientSurface.height(), m_pixelRatio));
    };
    if (!immediately) {
        m_resized.run(report);
        return;
    }
    // A report still held there would only repeat the values sent now.
    m_resized.cancel();
    report();
}

void DesktopWindowModel::getWindowGeometry(std::function<void(WindowGeometry)> answer,
                                           std::function<void(const QString &)> failed)
{
    // The size is the one at the time of asking; the position comes with the later answer.
    m_window.getPosition(
        this,
        [size = m_clientSurface, answer = std::move(answer)](QPointF position) {
            answer({size, position});
        },
        std::move(failed));
}

void DesktopWindowModel::onWindowMoved()
{
    m_window.getPosition(
        this,
        [this](QPointF position) {
            m_events.call(QLatin1StringView("windowMoved"), values(position.x(), position.y()));
        },
        [](const QString &error) {
            qWarning("DesktopWindowModel: unable to read the window position: %s", qPrintable(error));
        });
}

void DesktopWindowModel::onWindowClose()
{
    m_events.call(QLatin1StringView("windowClosed"));
}

void DesktopWindowModel::onEnterFullScreen()
{
    setFullScreen(true);
}

void DesktopWindowModel::onLeaveFullScreen()
{
    setFullScreen(false);
}

void DesktopWindowModel::setFullScreen(bool on)
{
    m_isFullScreen = on;
    // Once the host has answered, the window has its new size.
    m_window.getSize(this, [this](QSizeF) { reportClientSurface(); });
}

void DesktopWindowModel::onWindowFocus()
{
    // Goes out before isFocused() turns true, and again on a repeated focus event, when
    // setFocused() does nothing.
    emit focusGained();
    m_events.call(QLatin1StringView("windowFocused"));
    setFocused(true);
}

void DesktopWindowModel::onWindowBlur()
{
    m_events.call(QLatin1StringView("windowBlurred"));
    setFocused(false);
}

void DesktopWindowModel::setFocused(bool focused)
{
    if (m_isFocused == focused)
        return;
    m_isFocused = focused;
    emit isFocusedChanged();
}
