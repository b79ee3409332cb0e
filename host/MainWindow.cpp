#include "MainWindow.h"

MainWindow::MainWindow(const Options &options, StateFile &state, QObject *parent)
    : Window(QStringLiteral("main window"), options.mainWindowArguments(), parent),
      m_log(link(), name(), options.logLevel), m_startUp(link()), m_pages(link(), state), m_portal(link())
{
    connect(&m_startUp, &StartUp::ready, this, [this] { m_pages.sendInitialPage(); });
    connect(&m_startUp, &StartUp::started, this, &MainWindow::started);
    start();
}
