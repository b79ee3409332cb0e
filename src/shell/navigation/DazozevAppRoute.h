#pragma once

#include "AppRoutes.h"

#include <QUrl>

// A page that can lie over the main window's own, wherever in the program it's opened from. An opaque one hides what is
// below it.
struct DazozevAppRoute
{
    AppRoutes::Route name;
    QUrl page;
    bool opaque = true;
};
