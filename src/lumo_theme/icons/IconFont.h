#pragma once

#include <QPainterPath>
#include <QString>

// The shapes of the icon font, by the glyphs' names.
namespace IconFont {

// The glyph called `homeVariantOutline`, in a square of 24 by 24. Empty when there is none of that name.
QPainterPath path(const QString &name);

} // namespace IconFont
