#pragma once

// The numbers are those of the launch argument and of the host's messages.
enum class ThemeMode { System = 0, Light = 1, Dark = 2 };
