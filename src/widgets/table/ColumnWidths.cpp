/*
 * Keeps the wanted width of each column in m_widths and works out from it, on demand, where the
 * columns stand at the current scroll position. Changes of room or titles only ask for a polish;
 * updatePolish then adapts the first column to the room, and reads new initial widths if the
 * number of titles differs. The pinned column's shrinking is never written to m_widths, only
 * applied by pinnedWidth.
 */
#include "ColumnWidths.h"

#include "TableCells.h"

#include <numeric>

namespace {

// Widths are sums of fractions.
constexpr qreal tolerance = 0.5;

} // namespace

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
        connect(titles, &TableCells::cellsChanged, this, [this] {
            m_pinned.reset();
            polish();
        });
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
    // tableWidth depends on the room too and shares this signal.
    emit widthsChanged();
}

void ColumnWidths::setScrollX(qreal x)
{
    if (x == m_scrollX)
        return;
    m_scrollX = x;
    emit scrollXChanged();
}

int ColumnWidths::pinned() const
{
    if (m_pinned)
        return *m_pinned;
    const QList<QQuickItem *> titles = m_titles ? m_titles->cells() : QList<QQuickItem *>();
    if (titles.size() != m_widths.size())
        return -1; // until the new ones have their widths
    const auto found = std::find_if(titles.begin(), titles.end(),
                                    [](const QQuickItem *title) { return title->property("pinned").toBool(); });
    m_pinned = found == titles.end() ? -1 : int(found - titles.begin());
    return *m_pinned;
}

qreal ColumnWidths::pinnedSpare() const
{
    const int column = pinned();
    if (column < 0)
        return 0;
    return std::max(0.0, m_widths.at(column) - m_titles->cells().at(column)->property("minWidth").toReal());
}

// Needs a pinned column. With widths of 300, 200 and a pinned 100 that may shrink to 40, a room of
// 560 makes it 60; a room of 500 makes it 40, and the table is 540 wide.
qreal ColumnWidths::pinnedWidth() const
{
    return m_widths.at(pinned()) - std::clamp(sum() - m_availableWidth, 0.0, pinnedSpare());
}

qreal ColumnWidths::tableWidth() const
{
    const int column = pinned();
    const qreal taken = column < 0 ? sum() : sum() - m_widths.at(column) + pinnedWidth();
    return taken < m_availableWidth + tolerance ? m_availableWidth : taken;
}

QList<ColumnWidths::Place> ColumnWidths::places() const
{
    QList<Place> places;
    const int pinned = this->pinned();
    qreal x = 0;
    for (int i = 0; i < m_widths.size(); ++i) {
        places.append({x, i == pinned ? pinnedWidth() : m_widths.at(i)});
        x += places.last().width;
    }
    const qreal end = tableWidth() - m_availableWidth;
    if (pinned < 0 || end <= 0)
        return places;

    // Side by side without the pinned one, from the first that is in sight.
    Place atEnd = places.takeAt(pinned);
    for (qsizetype i = pinned; i < places.size(); ++i)
        places[i].x -= atEnd.width;
    const qreal room = m_availableWidth - atEnd.width;
    const qsizetype first = firstInSight(places, end);
    const qreal start = places.isEmpty() ? 0 : places.at(first).x;
    for (qsizetype i = 0; i < places.size(); ++i) {
        Place &place = places[i];
        place.isShown = i == first || (i > first && place.x + place.width - start < room + tolerance);
        // The first one is shown even if it is wider than the room, so it is narrowed to fit.
        if (i == first)
            place.width = std::min(place.width, room);
        place.x += m_scrollX - start;
    }
    atEnd.x = m_scrollX + room;
    places.insert(pinned, atEnd);
    return places;
}

qsizetype ColumnWidths::firstInSight(const QList<Place> &places, qreal end) const
{
    // A column is passed once more than half of it is scrolled away: one of 300 at 0 goes when
    // scrollX exceeds 150. At the end, those that start before `end` are passed, and the rest fit
    // beside the pinned one unless a single column is left.
    const qreal wanted = std::clamp(m_scrollX, 0.0, end);
    qsizetype first = 0;
    while (first + 1 < places.size()) {
        const Place &place = places.at(first);
        // At the very end the last column is to be seen.
        const bool isPast = wanted > end - tolerance ? place.x < end - tolerance : place.x + place.width / 2 < wanted;
        if (!isPast)
            break;
        ++first;
    }
    return first;
}

void ColumnWidths::resize(int column, qreal width)
{
    if (column < 0 || column >= m_widths.size() || m_widths.at(column) == width)
        return;
    m_widths[column] = width;
    // Widths set by hand are the wanted ones now, so the first column has nothing to get back.
    m_given = 0;
    m_isTooWide = isTooWide();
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
    // Only after followRoom, which compares with the room before the change.
    m_settledWidth = m_availableWidth;

    if (m_titles->cells().size() == m_widths.size())
        return;
    emit initialWidthsWanted();
    const bool areFirst = m_widths.isEmpty();
    m_widths.clear();
    m_given = 0;
    for (const QQuickItem *title : m_titles->cells())
        m_widths += title->property("initialWidth").toReal();
    m_isTooWide = isTooWide();
    emit widthsChanged();
    if (!areFirst)
        reportLater();
}

// What people left to spare stays so, and what they made too wide does. Otherwise the first column takes what is over. In a
// narrower table the pinned one gives way first, then the first one. Beside a pinned one, others may be out of sight: then it
// gives way only if that brings them all back.
void ColumnWidths::followRoom()
{
    // The sum if the first column had given nothing. Take 200 + 300 in a room of 500, nothing
    // pinned and a low minWidth: at 450 the first gives 50 and is 150, at 480 it gives 20 and is
    // 180, and at 520 it gets all back plus 20, so 220.
    const qreal most = sum() + m_given;
    if (m_availableWidth > most - tolerance) {
        if (m_settledWidth < most + tolerance)
            setFirst(m_availableWidth - most, 0);
        m_isTooWide = false;
    } else if (!m_isTooWide) {
        const qreal least = m_titles->cells().isEmpty() ? 0 : m_titles->cells().first()->property("minWidth").toReal();
        const qreal missing = qMax(0.0, most - pinnedSpare() - m_availableWidth);
        const qreal spare = m_widths.first() + m_given - least;
        setFirst(0, hasPinned() && spare < missing ? 0 : qMin(spare, missing));
    }
    reportLater();
}

// Undoes what was given before, so `given` is counted from the full width and not added to the
// last.
void ColumnWidths::setFirst(qreal more, qreal given)
{
    m_widths.first() += m_given + more - given;
    m_given = given;
    emit widthsChanged();
}

qreal ColumnWidths::sum() const
{
    return std::accumulate(m_widths.cbegin(), m_widths.cend(), 0.0);
}

// Requests made before the queued call runs share one report, which carries the widths as they are
// by then.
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
