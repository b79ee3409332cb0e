#include "lumo_theme/text/ChosenFont.h"

#include <dlfcn.h>

// Qt asks fontconfig for each size and weight how to draw a font whose file it has chosen before, and fontconfig goes
// through all fonts of the computer again, which are thousands on some. Qt finds this function first.
extern "C" FcPattern *FcFontMatch(FcConfig *config, FcPattern *wanted, FcResult *result)
{
    if (FcPattern *font = chosenFont(config, wanted)) {
        *result = FcResultMatch;
        return font;
    }
    static const auto original = reinterpret_cast<decltype(&FcFontMatch)>(dlsym(RTLD_NEXT, "FcFontMatch"));
    return original(config, wanted, result);
}
