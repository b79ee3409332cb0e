/*
 * Joins the main window's features to one link and decides when they speak. Once the window
 * reports that it is ready, prepare() sends it what it needs for its first page. Later changes of
 * the address book or the sign-in send the devices again, by the same sendDevices().
 */
#include "MainWindow.h"

#include "AddressBook.h"

MainWindow::MainWindow(const Options &options, AddressBook &book, StateFile &state, QObject *parent)
    : Window(QStringLiteral("main"), options.mainWindowArguments(), parent), m_options(options),
      m_log(link(), name(), options.logLevel), m_startUp(link()), m_pages(link(), state), m_portal(link()),
      m_account(link(), options.consoleSignIn, !options.signedOut), m_scopes(link(), book), m_folders(link()),
      m_devices(link(), book, m_scopes), m_search(link(), book), m_connecting(link()),
      m_outbound(link(), QStringLiteral("com.ostrane.dazozev/obConns")),
      m_inbound(link(), QStringLiteral("com.ostrane.dazozev/ibConns")),
      m_events(link(), QStringLiteral("com.ostrane.viewer/abWindow"))
{
    connect(&m_startUp, &StartUp::ready, this, &MainWindow::prepare);
    connect(&m_startUp, &StartUp::started, this, &MainWindow::started);
    connect(&m_account, &Account::signedInChanged, this, &MainWindow::sendDevices);
    connect(&book, &AddressBook::changed, this, &MainWindow::sendDevices);
    m_events.onOther([this](const MethodCall &call) {
        if (call.is("windowClosed"))
            close();
        return QVariant();
    });
    // Comes last, when the channels and connections above are in place.
    start();
}

void MainWindow::prepare()
{
    m_account.send();
    m_outbound.call(QLatin1StringView("paramChanged"), true);
    m_inbound.call(QLatin1StringView("paramChanged"), m_options.inbound);
    m_folders.send();
    sendDevices();
    m_pages.sendInitialPage();
}

void MainWindow::sendDevices()
{
    // Signed out, the window learns of no devices; signedInChanged leads back here later.
    if (!m_account.isSignedIn())
        return;
    // All three go out together, since a change in the book can alter the counts, the devices and
    // the search.
    m_scopes.send();
    m_devices.sendDevices();
    m_search.sendChanged();
}
