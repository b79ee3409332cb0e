#pragma once

#include "GetMasterPassword.h"

class LoomWindowManager;

// What the host application asks of the main window on its own account.
class LoomAppComms : public QObject
{
    Q_OBJECT

public:
    LoomAppComms(BinaryMessenger &host, LoomWindowManager &window);

    GetMasterPassword &masterPassword() { return m_masterPassword; }

signals:
    void deviceListReloadRequested();

private:
    void bringToFront();

    MethodChannel m_channel;
    LoomWindowManager &m_window;
    GetMasterPassword m_masterPassword;
};
