/*
 * Searches the system's fonts, then the application's, for the file and index that the pattern
 * names, and returns the match as a new pattern that the caller has to destroy.
 */
#include "ChosenFont.h"

#include <string_view>

FcPattern *chosenFont(FcConfig *config, FcPattern *wanted)
{
    const auto fileOf = [](const FcPattern *font) {
        FcChar8 *file = nullptr;
        FcPatternGetString(font, FC_FILE, 0, &file);
        return std::string_view(file ? reinterpret_cast<const char *>(file) : "");
    };
    // A file may hold several.
    const auto indexIn = [](const FcPattern *font) {
        // Stays -1 where the pattern has no index, and then nothing is searched.
        int index = -1;
        FcPatternGetInteger(font, FC_INDEX, 0, &index);
        return index;
    };
    const std::string_view file = fileOf(wanted);
    const int index = indexIn(wanted);
    if (file.empty() || index < 0)
        return nullptr;
    for (const FcSetName set : {FcSetSystem, FcSetApplication}) {
        const FcFontSet *fonts = FcConfigGetFonts(config, set);
        for (int i = 0; fonts && i < fonts->nfont; ++i) {
            FcPattern *font = fonts->fonts[i];
            // Both must agree, as fonts in one collection share their file.
            if (indexIn(font) == index && fileOf(font) == file)
                return FcFontRenderPrepare(config, wanted, font);
        }
    }
    return nullptr;
}
