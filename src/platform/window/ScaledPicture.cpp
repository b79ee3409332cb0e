#include "ScaledPicture.h"

#include <QPainter>

#include <algorithm>
#include <cmath>
#include <span>

#if defined(__x86_64__) && defined(__GNUC__)
#define HAS_FAST_WAY
#include <immintrin.h>
#endif

namespace {

// The fast way writes so many pixels at once, and reads as many.
constexpr int step = 8;
// Two weights that add up to this keep the sum of two weighed bytes within 15 bits, ...
constexpr int whole = 127;
// ... from which this factor and a shift by 15 bits bring it back.
constexpr int fromWhole = 258;
constexpr int largestPart = 0x7fff;

// Where a scaled pixel or row lies in the picture: between this one and the next, and how far from this one.
struct Place
{
    int index;
    double part;
};

Place place(int scaled, int from, int to)
{
    const double position = std::clamp((scaled + 0.5) * from / to - 0.5, 0.0, from - 1.0);
    const int index = std::min(int(position), std::max(from - 2, 0));
    return {index, position - index};
}

int roomFor(int width)
{
    return (width + step - 1) / step * step;
}

} // namespace

ScaledPicture::ScaledPicture(QSize from, QSize to)
    : m_from(from), m_to(to), m_pixels(roomFor(to.width()), to.height(), QImage::Format_RGB32)
{
#ifdef HAS_FAST_WAY
    // Four pixels that lie further apart don't find theirs among eight.
    if (!__builtin_cpu_supports("avx2") || from.width() < step || from.height() < 2 || from.width() > to.width() * 2)
        return;
    m_columns.resize(size_t(m_pixels.width()) / 4);
    int x = 0;
    for (Mix &mix : m_columns) {
        const auto placeOf = [&](int x) { return place(std::min(x, to.width() - 1), from.width(), to.width()); };
        mix.first = std::min(placeOf(x).index, from.width() - step);
        for (int i = 0; i < 4; ++i, ++x) {
            const Place at = placeOf(x);
            const auto weight = qint8(std::lround(at.part * whole));
            for (int second = 0; second < 2; ++second) {
                mix.pixels[i * 2 + second] = at.index + second - mix.first;
                for (int colour = 0; colour < 4; ++colour)
                    mix.weights[i * 8 + colour * 2 + second] = second ? weight : qint8(whole - weight);
            }
        }
    }
#endif
}

QImage ScaledPicture::image() const
{
    return {m_pixels.constBits(), m_to.width(), m_to.height(), m_pixels.bytesPerLine(), m_pixels.format()};
}

RowRange ScaledPicture::renew(const QImage &picture, RowRange rows)
{
    // Each scaled row mixes two of the picture's.
    const double scale = double(m_to.height()) / m_from.height();
    const RowRange scaled = RowRange{int((rows.first - 1) * scale) - 1, int(std::ceil((rows.end + 1.0) * scale)) + 1}
        & RowRange{0, m_to.height()};
    if (!m_columns.empty()) {
        scaleFast(picture, scaled);
        return scaled;
    }
    QPainter painter(&m_pixels);
    painter.setRenderHint(QPainter::SmoothPixmapTransform);
    painter.setCompositionMode(QPainter::CompositionMode_Source);
    painter.setClipRect(0, scaled.first, m_to.width(), scaled.end - scaled.first);
    painter.drawImage(QRect({}, m_to), picture);
    return scaled;
}

#ifdef HAS_FAST_WAY
#define FAST __attribute__((target("avx2")))

FAST void ScaledPicture::scaleFast(const QImage &picture, RowRange rows)
{
    const __m256i besideNeighbour =
        _mm256_broadcastsi128_si256(_mm_setr_epi8(0, 4, 1, 5, 2, 6, 3, 7, 8, 12, 9, 13, 10, 14, 11, 15));
    const __m256i back = _mm256_set1_epi16(fromWhole);
    const auto load = [](const void *from) FAST { return _mm256_loadu_si256(static_cast<const __m256i *>(from)); };

    const qsizetype rowLength = picture.bytesPerLine() / qsizetype(sizeof(quint32));
    const std::span<const Mix> columns = m_columns;
    for (int y = rows.first; y < rows.end; ++y) {
        const Place row = place(y, m_from.height(), m_to.height());
        const __m256i part = _mm256_set1_epi16(short(std::lround(row.part * largestPart)));
        const auto *upper = reinterpret_cast<const quint32 *>(picture.constScanLine(row.index));
        const quint32 *lower = upper + rowLength;
        // Fetched while these are mixed, it takes a quarter less time.
        const auto *next = reinterpret_cast<const quint32 *>(
            picture.constScanLine(place(std::min(y + 1, m_to.height() - 1), m_from.height(), m_to.height()).index));

        const auto mixFour = [&](const Mix &mix) FAST {
            const __m256i pixels = load(mix.pixels);
            const __m256i weights = load(mix.weights);
            const auto mixPairs = [&](const quint32 *line) FAST {
                const __m256i pairs = _mm256_permutevar8x32_epi32(load(line + mix.first), pixels);
                return _mm256_maddubs_epi16(_mm256_shuffle_epi8(pairs, besideNeighbour), weights);
            };
            const __m256i above = mixPairs(upper);
            const __m256i difference = _mm256_sub_epi16(mixPairs(lower), above);
            return _mm256_mulhrs_epi16(_mm256_add_epi16(above, _mm256_mulhrs_epi16(difference, part)), back);
        };
        auto *scaled = reinterpret_cast<__m256i *>(m_pixels.scanLine(y));
        for (size_t i = 0; i < columns.size(); i += 2) {
            _mm_prefetch(next + columns[i].first, _MM_HINT_T0);
            _mm_prefetch(next + rowLength + columns[i].first, _MM_HINT_T0);
            const __m256i eight = _mm256_packus_epi16(mixFour(columns[i]), mixFour(columns[i + 1]));
            // Packing has put the halves of both beside each other.
            _mm256_storeu_si256(scaled++, _mm256_permute4x64_epi64(eight, _MM_SHUFFLE(3, 1, 2, 0)));
        }
    }
}
#else
void ScaledPicture::scaleFast(const QImage &, RowRange)
{
}
#endif
