#pragma once

#include "support/WindowHost.h"

#include <QStringList>

// The names of the presses that were recorded since the last call.
inline QStringList recordedPresses()
{
    QStringList names;
    for (const FakeHost::Call &call : windowHost().take("com.ostrane.dazozev/analytics")) {
        if (call.method == u"recordEvent")
            names += call.argument.toString();
    }
    return names;
}
