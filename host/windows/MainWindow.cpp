#include "MainWindow.h"

MainWindow::MainWindow(HostParts &host, QObject *parent)
    : Window(QStringLiteral("main"), host.options.mainWindowArguments(), host, parent),
      m_events(link(), QStringLiteral("com.ostrane.viewer/abWindow"))
{
    m_events.on("focusChanged", [](bool) {});
    m_events.on("windowClosed", [this] { close(); });
    launch();
}
