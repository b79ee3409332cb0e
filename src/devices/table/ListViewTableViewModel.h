#pragma once

#include "platform/window/Shared.h"

#include <QList>
#include <QObject>
#include <QQmlEngine>

class ListColumnsModel;
class StorageManager;

// How wide the device table's columns are, left to right.
class ListViewTableViewModel : public QObject, public Shared<ListViewTableViewModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QList<double> widths READ widths NOTIFY widthsChanged)
public:
    explicit ListViewTableViewModel(StorageManager &preferences);

    const QList<double> &widths() const { return m_widths; }
    // Takes over what the table was dragged to.
    Q_INVOKABLE void updateInitialColumnWidths(const QList<double> &widths);
    // Shares out the space when there are no widths yet. When a column comes or goes, the others stay as wide as they are,
    // and the names make room for it.
    Q_INVOKABLE void fit(ListColumnsModel *columns, double availableWidth);

    static QList<double> getInitialListViewSectionWidths(const ListColumnsModel &columns, double availableWidth);

signals:
    void widthsChanged();

private:
    void store(const QStringList &columns, const QList<double> &widths);

    StorageManager &m_preferences;
    QList<double> m_widths;
    // Whose they are.
    QStringList m_columns;
};
