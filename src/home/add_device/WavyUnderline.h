#pragma once

#include <QColor>
#include <QPointer>
#include <QQuickPaintedItem>

class QQuickTextEdit;

// Underlines the lines of a text as wrong. Qt Quick draws only straight lines itself.
class WavyUnderline : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QQuickItem *edit READ edit WRITE setEdit NOTIFY editChanged REQUIRED)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
public:
    using QQuickPaintedItem::QQuickPaintedItem;

    QQuickItem *edit() const;
    void setEdit(QQuickItem *edit);

    void paint(QPainter *painter) override;

signals:
    void editChanged();
    void colorChanged();

private:
    void follow();

    QPointer<QQuickTextEdit> m_edit;
    QColor m_color;
};
