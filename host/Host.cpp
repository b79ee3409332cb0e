#include "Host.h"

#include <QCoreApplication>

Host::Host(const Options &options) : m_options(options), m_book(options.devices)
{
    if (!options.still)
        m_book.startLiving();
    const auto window = new MainWindow(m_options, m_book, m_state, this);
    connect(window, &MainWindow::started, this, &Host::started);
    add(window);
}

Window *Host::window(const QString &name) const
{
    for (Window *window : m_windows) {
        if (window->name() == name)
            return window;
    }
    return nullptr;
}

void Host::add(Window *window)
{
    m_windows.append(window);
    connect(window, &Window::ended, this, [this, window](int exitCode) {
        m_windows.removeOne(window);
        window->deleteLater();
        if (exitCode != 0)
            m_exitCode = exitCode;
        if (m_windows.isEmpty())
            quit(m_exitCode);
    });
}

void Host::quit(int exitCode)
{
    QCoreApplication::exit(exitCode);
}
