/*
 * Turns a new list into row signals for views. follow() skips what is the same at both ends,
 * rearranges the rows between by removing, moving and inserting, then swaps the new items in and
 * announces those that differ; replace() only fits the number of rows before that last step. In
 * both, m_items must have as many rows as the new list before announceChanges() is called.
 */
#pragma once

#include <QAbstractListModel>
#include <QHash>
#include <QList>
#include <QString>

#include <algorithm>
#include <vector>

// Rows that belong to their items: a new list inserts, moves, changes and removes rows, so that whatever is open on one
// of them stays there. Items are told apart by a key; equal ones aren't announced.
template <typename Item> class KeyedListModel : public QAbstractListModel
{
public:
    using QAbstractListModel::QAbstractListModel;

    int rowCount(const QModelIndex &parent = {}) const override { return parent.isValid() ? 0 : int(m_items.size()); }
    const QList<Item> &items() const { return m_items; }

protected:
    // Should be unique within a list: where rearrange() meets two old rows with one key, it keeps
    // just the later, and a second new item with that key becomes a new row.
    virtual QString key(const Item &item) const = 0;

    void follow(const QList<Item> &items);
    // For a list that the user asked for, such as another page or another order: rows stay where they are and show
    // other items.
    void replace(const QList<Item> &items);
    // For what isn't the items' own, such as texts in another language.
    void announceAll(const QList<int> &roles)
    {
        if (!m_items.isEmpty())
            emit dataChanged(index(0), index(int(m_items.size()) - 1), roles);
    }

private:
    // Equal items need no keys, which saves building two strings.
    bool isSame(const Item &a, const Item &b) const { return a == b || key(a) == key(b); }
    void rearrange(const QList<Item> &items, qsizetype front, qsizetype oldEnd, qsizetype newEnd);
    void removeAllBut(const std::vector<bool> &kept, qsizetype front);
    void move(const std::vector<qsizetype> &order, const std::vector<bool> &kept, qsizetype front);
    void announceChanges(const QList<Item> &items);
    static std::vector<bool> longestAscending(const std::vector<qsizetype> &numbers);

    QList<Item> m_items;
};

template <typename Item> void KeyedListModel<Item>::follow(const QList<Item> &items)
{
    const qsizetype common = std::min(m_items.size(), items.size());
    qsizetype front = 0;
    while (front < common && isSame(m_items.at(front), items.at(front)))
        ++front;
    // Limited to what the front left over, or a row would count twice: from A A to A, front is 1
    // and back must stay 0.
    qsizetype back = 0;
    while (back < common - front && isSame(m_items.at(m_items.size() - 1 - back), items.at(items.size() - 1 - back)))
        ++back;
    rearrange(items, front, m_items.size() - back, items.size() - back);
    announceChanges(items);
}

template <typename Item> void KeyedListModel<Item>::replace(const QList<Item> &items)
{
    const qsizetype before = m_items.size();
    if (items.size() < before) {
        beginRemoveRows({}, int(items.size()), int(before) - 1);
        m_items.resize(items.size());
        endRemoveRows();
    } else if (items.size() > before) {
        beginInsertRows({}, int(before), int(items.size()) - 1);
        // Already the new items, so announceChanges() finds no difference in them.
        m_items.append(items.sliced(before));
        endInsertRows();
    }
    announceChanges(items);
}

template <typename Item> void KeyedListModel<Item>::announceChanges(const QList<Item> &items)
{
    // The new items are in place before the signals, as views read them on hearing one.
    const QList<Item> before = std::exchange(m_items, items);
    for (qsizetype i = 0; i < items.size(); ++i) {
        const qsizetype first = i;
        while (i < items.size() && !(before.at(i) == items.at(i)))
            ++i;
        if (i > first)
            emit dataChanged(index(int(first)), index(int(i) - 1));
    }
}

