#pragma once

#include <QObject>

#include <memory>

class InboundUsersAndPermsModel;
class MyDeviceAccess;
class SettingsRepository;

// Opens the page for another password of this computer, wherever people ask for it, once the host has told whose passwords
// there are.
class DevicePasswordOpening : public QObject
{
public:
    DevicePasswordOpening(MyDeviceAccess &access, SettingsRepository &settings, InboundUsersAndPermsModel &people);

private:
    void open();
    void askForPeople();
    void finish(bool isReady, const QString &reason = {});

    MyDeviceAccess &m_access;
    SettingsRepository &m_settings;
    InboundUsersAndPermsModel &m_people;
    // While the host is asked.
    std::unique_ptr<QObject> m_attempt;
};
