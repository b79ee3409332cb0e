#pragma once

#include <QQmlEngine>

class IbConnsModel;
class ObConnsModel;
class ScopesModel;
class SignInModel;

// Which entries the side bar has: those that the account, the host and the installation allow.
class SideBarEntries : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool home READ home NOTIFY changed)
    Q_PROPERTY(bool devices READ devices NOTIFY changed)
    Q_PROPERTY(bool devicePages READ devicePages NOTIFY changed)
    Q_PROPERTY(bool groups READ groups NOTIFY changed)
    Q_PROPERTY(bool codeDazozev READ codeDazozev NOTIFY changed)
    Q_PROPERTY(bool fern READ fern NOTIFY changed)
    Q_PROPERTY(bool manageTeam READ manageTeam NOTIFY changed)
    Q_PROPERTY(bool myDevice READ myDevice NOTIFY changed)
    Q_PROPERTY(bool settingsPages READ settingsPages NOTIFY changed)
    Q_PROPERTY(bool applicationSettings READ applicationSettings NOTIFY changed)
    Q_PROPERTY(bool outboundSettings READ outboundSettings NOTIFY changed)
    Q_PROPERTY(bool inboundSettings READ inboundSettings NOTIFY changed)
public:
    SideBarEntries(SignInModel &account, ScopesModel &scopes, ObConnsModel &outbound, IbConnsModel &inbound);
    static SideBarEntries *create(QQmlEngine *, QJSEngine *);

    bool home() const;
    bool devices() const;
    // Below the devices, of which there is one for groups.
    bool devicePages() const;
    bool groups() const;
    bool codeDazozev() const;
    bool fern() const;
    bool manageTeam() const;
    bool myDevice() const;
    // Below the settings.
    bool settingsPages() const;
    bool applicationSettings() const;
    bool outboundSettings() const;
    bool inboundSettings() const;

signals:
    void changed();

private:
    SignInModel &m_account;
    ScopesModel &m_scopes;
    ObConnsModel &m_outbound;
    IbConnsModel &m_inbound;
};
