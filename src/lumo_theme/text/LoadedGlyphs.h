#pragma once

#include <ft2build.h>
#include FT_FREETYPE_H

// Loads a glyph as FreeType's FT_Load_Glyph does, which it is given, but fits its outline to the pixels only once.
//
// Qt loads a letter up to eight times before it's on the screen: for its width, and then for the size and for the picture of
// it at each of the four places where it may stand between two pixels.
FT_Error loadGlyph(FT_Face face, FT_UInt index, FT_Int32 flags, decltype(FT_Load_Glyph) *load);
