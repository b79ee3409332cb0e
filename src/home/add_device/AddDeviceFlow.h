#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>

class DazozevAppNavigationService;
class DazozevToDeviceService;
class InviteUsersBloc;
class SignInModel;

// Leads to another computer in the list: somebody else's, an own one, or one of which only the address is known.
class AddDeviceFlow : public QObject, public Shared<AddDeviceFlow>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    AddDeviceFlow(const SignInModel &account, InviteUsersBloc &invitations, DazozevToDeviceService &connecting,
                  DazozevAppNavigationService &routes);

    // Nothing that was entered stays.
    Q_INVOKABLE void close();
    Q_INVOKABLE bool canConnect(const QString &address) const { return !address.trimmed().isEmpty(); }
    // The host connects, and adds the computer to the list. Without an address nothing happens.
    Q_INVOKABLE void connectTo(const QString &address, const QString &name);

private:
    void leave();

    InviteUsersBloc &m_invitations;
    DazozevToDeviceService &m_connecting;
    DazozevAppNavigationService &m_routes;
};
