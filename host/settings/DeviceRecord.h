#pragma once

#include "host/windows/Feature.h"

class Parameters;

// What the host keeps of the computer whose settings are open.
class DeviceRecord : public Feature
{
    Q_OBJECT

public:
    // `store` is the open one. `session` is the computer that the window is connected to, or empty.
    DeviceRecord(FeatureWindow &window, const Parameters &store, const QString &session);

private:
    template <typename Change> void change(Change change);
    void send();

    const Parameters &m_store;
    QString m_session;
    HostChannel m_channel;
    HostChannel m_forgetting;
};
