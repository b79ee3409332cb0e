#include "SupportWindow.h"

#include <QTimer>

namespace {

// A real code comes from far away.
constexpr int codeTime = 800;
// That the window asks for itself, so that a picture of it begins with that.
constexpr QSize windowSize(472, 519);

} // namespace

SupportCode::SupportCode(FeatureWindow &window)
    : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/fern"))
{
    for (const char *method : {"cancel", "close"})
        m_channel.on(method, [this] { emit cancelled(); });
}

SupportWindow::SupportWindow(HostParts &host, const QString &name, QObject *parent)
    : Window(name, QStringList{QStringLiteral("isDazozevedViewer")} + host.options.commonArguments(windowSize), host,
             parent)
{
    connect(this, &Window::started, this, [this] { QTimer::singleShot(codeTime, &m_code, &SupportCode::tellCode); });
    connect(&m_placement, &WindowPlacement::closed, this, &Window::close);
    connect(&m_code, &SupportCode::cancelled, this, &Window::close);
    launch();
}
