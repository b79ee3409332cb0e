#pragma once

#include "RowRange.h"

#include <QImage>

// A picture as it looks in another size, smoothly scaled. It is kept, so that only what changes has to be scaled again.
class ScaledPicture
{
public:
    ScaledPicture(QSize from, QSize to) : m_from(from), m_pixels(to, QImage::Format_RGB32) {}

    // Scales these rows of the picture, and returns those of this one that show them.
    RowRange renew(const QImage &picture, RowRange rows);
    // Shows what is renewed later too, and lives no longer than this object.
    QImage image() const;

private:
    QSize m_from;
    QImage m_pixels;
};
