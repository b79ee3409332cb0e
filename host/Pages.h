#pragma once

#include "platform/link/NativeChannel.h"

class StateFile;

// Opens the main window on the page on which it was left.
class Pages
{
public:
    Pages(BinaryMessenger &window, StateFile &state);

    void sendInitialPage();

private:
    StateFile &m_state;
    NativeChannel m_channel;
};
