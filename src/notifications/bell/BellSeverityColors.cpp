#include "BellSeverityColors.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

BellSeverityColors::BellSeverityColors(QObject *parent) : QObject(parent)
{
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, &BellSeverityColors::changed);
}

QVariantList BellSeverityColors::container() const
{
    QVariantList colors = onContainer();
    for (QVariant &color : colors)
        color = OstrDazozevAppTheme::instance().alpha(color.value<QColor>(), 26);
    return colors;
}

QVariantList BellSeverityColors::onContainer() const
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    return {theme.colors()->primaryContainer, theme.colorExt()->orange, theme.colorExt()->red};
}
