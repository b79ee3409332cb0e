#include "LumoMorphingProgressIndicator.h"

#include "MorphingShapes.h"
#include "MotionSetting.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

#include <QPainter>

#include <cmath>
#include <numeric>

using namespace std::chrono_literals;

namespace {

constexpr int stepTime = 650;
constexpr int turnTime = 4666;
// After that both the shapes and the turns come out even, so that starting again isn't seen.
constexpr int evenTime = std::lcm(stepTime * 4 * 7, turnTime);

// A spring with a damping ratio of 0.6, let go at 0 and drawn to 1.
qreal spring(qreal seconds)
{
    constexpr qreal decay = 8.48528137423857;
    constexpr qreal frequency = 11.313708498984761;
    // From here on it stays within a tenth of where it ends.
    static const qreal end = std::log(12.5) / decay;
    if (seconds >= end)
        return 1;
    return 1 - std::exp(-decay * seconds) * (std::cos(frequency * seconds) + 0.75 * std::sin(frequency * seconds));
}

} // namespace

LumoMorphingProgressIndicator::Frame LumoMorphingProgressIndicator::frameAt(int milliseconds)
{
    const int step = milliseconds / stepTime;
    const qreal share = spring((milliseconds - stepTime * step) / 1000.0);
    return {step, share, 90 * (step + 1) + 90 * share + 360.0 * (milliseconds % turnTime) / turnTime};
}

LumoMorphingProgressIndicator::LumoMorphingProgressIndicator(QQuickItem *parent)
    : QQuickPaintedItem(parent), m_clock(this, 33ms, [this] { update(); })
{
    setSize(48);
    setAntialiasing(true);
    const auto follow = [this] { m_clock.setAllowed(MotionSetting::instance().isAllowed()); };
    connect(&MotionSetting::instance(), &MotionSetting::changed, this, follow);
    follow();
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, [this] { update(); });
}

void LumoMorphingProgressIndicator::paint(QPainter *painter)
{
    const auto &shapes = MorphingShapes::shapes();
    const Frame frame = frameAt(int(m_clock.milliseconds() % evenTime));
    const QPainterPath shape =
        MorphingShapes::morph(shapes.at(frame.step % shapes.size()), shapes.at((frame.step + 1) % shapes.size()),
                              frame.share, qMin(width(), height()) * 38 / 48);
    painter->setRenderHint(QPainter::Antialiasing);
    painter->translate(width() / 2, height() / 2);
    painter->rotate(frame.rotation);
    painter->translate(-shape.boundingRect().center());
    painter->fillPath(shape, OstrDazozevAppTheme::instance().colors()->primary);
}
