#pragma once

#include <QList>
#include <QPointer>
#include <QQuickItem>

#include <QtQml/qqmlregistration.h>

#include <optional>

class TableCells;

// How wide the columns of a table are. Each starts as its title says. After that people change them by hand, and the
// first one takes what is over when the table's room changes. The owner is told the widths, to keep them.
//
// One column may be `pinned`, such as that of a row's buttons. Where the columns don't fit, it stands at the table's end, and
// the others go past it one by one: each is seen whole or not at all.
//
// It is an item, as it adapts to changes once a frame.
class ColumnWidths : public QQuickItem
{
    Q_OBJECT
    Q_MOC_INCLUDE("TableCells.h")
    QML_ELEMENT
    // The row of ColumnWidgets.
    Q_PROPERTY(TableCells *titles READ titles WRITE setTitles NOTIFY titlesChanged)
    Q_PROPERTY(qreal availableWidth READ availableWidth WRITE setAvailableWidth NOTIFY availableWidthChanged)
    Q_PROPERTY(QList<qreal> widths READ widths NOTIFY widthsChanged)
    // How far the table has been scrolled.
    Q_PROPERTY(qreal scrollX READ scrollX WRITE setScrollX NOTIFY scrollXChanged)
    // Never less than there is room for.
    Q_PROPERTY(qreal tableWidth READ tableWidth NOTIFY widthsChanged)
    Q_PROPERTY(bool notifyWhileDragging MEMBER m_notifyWhileDragging NOTIFY notifyWhileDraggingChanged)
public:
    using QQuickItem::QQuickItem;

    TableCells *titles() const;
    void setTitles(TableCells *titles);
    qreal availableWidth() const { return m_availableWidth; }
    void setAvailableWidth(qreal width);
    const QList<qreal> &widths() const { return m_widths; }
    qreal tableWidth() const;
    qreal scrollX() const { return m_scrollX; }
    void setScrollX(qreal x);

    struct Place
    {
        qreal x = 0;
        qreal width = 0;
        bool isShown = true;
    };
    // Where the columns stand.
    QList<Place> places() const;
    bool hasPinned() const { return pinned() >= 0; }

    // By hand.
    Q_INVOKABLE void resize(int column, qreal width);
    Q_INVOKABLE void endResizing() { emit reported(m_widths); }

signals:
    void titlesChanged();
    void availableWidthChanged();
    void widthsChanged();
    void scrollXChanged();
    void notifyWhileDraggingChanged();
    // The titles are about to be asked for their `initialWidth`: the moment to work it out.
    void initialWidthsWanted();
    // For the owner to keep: after a drag, during it if wanted, and once after all that changed in one frame.
    void reported(const QList<qreal> &widths);

protected:
    void updatePolish() override;

private:
    void followRoom();
    void setFirst(qreal more, qreal given);
    bool isTooWide() const { return sum() - pinnedSpare() > m_availableWidth; }
    qreal sum() const;
    int pinned() const;
    // How wide the pinned column is now: it gives way first.
    qreal pinnedWidth() const;
    // How much it can give.
    qreal pinnedSpare() const;
    qsizetype firstInSight(const QList<Place> &places, qreal end) const;
    void reportLater();

    QPointer<TableCells> m_titles;
    QList<qreal> m_widths;
    qreal m_availableWidth = 0;
    qreal m_scrollX = 0;
    // Asked for by every row, so looked up once.
    mutable std::optional<int> m_pinned;
    // The room that the widths were made for.
    qreal m_settledWidth = 0;
    // What the first column has given up for the others, and gets back.
    qreal m_given = 0;
    // As people want them.
    bool m_isTooWide = false;
    bool m_notifyWhileDragging = false;
    bool m_willReport = false;
};
