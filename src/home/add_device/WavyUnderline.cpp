#include "WavyUnderline.h"

#include <QPainter>
#include <QPainterPath>
#include <QTextBlock>
#include <QTextDocument>
#include <QTextLayout>

namespace {

QPainterPath wave(const QRectF &line)
{
    constexpr qreal length = 6;
    const qreal y = line.bottom();
    QPainterPath path(line.bottomLeft());
    bool isUp = true;
    for (qreal x = line.left(); x < line.right(); x += length / 2, isUp = !isUp)
        path.quadTo(x + length / 4, y + (isUp ? -3 : 3), x + length / 2, y);
    return path;
}

} // namespace

void WavyUnderline::setDocument(QQuickTextDocument *document)
{
    m_document = document;
    connect(document->textDocument(), &QTextDocument::contentsChanged, this, [this] { update(); });
    emit documentChanged();
}

void WavyUnderline::paint(QPainter *painter)
{
    if (!m_document)
        return;
    painter->setRenderHint(QPainter::Antialiasing);
    painter->setPen(QPen(m_color, 1.5));
    const QTextDocument &text = *m_document->textDocument();
    for (QTextBlock block = text.begin(); block.isValid(); block = block.next()) {
        const QTextLayout &layout = *block.layout();
        for (int i = 0; i < layout.lineCount(); ++i)
            painter->drawPath(wave(layout.lineAt(i).naturalTextRect().translated(layout.position())));
    }
}
