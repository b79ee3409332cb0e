#pragma once

#include "RowRange.h"

#include <QImage>

#include <vector>

// A picture as it looks in another size, smoothly scaled. It is kept, so that only what changes has to be scaled again.
class ScaledPicture
{
public:
    ScaledPicture(QSize from, QSize to);

    // Scales these rows of the picture, and returns those of this one that show them.
    RowRange renew(const QImage &picture, RowRange rows);
    // Shows what is renewed later too, and lives no longer than this object.
    QImage image() const;

private:
    // How four neighbouring pixels are mixed, each of two of the picture's.
    struct Mix
    {
        // Of eight of the picture's pixels, the first.
        int first;
        // Which of the eight are mixed, two by two.
        int pixels[8];
        // How much each counts: beside its neighbour's, and once for each colour.
        qint8 weights[32];
    };
    void scaleFast(const QImage &picture, RowRange rows);

    QSize m_from;
    QSize m_to;
    QImage m_pixels;
    // Empty where the processor or the sizes don't allow the fast way.
    std::vector<Mix> m_columns;
};
