#pragma once

#include "AppPages.h"

// Told of a new page before the window shows it.
class AppNavigationListener
{
public:
    virtual void currentPageChanged(AppPages::Page page) = 0;

protected:
    ~AppNavigationListener() = default;
};
