#pragma once

#include "support/FakeHost.h"

struct ShellModule;
struct WindowParts;

// The host behind the QML singletons of a test program: a process is one window, so there is one. The first call makes
// what every window has.
FakeHost &windowHost();
// For the modules whose objects belong to that window.
const WindowParts &windowParts();
ShellModule &windowShell();