// Brings the rows from front up to oldEnd to the keys and order of the new items from front up to
// newEnd. Rows that stay keep their old content until announceChanges(). From A B C D to C A E:
// order is 2 0, B and D go, C moves ahead of A, and E is inserted at row 2.
template <typename Item>
void KeyedListModel<Item>::rearrange(const QList<Item> &items, qsizetype front, qsizetype oldEnd, qsizetype newEnd)
{
    QHash<QString, qsizetype> places;
    if (newEnd > front)
        places.reserve(oldEnd - front);
    for (qsizetype i = front; i < oldEnd && newEnd > front; ++i)
        places.insert(key(m_items.at(i)), i - front);

    // Of the rows that stay: where each new one comes from.
    std::vector<qsizetype> order;
    order.reserve(newEnd - front);
    std::vector<bool> kept(oldEnd - front);
    std::vector<bool> isNew(newEnd - front);
    for (qsizetype i = front; i < newEnd; ++i) {
        const auto place = places.constFind(key(items.at(i)));
        if (place == places.constEnd()) {
            isNew[i - front] = true;
            continue;
        }
        kept[*place] = true;
        order.push_back(*place);
        places.erase(place);
    }

    removeAllBut(kept, front);
    if (!std::is_sorted(order.begin(), order.end()))
        move(order, kept, front);
    // From the top down, so the rows above are final and an index in the new list is also the row
    // to insert at.
    for (qsizetype i = front; i < newEnd; ++i) {
        const qsizetype first = i;
        while (i < newEnd && isNew[i - front])
            ++i;
        if (i == first)
            continue;
        beginInsertRows({}, int(first), int(i) - 1);
        if (first == m_items.size()) {
            m_items.append(items.sliced(first, i - first));
        } else {
            m_items.insert(first, i - first, items.at(first));
            std::copy(items.begin() + first, items.begin() + i, m_items.begin() + first);
        }
        endInsertRows();
    }
}

template <typename Item> void KeyedListModel<Item>::removeAllBut(const std::vector<bool> &kept, qsizetype front)
{
    // From the end, so that a removal doesn't shift the rows still to be looked at. With kept 1 0
    // 0 1, rows 1 and 2 go in one signal.
    for (qsizetype end = qsizetype(kept.size()); end > 0; --end) {
        qsizetype first = end;
        while (first > 0 && !kept[first - 1])
            --first;
        if (first == end)
            continue;
        beginRemoveRows({}, int(front + first), int(front + end) - 1);
        m_items.remove(front + first, end - first);
        endRemoveRows();
        end = first + 1;
    }
}

// Moves as few rows as bring them into order.
template <typename Item>
void KeyedListModel<Item>::move(const std::vector<qsizetype> &order, const std::vector<bool> &kept, qsizetype front)
{
    const std::vector<bool> stays = longestAscending(order);
    // Old places in the order the rows have now, changed along with m_items so that a place can be
    // found again after moves.
    std::vector<qsizetype> rows;
    rows.reserve(order.size());
    for (size_t i = 0; i < kept.size(); ++i) {
        if (kept[i])
            rows.push_back(qsizetype(i));
    }
    for (size_t i = 0; i < order.size(); ++i) {
        if (stays[i])
            continue;
        // Behind the one that comes before it, which is in its place by now.
        const auto from = std::find(rows.begin(), rows.end(), order[i]);
        const auto to = i == 0 ? rows.begin() : std::find(rows.begin(), rows.end(), order[i - 1]) + 1;
        if (to == from)
            continue;
        const qsizetype fromRow = front + (from - rows.begin());
        const qsizetype toRow = front + (to - rows.begin());
        // Qt counts the target before the row is taken out, QList::move() after it: moving row 0
        // behind row 2 is 3 here and 2 there.
        beginMoveRows({}, int(fromRow), int(fromRow), {}, int(toRow));
        m_items.move(fromRow, toRow > fromRow ? toRow - 1 : toRow);
        if (to > from)
            std::rotate(from, from + 1, to);
        else
            std::rotate(to, from, from + 1);
        endMoveRows();
    }
}

// Marks a longest ascending run, not necessarily of neighbours: of 2 0 1 it marks 0 and 1, so only
// the row from place 2 has to move.
template <typename Item> std::vector<bool> KeyedListModel<Item>::longestAscending(const std::vector<qsizetype> &numbers)
{
    // ends[n]: where the lowest end of an ascending run of n + 1 numbers stands.
    std::vector<size_t> ends;
    std::vector<size_t> before(numbers.size());
    for (size_t i = 0; i < numbers.size(); ++i) {
        const auto end = std::lower_bound(ends.begin(), ends.end(), numbers[i],
                                          [&](size_t at, qsizetype number) { return numbers[at] < number; });
        // The number this one follows in its run; the first of a run points to itself.
        before[i] = end == ends.begin() ? i : *(end - 1);
        if (end == ends.end())
            ends.push_back(i);
        else
            *end = i;
    }
    std::vector<bool> chosen(numbers.size());
    size_t at = ends.empty() ? 0 : ends.back();
    for (size_t left = ends.size(); left > 0; --left, at = before[at])
        chosen[at] = true;
    return chosen;
}
