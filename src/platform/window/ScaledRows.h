#pragma once

#include <QImage>

// Rows `first` to `first + count` of `picture` as they are when the whole of it is drawn in `size`: what changed in a
// picture can so be scaled alone, and fits to the rows around it. Smooth, or with pixels as they are.
QImage scaledRows(const QImage &picture, QSize size, int first, int count, bool smooth);
// The rows of the picture drawn in a height of `to` that depend on `count` rows from `first` on of its own `from`.
struct RowRange
{
    int first;
    int end;
};
RowRange scaledRange(int first, int count, int from, int to);
