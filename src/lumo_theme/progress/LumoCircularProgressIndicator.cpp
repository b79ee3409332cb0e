/*
 * Turns the time that a BusyClock measures into the ring's value, and takes the colours from the
 * theme, at once and after each change.
 */
#include "LumoCircularProgressIndicator.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

using namespace std::chrono_literals;

LumoCircularProgressIndicator::LumoCircularProgressIndicator(QQuickItem *parent)
    : LumoProgressRing(parent), m_clock(this, 50ms, [this] {
          constexpr int fillTime = 2000;
          const qreal filled = qreal(m_clock.milliseconds() % (2 * fillTime)) / fillTime;
          // At 3000 ms filled is 1.5, so the value is 0.5 and falling; at 4000 ms it is 0 again.
          setValue(filled > 1 ? 2 - filled : filled);
      })
{
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this,
            &LumoCircularProgressIndicator::showColors);
    showColors();
}

void LumoCircularProgressIndicator::showColors()
{
    const OstrDazozevColorScheme &colors = *OstrDazozevAppTheme::instance().colors();
    setColor(colors.primary);
    setTrackColor(colors.inversePrimary);
}
