#include "Original.h"

#include "lumo_theme/text/LoadedGlyphs.h"

// Qt finds this function before FreeType's.
extern "C" FT_Error FT_Load_Glyph(FT_Face face, FT_UInt index, FT_Int32 flags)
{
    static auto *const load = original<decltype(FT_Load_Glyph)>("FT_Load_Glyph");
    return loadGlyph(face, index, flags, load);
}
