/*
 * Dresses the plain icon button in the theme's primary colours, and takes them again whenever the
 * theme changes, since the setters store colours and not where they came from.
 */
#include "LumoRoundFilledIconButton.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

LumoRoundFilledIconButton::LumoRoundFilledIconButton(QQuickItem *parent) : LumoIconButton(parent)
{
    // Half of the button's 32, which makes it a circle.
    setRadius(16);
    takeColors();
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this,
            &LumoRoundFilledIconButton::takeColors);
}

void LumoRoundFilledIconButton::takeColors()
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    setIconColor(theme.colors()->onPrimary);
    setBackgroundColor(theme.colors()->primary);
    setDisabledBackgroundColor(theme.alpha(theme.colors()->onSurface, 0x1A));
}
