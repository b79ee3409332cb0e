#pragma once

#include "support/FakeHost.h"

// The host behind the QML singletons of a test program: a process is one window, so there is one. The first call
// registers the services that every window has.
FakeHost &windowHost();
