#include "CircularProgressIndicator.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

#include <QPainter>

CircularProgressIndicator::CircularProgressIndicator(QQuickItem *parent) : QQuickPaintedItem(parent)
{
    setSize(36);
    m_turn.setStartValue(0.0);
    m_turn.setEndValue(360.0);
    m_turn.setDuration(1100);
    m_turn.setLoopCount(-1);
    connect(&m_turn, &QVariantAnimation::valueChanged, this, [this] { update(); });
    connect(this, &CircularProgressIndicator::looksChanged, this, [this] { update(); });
}

void CircularProgressIndicator::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickPaintedItem::itemChange(change, data);
    if (change != ItemVisibleHasChanged && change != ItemSceneChange)
        return;
    if (isVisible() && window())
        m_turn.start();
    else
        m_turn.stop();
}

void CircularProgressIndicator::paint(QPainter *painter)
{
    constexpr int sixteenths = 16; // of a degree, in which QPainter counts
    constexpr int open = 100;
    const qreal edge = m_strokeWidth / 2;
    const QColor color = m_color.isValid() ? m_color : OstrDazozevAppTheme::instance().colors()->primary;
    painter->setRenderHint(QPainter::Antialiasing);
    painter->setPen(QPen(color, m_strokeWidth, Qt::SolidLine, Qt::RoundCap));
    painter->drawArc(boundingRect().adjusted(edge, edge, -edge, -edge),
                     qRound((90 - m_turn.currentValue().toReal()) * sixteenths), -(360 - open) * sixteenths);
}
