/*
 * Holds a list of transfers in the order they were added, with at most one row selected. Progress
 * reports find their transfer by id, or add it when it is new, and change the stored values at
 * once, while views hear of them in batches through a timer. Transfers leave by id or by
 * selection, both through takeAt(), which keeps rows, totals and selection in step.
 */
#include "TransferView.h"

#include "FileData.h"

#include "shell/base/Formats.h"

#include <cmath>
#include <limits>
#include <numeric>

using namespace std::chrono_literals;

namespace {

// More than all, if the host says so, but a number.
int percent(const Transfer &transfer)
{
    // An empty file, or a size not known, would otherwise divide by zero.
    if (transfer.size <= 0)
        return 0;
    // Rounded up, so 1 byte of 1000 already shows 1, and 999 of 1000 show 100. If 150 of 100 are
    // reported, it is 150. The limits come before the cast, because a double that doesn't fit an
    // int has no defined result.
    const double done = std::ceil(double(transfer.bytesDone) / double(transfer.size) * 100);
    return int(std::clamp(done, 0.0, double(std::numeric_limits<int>::max())));
}

} // namespace

TransferView::TransferView()
{
    m_progress.setSingleShot(true);
    m_progress.setInterval(100ms);
    connect(&m_progress, &QTimer::timeout, this, &TransferView::announceProgress);
}

QVariant TransferView::data(const QModelIndex &index, int role) const
{
    if (!checkIndex(index, CheckIndexOption::IndexIsValid))
        return {};
    const Transfer &transfer = m_transfers.at(index.row());
    switch (role) {
    case Name:
        return transfer.name;
    case Extension:
        return fileExtension(transfer.name);
    case IsDirectory:
        return transfer.isDirectory();
    case Size:
        return transfer.size;
    case BytesDone:
        return transfer.bytesDone;
    case Percent:
        return percent(transfer);
    case Time:
        return transfer.time.toString(fileManagerTimestampFormat);
    case Status:
        return transfer.status;
    case IsSelected:
        return m_selected == index;
    }
    return {};
}

QHash<int, QByteArray> TransferView::roleNames() const
{
    return {{Name, "name"}, {Extension, "extension"}, {IsDirectory, "isDirectory"},
            {Size, "size"}, {BytesDone, "bytesDone"}, {Percent, "percent"},
            {Time, "time"}, {Status, "status"},       {IsSelected, "isSelected"}};
}

// A double, since whole numbers may not hold the sum.
double TransferView::totalSize() const
{
    return std::accumulate(m_transfers.begin(), m_transfers.end(), 0.0,
                           [](double sum, const Transfer &transfer) { return sum + double(transfer.size); });
}

void TransferView::add(const Transfer &transfer)
{
    // The new row's number is the count before appending, and Qt has to be told before the list
    // changes.
    beginInsertRows({}, count(), count());
    m_transfers.append(transfer);
    endInsertRows();
    emit totalsChanged();
}

void TransferView::showProgress(const TransferId &id, const QString &name, qint64 size, qint64 bytesDone)
{
    const auto transfer =
        std::find_if(m_transfers.begin(), m_transfers.end(), [&](const Transfer &it) { return it.id == id; });
    if (transfer == m_transfers.end()) {
        add({id, name, size, bytesDone, QDateTime::currentDateTime(), FileTransferStatus::IsPending});
        return;
    }
    transfer->bytesDone = bytesDone;
    if (transfer->size != size) {
        transfer->size = size;
        transfer->status = FileTransferStatus::InProgress;
    }
    // A running timer is left alone. Starting it anew at each report would put the announcement
    // off for as long as reports come faster than every 100 ms.
    if (!m_progress.isActive())
        m_progress.start();
}

void TransferView::announceProgress()
{
    // The last transfer may have been taken out while the timer ran.
    if (m_transfers.isEmpty())
        return;
    // Covers all rows, since it isn't noted which of them had reports in the meantime.
    emit dataChanged(index(0), index(count() - 1), {Size, BytesDone, Percent, Status});
    emit totalsChanged();
}

std::optional<Transfer> TransferView::take(const TransferId &id)
{
    for (int row = 0; row < count(); ++row) {
        if (m_transfers.at(row).id == id)
            return takeAt(row);
    }
    return {};
}

Transfer TransferView::takeAt(int row)
{
    // Removing the selected row ends the selection without select() being called, so the state
    // before is kept to tell whether that has to be announced.
    const bool hadSelection = hasSelection();
    beginRemoveRows({}, row, row);
    const Transfer transfer = m_transfers.takeAt(row);
    endRemoveRows();
    emit totalsChanged();
    if (hadSelection && !hasSelection())
        emit selectionChanged();
    return transfer;
}

void TransferView::press(int row)
{
    const QModelIndex pressed = index(row);
    // A second press on the selected row lets go of it; an invalid index stands for no selection.
    select(m_selected == pressed ? QModelIndex() : pressed);
}

void TransferView::select(const QModelIndex &row)
{
    // The new selection is in place before any signal, so data() already answers by it when the
    // old and the new row are redrawn.
    const QPersistentModelIndex before = std::exchange(m_selected, row);
    for (const QModelIndex &changed : {QModelIndex(before), row}) {
        if (changed.isValid())
            emit dataChanged(changed, changed, {IsSelected});
    }
    emit selectionChanged();
}

const Transfer *TransferView::selected() const
{
    // Points into the list, so it must not be kept across adding or removing a transfer.
    return hasSelection() ? &m_transfers.at(m_selected.row()) : nullptr;
}

void TransferView::removeSelected()
{
    if (hasSelection())
        takeAt(m_selected.row());
}
