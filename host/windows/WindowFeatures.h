#pragma once

#include "Log.h"
#include "MessageBox.h"
#include "Portal.h"
#include "WindowCommands.h"

// The features that every window has.
struct WindowFeatures
{
    FeatureWindow &window;

    Log log{window};
    WindowCommands commands{window};
    Portal portal{window};
    MessageBox messages{window};
};
