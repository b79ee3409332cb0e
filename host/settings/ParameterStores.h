#pragma once

#include "ParameterStore.h"

#include <map>

struct Options;

// The stores that all windows share: for connecting outwards, for letting others in, and one for each saved computer.
class ParameterStores
{
public:
    ParameterStores(StateFile &state, Options &options);

    ParameterStore outbound;
    ParameterStore server;
    ParameterStore &device(const QString &uuid);

private:
    StateFile &m_state;
    std::map<QString, ParameterStore> m_devices;
};
