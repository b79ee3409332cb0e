#pragma once

#include "platform/link/NativeChannel.h"

// Opens web pages for a window: in the browser where there is a display, else as an address on the console.
class Portal
{
public:
    explicit Portal(BinaryMessenger &window);

private:
    void open(const QUrl &address) const;

    NativeChannel m_channel;
};
