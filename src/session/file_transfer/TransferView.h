#pragma once

#include "Transfer.h"

#include <QAbstractListModel>
#include <QTimer>

#include <optional>

// A list of transfers: those that are waiting or running, or those that have ended. One row can be selected, and stays so
// while others come and go.
class TransferView : public QAbstractListModel
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The FileManagerModel has them")
    Q_PROPERTY(int count READ count NOTIFY totalsChanged)
    Q_PROPERTY(double totalSize READ totalSize NOTIFY totalsChanged)
    Q_PROPERTY(bool hasSelection READ hasSelection NOTIFY selectionChanged)
public:
    enum Role { Name = Qt::UserRole, Extension, IsDirectory, Size, BytesDone, Percent, Time, Status, IsSelected };

    TransferView();

    int rowCount(const QModelIndex &parent = {}) const override { return parent.isValid() ? 0 : count(); }
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

    int count() const { return int(m_transfers.size()); }
    double totalSize() const;
    const QList<Transfer> &transfers() const { return m_transfers; }

    void add(const Transfer &transfer);
    // Of one that is new here too.
    void showProgress(const TransferId &id, const QString &name, qint64 size, qint64 bytesDone);
    std::optional<Transfer> take(const TransferId &id);

    // Selects the row, or lets go of it when it's the selected one.
    Q_INVOKABLE void press(int row);
    void clearSelection() { select({}); }
    bool hasSelection() const { return m_selected.isValid(); }
    const Transfer *selected() const;
    Q_INVOKABLE void removeSelected();

signals:
    void totalsChanged();
    void selectionChanged();

private:
    Transfer takeAt(int row);
    void select(const QModelIndex &row);
    void announceProgress();

    QList<Transfer> m_transfers;
    QPersistentModelIndex m_selected;
    // Hundreds of transfers tell of their progress many times a second, people read it a few times.
    QTimer m_progress;
};
