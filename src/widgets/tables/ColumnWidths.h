#pragma once

#include <QList>
#include <QObject>
#include <QVariantList>

#include <QtQml/qqmlregistration.h>

// How wide the columns of a table are. People change them by hand; the first column takes what is over when the table's
// room changes.
class ColumnWidths : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // Each with its `width` at first, its `minWidth` and its `maxWidth`.
    Q_PROPERTY(QVariantList columns READ columns WRITE setColumns NOTIFY columnsChanged)
    Q_PROPERTY(qreal availableWidth READ availableWidth WRITE setAvailableWidth NOTIFY availableWidthChanged)
    Q_PROPERTY(QList<qreal> widths READ widths NOTIFY widthsChanged)
    Q_PROPERTY(qreal tableWidth READ tableWidth NOTIFY widthsChanged)
public:
    using QObject::QObject;

    const QVariantList &columns() const { return m_columns; }
    void setColumns(const QVariantList &columns);
    qreal availableWidth() const { return m_availableWidth; }
    void setAvailableWidth(qreal width);
    const QList<qreal> &widths() const { return m_widths; }
    // Never less than there is room for.
    qreal tableWidth() const;

    // By hand.
    Q_INVOKABLE void resize(int column, qreal width);

signals:
    void columnsChanged();
    void availableWidthChanged();
    void widthsChanged();
    // The columns or the room changed, and the widths with them. It comes once for all changes made together.
    void adapted();

private:
    qreal sum() const;
    void tellLater();

    QVariantList m_columns;
    qreal m_availableWidth = 0;
    QList<qreal> m_widths;
    bool m_tells = false;
};
