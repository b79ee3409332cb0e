#pragma once

#include <QColor>
#include <QPointer>
#include <QQuickPaintedItem>
#include <QQuickTextDocument>

// Underlines a text as wrong: it lies where the text's lines begin. Qt Quick draws only straight lines itself.
class WavyUnderline : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QQuickTextDocument *document READ document WRITE setDocument NOTIFY documentChanged REQUIRED)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
public:
    using QQuickPaintedItem::QQuickPaintedItem;

    QQuickTextDocument *document() const { return m_document; }
    void setDocument(QQuickTextDocument *document);

    void paint(QPainter *painter) override;

signals:
    void documentChanged();
    void colorChanged();

private:
    QPointer<QQuickTextDocument> m_document;
    QColor m_color;
};
