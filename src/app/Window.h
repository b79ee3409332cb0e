#pragma once

#include "lumo_theme/theme/ThemeCubit.h"
#include "platform/link/MethodChannel.h"
#include "platform/storage/StorageManager.h"
#include "platform/window/WindowAdaptor.h"
#include "shell/WindowParts.h"
#include "shell/automation/FlutterCommsFactory.h"
#include "shell/reporting/AnalyticsServiceImpl.h"
#include "shell/reporting/LogServiceImpl.h"
#include "shell/reporting/QtMessages.h"
#include "shell/window/LoomFocusManager.h"
#include "shell/window/LoomWindowManager.h"

#include <QQmlEngine>
#include <QQuickWindow>
#include <QStringList>

#include <memory>
#include <optional>

class KeyForwarder;
struct SessionModule;

// The window that this process is: which one its launch arguments ask for, and its way from the first message to the
// first picture. Each step waits for the host where the host decides when it goes on.
class Window : public QObject
{
    Q_OBJECT

public:
    Window(BinaryMessenger &host, KeyForwarder &keys, const QStringList &arguments);

private:
    void runDazozevApp();
    void runDazozevedViewerApp();
    void showDazozevedViewerSubWindow();
    SessionModule &initViewer(int windowId);

    // Tells the host that its window is there and can be called.
    void willStart();

    struct Placing
    {
        bool center = true;
        bool hidden = false;
        bool takesKeyboard = true;
        std::optional<QSizeF> minWindowSize;
    };
    // Asks the host whether the window may start, and places and shows it once the host has agreed.
    void initialiseLumoModules(const Placing &placing);
    void initWindow(
        const Placing &placing, const LoomWindowManager::Then &then = [] {});

    // Fills the window with its root view.
    void show(const QString &module, const QString &view);
    // Whatever page is open by then, people hear of what they asked for in vain.
    void tellRefusals(QQuickItem &root);

    BinaryMessenger &m_host;
    KeyForwarder &m_keys;
    const QStringList m_arguments;
    LogServiceImpl m_log;
    // Until the end of everything below: views and the engine have something to say even while they go.
    const QtMessages m_qtMessages;
    QQmlEngine m_engine;
    StorageManager m_storage;
    std::unique_ptr<QQuickWindow> m_window;
    WindowAdaptor m_adaptor;
    LoomWindowManager m_windowManager;
    LoomFocusManager m_focusManager;
    AnalyticsServiceImpl m_analytics;
    ThemeCubit m_themeMode;
    const WindowParts m_parts;
    FlutterCommsFactory m_automation;
    MethodChannel m_startApp;
    // The first to go: until then it may use all of the others.
    std::unique_ptr<QQuickItem> m_view;
};
