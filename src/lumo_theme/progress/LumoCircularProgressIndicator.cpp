#include "LumoCircularProgressIndicator.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

LumoCircularProgressIndicator::LumoCircularProgressIndicator(QQuickItem *parent) : LumoProgressRing(parent)
{
    m_beat.setDuration(4000);
    m_beat.setKeyValues({{0, 0.0}, {0.5, 1.0}, {1, 0.0}});
    m_beat.setLoopCount(-1);
    connect(&m_beat, &QVariantAnimation::valueChanged, this,
            [this](const QVariant &value) { setValue(value.toReal()); });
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

// It moves only while somebody can see it.
void LumoCircularProgressIndicator::itemChange(ItemChange change, const ItemChangeData &data)
{
    if (change == ItemVisibleHasChanged || change == ItemSceneChange) {
        if (isVisible() && window())
            m_beat.start();
        else
            m_beat.stop();
    }
    LumoProgressRing::itemChange(change, data);
}
