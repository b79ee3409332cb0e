#pragma once

#include "ListDisplayOptions.h"

#include "shell/base/KeyedListModel.h"

#include <QtQml/qqmlregistration.h>

struct ListColumn
{
    ListDisplayOptions::Value option = ListDisplayOptions::Name;
    // The user wants to see it.
    bool isSelected = true;
    // It has a meaning for the account and the devices that are shown.
    bool isOffered = true;

    friend bool operator==(const ListColumn &, const ListColumn &) = default;
};

// Columns of the device table, left to right.
class ListColumnsModel : public KeyedListModel<ListColumn>
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(int count READ count NOTIFY countChanged)
public:
    enum Role {
        OptionRole = Qt::UserRole,
        // For automation keys.
        NameRole,
        TitleRole,
        IsSelectedRole,
        IsOfferedRole,
        MinimumWidthRole,
        MaximumWidthRole,
    };

    explicit ListColumnsModel(QObject *parent = nullptr);

    int count() const { return rowCount(); }
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;
    void setColumns(const QList<ListColumn> &columns);

    static double minimumWidth(ListDisplayOptions::Value option);

signals:
    void countChanged();

protected:
    QString key(const ListColumn &column) const override { return QString::number(column.option); }
};
