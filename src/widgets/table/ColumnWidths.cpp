#include "ColumnWidths.h"

#include "TableCells.h"

#include <numeric>

TableCells *ColumnWidths::titles() const
{
    return m_titles;
}

void ColumnWidths::setTitles(TableCells *titles)
{
    if (titles == m_titles)
        return;
    if (m_titles)
        disconnect(m_titles, nullptr, this, nullptr);
    m_titles = titles;
    if (titles)
        connect(titles, &TableCells::cellsChanged, this, &QQuickItem::polish);
    polish();
    emit titlesChanged();
}

void ColumnWidths::setAvailableWidth(qreal width)
{
    if (width == m_availableWidth)
        return;
    m_availableWidth = width;
    polish();
    emit availableWidthChanged();
    emit widthsChanged();
}

void ColumnWidths::resize(int column, qreal width)
{
    if (column < 0 || column >= m_widths.size() || m_widths.at(column) == width)
        return;
    m_widths[column] = width;
    emit widthsChanged();
    if (m_notifyWhileDragging)
        emit reported(m_widths);
}

void ColumnWidths::updatePolish()
{
    if (m_availableWidth <= 0 || !m_titles)
        return;
    if (!m_widths.isEmpty() && m_settledWidth != m_availableWidth)
        followRoom();
    m_settledWidth = m_availableWidth;

    if (m_titles->cells().size() == m_widths.size())
        return;
    emit initialWidthsWanted();
    const bool areFirst = m_widths.isEmpty();
    m_widths.clear();
    for (const QQuickItem *title : m_titles->cells())
        m_widths += title->property("initialWidth").toReal();
    emit widthsChanged();
    if (!areFirst)
        reportLater();
}

// Columns that left room to spare, and still do, stay as they are, and so do those that had and have too little.
void ColumnWidths::followRoom()
{
    const qreal taken = sum();
    const bool stillFits = m_settledWidth > taken && m_availableWidth > taken;
    const bool stillOverflows = m_settledWidth < taken && m_availableWidth < taken;
    if (!stillFits && !stillOverflows) {
        const qreal least = m_titles->cells().isEmpty() ? 0 : m_titles->cells().first()->property("minWidth").toReal();
        m_widths.first() = qMax(least, m_widths.first() + m_availableWidth - taken);
        emit widthsChanged();
    }
    reportLater();
}

qreal ColumnWidths::sum() const
{
    return std::accumulate(m_widths.cbegin(), m_widths.cend(), 0.0);
}

void ColumnWidths::reportLater()
{
    if (std::exchange(m_willReport, true))
        return;
    const auto report = [this] {
        m_willReport = false;
        emit reported(m_widths);
    };
    QMetaObject::invokeMethod(this, report, Qt::QueuedConnection);
}
