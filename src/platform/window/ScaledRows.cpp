#include "ScaledRows.h"

#include <algorithm>
#include <cmath>
#include <vector>

namespace {

constexpr int one = 256;

// Where a drawn pixel lies between two of the picture: the first of them, and how much the second counts.
struct Place
{
    int index;
    int weight;
};

Place place(int drawn, int from, int to, bool smooth)
{
    const double position = (drawn + 0.5) * from / to - 0.5;
    if (!smooth)
        return {std::clamp(int(std::lround(position)), 0, from - 1), 0};
    const double inside = std::clamp(position, 0.0, double(from - 1));
    const int index = std::min(int(inside), std::max(from - 2, 0));
    return {index, from > 1 ? int((inside - index) * one) : 0};
}

// Two channels at a time: each has 8 bits of room above it.
quint32 mix(quint32 a, quint32 b, quint32 weight)
{
    constexpr quint32 pair = 0x00ff00ff;
    const quint32 low = ((a & pair) * (one - weight) + (b & pair) * weight) >> 8;
    const quint32 high = ((a >> 8) & pair) * (one - weight) + ((b >> 8) & pair) * weight;
    return (low & pair) | (high & ~pair);
}

} // namespace

QImage scaledRows(const QImage &picture, QSize size, int first, int count, bool smooth)
{
    QImage rows(size.width(), count, QImage::Format_RGB32);
    std::vector<Place> columns(size_t(size.width()));
    for (int x = 0; x < size.width(); ++x)
        columns[size_t(x)] = place(x, picture.width(), size.width(), smooth);
    // One more, so that the last column has a neighbour.
    std::vector<quint32> blended(size_t(picture.width()) + 1);
    for (int y = 0; y < count; ++y) {
        const Place row = place(first + y, picture.height(), size.height(), smooth);
        const auto *above = reinterpret_cast<const quint32 *>(picture.constScanLine(row.index));
        const quint32 *source = above;
        if (row.weight > 0) {
            const auto *below = reinterpret_cast<const quint32 *>(picture.constScanLine(row.index + 1));
            const auto weight = quint32(row.weight);
            for (int x = 0; x < picture.width(); ++x)
                blended[size_t(x)] = mix(above[x], below[x], weight);
            source = blended.data();
        }
        auto *drawn = reinterpret_cast<quint32 *>(rows.scanLine(y));
        for (int x = 0; x < size.width(); ++x) {
            const Place &column = columns[size_t(x)];
            const quint32 left = source[column.index];
            drawn[x] = column.weight == 0 ? left : mix(left, source[column.index + 1], quint32(column.weight));
        }
    }
    return rows;
}

RowRange scaledRange(int first, int count, int from, int to)
{
    const auto at = [&](double row) { return row * to / from; };
    // A drawn row mixes two of the picture, and so does its neighbour.
    return {std::max(0, int(std::floor(at(first - 1))) - 1), std::min(to, int(std::ceil(at(first + count + 1))) + 1)};
}
