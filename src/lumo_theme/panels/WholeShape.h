#pragma once

#include <QColor>
#include <QImage>

// A rectangle, perhaps with round corners and an outline, whose lengths are all whole. Without a GPU Qt draws every
// rectangle as one, wherever a screen has whole pixels.
struct WholeShape
{
    QSize size;
    int radius = 0;
    int outline = 0; // at most the radius
    QColor color;
    QColor outlineColor;
    int scale = 1; // pixels of the screen to each of ours

    bool operator==(const WholeShape &) const = default;
    // What Qt draws, to the last pixel. Qt paints the corners of every rectangle anew, though most of a page are alike:
    // its buttons, its marks, the frames of its rows. Here equal ones are painted once.
    QImage picture() const;
};

size_t qHash(const WholeShape &shape, size_t seed = 0);
