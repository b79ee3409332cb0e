/*
 * Holds the current width of each column and fits the first one to the room there is. Changes are
 * told at once by widthsChanged. Those that come from other columns or another room also send
 * adapted, queued so that several in a row give one signal, while resize leaves it out.
 */
#include "ColumnWidths.h"

#include <numeric>

namespace {

qreal number(const QVariant &column, const QString &name)
{
    return column.toMap().value(name).toReal();
}

} // namespace

void ColumnWidths::setColumns(const QVariantList &columns)
{
    const bool first = m_columns.isEmpty();
    // As many columns as before keep their present widths, even if their descriptions name others.
    const bool sameCount = columns.size() == m_widths.size();
    m_columns = columns;
    emit columnsChanged();
    if (sameCount)
        return;

    m_widths.clear();
    for (const QVariant &column : columns)
        m_widths += number(column, QStringLiteral("width"));
    emit widthsChanged();
    if (!first)
        tellLater();
}

void ColumnWidths::setAvailableWidth(qreal width)
{
    if (width == m_availableWidth)
        return;
    const qreal before = std::exchange(m_availableWidth, width);
    emit availableWidthChanged();
    if (m_widths.isEmpty())
        return;

    const qreal taken = sum();
    // Widths of 200 and 100 take 300. Room going from 400 to 350 still fits, and from 250 to 280
    // still overflows, so both change nothing. From 300 to 350 the first column grows to 250. From
    // 300 to 200 it would shrink to 100, but a minWidth of 150 stops it there.
    const bool stillFits = before > taken && width > taken;
    const bool stillOverflows = before < taken && width < taken;
    // A former room of 0 means that none was known yet, so the widths stay as they were given.
    if (before > 0 && !stillFits && !stillOverflows) {
        const qreal least = number(m_columns.first(), QStringLiteral("minWidth"));
        m_widths.first() = qMax(least, m_widths.first() + width - taken);
    }
    emit widthsChanged();
    if (before > 0)
        tellLater();
}

qreal ColumnWidths::tableWidth() const
{
    return qMax(sum(), m_availableWidth);
}

void ColumnWidths::resize(int column, qreal width)
{
    if (column < 0 || column >= m_widths.size() || m_widths.at(column) == width)
        return;
    m_widths[column] = width;
    emit widthsChanged();
}

qreal ColumnWidths::sum() const
{
    return std::accumulate(m_widths.cbegin(), m_widths.cend(), 0.0);
}

void ColumnWidths::tellLater()
{
    if (std::exchange(m_tells, true))
        return;
    QMetaObject::invokeMethod(
        this,
        [this] {
            // Cleared before the signal, so that a change made by a receiver queues another one.
            m_tells = false;
            emit adapted();
        },
        Qt::QueuedConnection);
}
