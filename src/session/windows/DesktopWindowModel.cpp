#include "DesktopWindowModel.h"

#include "shell/window/LoomWindowManager.h"

#include <QGuiApplication>
#include <QStyleHints>

using namespace std::chrono_literals;

DesktopWindowModel::DesktopWindowModel(BinaryMessenger &host, LoomWindowManager &window)
    : m_window(window), m_events(host, QStringLiteral("com.ostrane.viewer/windowEventsCh")),
      m_commands(host, QStringLiteral("com.ostrane.viewer/desktopWindow"))
{
    m_commands.on("updateWindowSize", [this](int width, int height) { updateWindowSize(QSizeF(width, height)); });
    m_commands.on("setTitle", [this](const QString &title) { m_window.setTitle(title); });
    m_commands.on("setPosition", [this](int x, int y) { m_window.setPosition(QPointF(x, y)); });
    window.addListener(this);
    m_panelsAway.setSingleShot(true);
    connect(&m_panelsAway, &QTimer::timeout, this, &DesktopWindowModel::showsPanelsChanged);
}

DesktopWindowModel::~DesktopWindowModel()
{
    m_window.removeListener(this);
}

void DesktopWindowModel::updateWindowSize(QSizeF pixels)
{
    if (m_isFullScreen)
        return;
    m_window.setPhysicalSize(pixels, [this] { m_window.setAlignment({}, [this] { reportClientSurface(); }); });
}

void DesktopWindowModel::updateClientSize(double width, double height, double pixelRatio)
{
    const bool isNewRatio = pixelRatio != m_pixelRatio;
    if (!isNewRatio && m_clientSurface == QSizeF(width, height))
        return;
    m_clientSurface = {width, height};
    m_pixelRatio = pixelRatio;
    reportClientSurface(isNewRatio);
}

void DesktopWindowModel::reportClientSurface(bool immediately)
{
    const auto report = [this] {
        m_events.call(QLatin1StringView("clientSurfaceResized"),
                      values(m_clientSurface.width(), m_clientSurface.height(), m_pixelRatio));
    };
    if (!immediately) {
        m_resized.run(report);
        return;
    }
    m_resized.cancel();
    report();
}

void DesktopWindowModel::getWindowGeometry(std::function<void(WindowGeometry)> answer,
                                           std::function<void(const QString &)> failed)
{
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
    if (focused && !m_panelsAway.isActive())
        m_panelsAway.start(100ms);
    emit isFocusedChanged();
    emit showsPanelsChanged();
}

void DesktopWindowModel::keepPanelsAway()
{
    if (!showsPanels())
        m_panelsAway.start(QGuiApplication::styleHints()->mouseDoubleClickInterval());
}
