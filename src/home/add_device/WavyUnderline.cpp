#include "WavyUnderline.h"

#include <QPainter>
#include <QPainterPath>

#include <private/qquicktextedit_p.h>

namespace {

// More than this can't be seen at once.
constexpr int mostCharacters = 4000;

QPainterPath wave(const QLineF &line)
{
    constexpr qreal length = 6;
    QPainterPath path(line.p1());
    bool isUp = true;
    for (qreal x = line.x1(); x < line.x2(); x += length / 2, isUp = !isUp)
        path.quadTo(x + length / 4, line.y1() + (isUp ? -3 : 3), x + length / 2, line.y1());
    return path;
}

} // namespace

QQuickItem *WavyUnderline::edit() const
{
    return m_edit;
}

void WavyUnderline::setEdit(QQuickItem *edit)
{
    m_edit = qobject_cast<QQuickTextEdit *>(edit);
    if (m_edit) {
        setParentItem(m_edit);
        connect(m_edit, &QQuickTextEdit::contentSizeChanged, this, &WavyUnderline::follow);
        connect(m_edit, &QQuickTextEdit::textChanged, this, &WavyUnderline::follow);
        connect(m_edit, &QQuickItem::widthChanged, this, &WavyUnderline::follow);
        connect(m_edit, &QQuickItem::heightChanged, this, &WavyUnderline::follow);
        follow();
    }
    emit editChanged();
}

void WavyUnderline::follow()
{
    setSize(m_edit->size());
    update();
}

void WavyUnderline::paint(QPainter *painter)
{
    if (!m_edit)
        return;
    painter->setRenderHint(QPainter::Antialiasing);
    painter->setPen(QPen(m_color, 1.5));
    const int end = std::min(m_edit->length(), mostCharacters);
    QRectF first = m_edit->positionToRectangle(0);
    QRectF last = first;
    for (int position = 1; position <= end; ++position) {
        const QRectF next = m_edit->positionToRectangle(position);
        if (next.top() > last.top()) {
            painter->drawPath(wave({first.bottomLeft(), last.bottomLeft()}));
            first = next;
        }
        last = next;
    }
    painter->drawPath(wave({first.bottomLeft(), last.bottomLeft()}));
}
