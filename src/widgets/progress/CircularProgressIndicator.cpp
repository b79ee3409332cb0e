#include "CircularProgressIndicator.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

#include <QPainter>

using namespace std::chrono_literals;

namespace {

// In so many steps a turn looks smooth.
constexpr auto turnTime = 1100ms;
constexpr int steps = 18;

} // namespace

CircularProgressIndicator::CircularProgressIndicator(QQuickItem *parent)
    : QQuickPaintedItem(parent), m_clock(this, turnTime / steps, [this] { update(); })
{
    setSize(36);
    connect(this, &CircularProgressIndicator::looksChanged, this, [this] { update(); });
}

void CircularProgressIndicator::paint(QPainter *painter)
{
    constexpr int sixteenths = 16; // of a degree, in which QPainter counts
    constexpr int open = 100;
    const qreal turned = 360.0 * qreal(m_clock.milliseconds() % turnTime.count()) / turnTime.count();
    const qreal edge = m_strokeWidth / 2;
    const QColor color = m_color.isValid() ? m_color : OstrDazozevAppTheme::instance().colors()->primary;
    painter->setRenderHint(QPainter::Antialiasing);
    painter->setPen(QPen(color, m_strokeWidth, Qt::SolidLine, Qt::RoundCap));
    painter->drawArc(boundingRect().adjusted(edge, edge, -edge, -edge), qRound((90 - turned) * sixteenths),
                     -(360 - open) * sixteenths);
}
