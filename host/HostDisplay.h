#pragma once

#include <QSize>

// Where the windows show: the user's own display, or one that the host starts to take a picture of.
class HostDisplay
{
public:
    // Whether there is a display that a person can look at.
    static bool isReal();
    // Starts a display of that size for this process and its windows; it ends with the process. To be called before the
    // application object exists. False when there is none to start.
    static bool startVirtual(QSize size);
};
