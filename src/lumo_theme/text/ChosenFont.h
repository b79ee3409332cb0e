#pragma once

#include <fontconfig/fontconfig.h>

// What FcFontMatch answers for a pattern that names the font's file already, without comparing it with every other font of
// the computer. Nothing if no such font is installed.
FcPattern *chosenFont(FcConfig *config, FcPattern *wanted);
