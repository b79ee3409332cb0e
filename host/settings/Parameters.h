#pragma once

#include "host/windows/Feature.h"

#include <QPointer>

class ParameterStore;

// Answers for one store of parameters. After each change the window hears that the store is ready, and asks anew.
class Parameters : public Feature
{
    Q_OBJECT

public:
    Parameters(FeatureWindow &window, const QString &channel, ParameterStore &store);
    // For a store that is chosen by the window, by the id of a computer. Without one it is `device`'s.
    Parameters(FeatureWindow &window, const QString &channel, const QString &device);

    // The computer whose store is open.
    const QString &device() const { return m_device; }

private:
    void answer();
    void open(ParameterStore &store);
    void sendReady(bool isReady) { m_channel.call(QLatin1StringView("configReady"), isReady); }

    HostChannel m_channel;
    QString m_device;
    QPointer<ParameterStore> m_store;
};
