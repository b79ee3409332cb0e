#include "LoadedGlyphs.h"

#include <unordered_map>
#include <vector>

namespace {

struct Glyph
{
    Glyph() = default;
    explicit Glyph(const FT_GlyphSlotRec &slot);
    void putInto(FT_GlyphSlotRec &slot);
    void move(FT_Pos x, FT_Pos y);

    FT_GlyphSlotRec rest{};
    std::vector<FT_Vector> points;
    std::vector<char> tags;
    std::vector<short> contours;
};

Glyph::Glyph(const FT_GlyphSlotRec &slot)
    : rest(slot), points(slot.outline.points, slot.outline.points + slot.outline.n_points),
      tags(slot.outline.tags, slot.outline.tags + slot.outline.n_points),
      contours(slot.outline.contours, slot.outline.contours + slot.outline.n_contours)
{
}

void Glyph::putInto(FT_GlyphSlotRec &slot)
{
    slot.glyph_index = rest.glyph_index;
    slot.metrics = rest.metrics;
    slot.linearHoriAdvance = rest.linearHoriAdvance;
    slot.linearVertAdvance = rest.linearVertAdvance;
    slot.advance = rest.advance;
    slot.format = rest.format;
    slot.lsb_delta = rest.lsb_delta;
    slot.rsb_delta = rest.rsb_delta;
    slot.outline = {rest.outline.n_contours, rest.outline.n_points, points.data(), tags.data(),
                    contours.data(),         rest.outline.flags};
}

void Glyph::move(FT_Pos x, FT_Pos y)
{
    for (FT_Vector &point : points)
        point = {point.x + x, point.y + y};
}

struct Key
{
    FT_UInt index;
    FT_Int32 flags;
    FT_Fixed xScale, yScale;
    bool operator==(const Key &) const = default;
};

struct KeyHash
{
    size_t operator()(const Key &key) const { return size_t(key.index) * 31 + size_t(key.yScale); }
};

// What a face has loaded, before it was moved.
struct Loaded
{
    // Qt remembers what it has drawn, so each is needed for a moment only.
    static constexpr size_t most = 200;
    std::unordered_map<Key, Glyph, KeyHash> glyphs;
    // What the face shows, and whoever asked for it may change.
    Glyph shown;
};

// It goes with the face. Nothing if somebody else uses the face's place for such things.
Loaded *loadedWith(FT_Face face)
{
    static const FT_Generic_Finalizer forget = [](void *object) {
        delete static_cast<Loaded *>(static_cast<FT_Face>(object)->generic.data);
    };
    if (!face->generic.data && !face->generic.finalizer)
        face->generic = {new Loaded, forget};
    return face->generic.finalizer == forget ? static_cast<Loaded *>(face->generic.data) : nullptr;
}

} // namespace

FT_Error loadGlyph(FT_Face face, FT_UInt index, FT_Int32 flags, decltype(FT_Load_Glyph) *load)
{
    FT_Matrix turned;
    FT_Vector moved;
    FT_Get_Transform(face, &turned, &moved);
    const bool isTurned = turned.xx != 0x10000 || turned.xy != 0 || turned.yx != 0 || turned.yy != 0x10000;
    // FreeType itself asks for outlines that aren't fitted yet, and takes them from its own memory.
    constexpr FT_Int32 others = FT_LOAD_NO_SCALE | FT_LOAD_IGNORE_TRANSFORM | FT_LOAD_RENDER;
    Loaded *const loaded = isTurned || (flags & others) ? nullptr : loadedWith(face);
    if (!loaded)
        return load(face, index, flags);

    const Key key{index, flags, face->size->metrics.x_scale, face->size->metrics.y_scale};
    if (const auto known = loaded->glyphs.find(key); known != loaded->glyphs.end()) {
        loaded->shown = known->second;
        loaded->shown.move(moved.x, moved.y);
        loaded->shown.putInto(*face->glyph);
        return FT_Err_Ok;
    }
    const FT_Error error = load(face, index, flags);
    if (error == FT_Err_Ok && face->glyph->format == FT_GLYPH_FORMAT_OUTLINE) {
        if (loaded->glyphs.size() == Loaded::most)
            loaded->glyphs.clear();
        loaded->glyphs.emplace(key, *face->glyph).first->second.move(-moved.x, -moved.y);
    }
    return error;
}
