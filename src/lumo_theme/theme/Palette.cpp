/*
 * Mixes each light and dark pair channel by channel and writes the result into the registered
 * field.
 */
#include "Palette.h"

namespace {

int between(int from, int to, qreal share)
{
    // From 0xF4 to 0x14 at 0.5: 244 - 112 = 132.
    return qRound(from + (to - from) * share);
}

} // namespace

void Palette::show(qreal darkness)
{
    for (const Entry &entry : m_entries) {
        const QRgb a = entry.light;
        const QRgb b = entry.dark;
        *entry.shown = QColor(between(qRed(a), qRed(b), darkness), between(qGreen(a), qGreen(b), darkness),
                              between(qBlue(a), qBlue(b), darkness), between(qAlpha(a), qAlpha(b), darkness));
    }
}
