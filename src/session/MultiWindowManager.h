#pragma once

#include "platform/MethodChannel.h"

#include <QObject>

#include <functional>

class StorageManager;

// A session can show the remote computer in several windows, each a process of its own. This one tells the host of its
// window, and knows the others as the host tells of them.
class MultiWindowManager : public QObject
{
    Q_OBJECT

public:
    // The main viewer window's id is 0.
    MultiWindowManager(BinaryMessenger &host, StorageManager &storage, int windowId);

    int windowId() const { return m_windowId; }

    // `then` runs once the host has answered, whatever it says.
    using Then = std::function<void()>;
    // How much of the window the pinned toolbar takes from the desktop.
    void sendExtraDecoration(Then then = {});
    // Announces a sub-window; the main viewer window needs no announcing.
    void windowCreated(Then then);

private:
    MethodChannel m_outgoing;
    MethodChannel m_creation;
    StorageManager &m_storage;
    const int m_windowId;
};
