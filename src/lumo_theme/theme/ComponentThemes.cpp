/*
 * Turns the colours and text styles in force into the themes of the single components. build()
 * makes the design system's set, and copyWithTempSizes() returns a copy of it with the
 * application's changes. The theme runs both, in this order, at each step of a change between
 * light and dark, so the results hold finished colours and must be built again when the palette
 * moves. The buttons in both start from plainButton(), and the overlays are worked out later, when
 * a component asks for one.
 */
#include "ComponentThemes.h"

#include "ColorsSchemeExt.h"
#include "OstrDazozevColorScheme.h"

#include "lumo_theme/text/TextTheme.h"

namespace {

// Alpha bytes out of 255: 0x1A is 26, about 10 percent, and 0x14 is 20, about 8 percent.
constexpr int focusAlpha = 0x1A;
constexpr int hoverAlpha = 0x14;
constexpr int disabledBackgroundAlpha = 0x1A;
// 97 of 255, about 38 percent.
constexpr int disabledForegroundAlpha = 0x61;

// Shared by buttons and the search bar, so that both react alike.
QColor overlayOf(const QColor &base, bool focused, bool hovered, bool pressed)
{
    // An invalid base is how a theme switches its overlay off, as the application's text button
    // does.
    if (!base.isValid())
        return Qt::transparent;
    // Tested before the others, so a button that is focused and hovered gets 0x1A, not the sum of
    // both.
    if (focused)
        return withAlpha(base, focusAlpha);
    // Hovered and pressed look the same.
    return hovered || pressed ? withAlpha(base, hoverAlpha) : QColor(Qt::transparent);
}

// What every button has unless its own theme says otherwise.
ButtonTheme plainButton(const OstrDazozevColorScheme &colors, const TextTheme &text)
{
    // The backgrounds and the outline stay transparent, and the measures keep the defaults of
    // ButtonTheme. Each kind of button then sets only what differs.
    ButtonTheme button;
    button.foreground = colors.primary;
    button.disabledForeground = withAlpha(colors.onSurface, disabledForegroundAlpha);
    button.selectedForeground = colors.primary;
    button.iconColor = colors.primary;
    button.textStyle = text.labelLarge;
    button.overlayBase = colors.primary;
    return button;
}

} // namespace

// Takes its own copy, so the palette's colour isn't touched.
QColor withAlpha(QColor color, int alpha)
{
    // Replaces the alpha and doesn't multiply it: a half transparent colour given 0x1A ends at
    // 0x1A too.
    color.setAlpha(alpha);
    return color;
}

QColor ButtonTheme::overlay(bool focused, bool hovered, bool pressed) const
{
    return overlayOf(overlayBase, focused, hovered, pressed);
}

QColor SearchBarTheme::overlay(bool focused, bool hovered, bool pressed) const
{
    // There is no separate base here: the overlay follows the colour of the text.
    return overlayOf(textColor, focused, hovered, pressed);
}

// copyWithTempSizes() replaces the elevated, the text and the menu button whole, and the outlines of fields and of the
// segmented button: the program's are changed there.
ThemeData ThemeData::build(const OstrDazozevColorScheme &colors, const ColorsSchemeExt &extra, const TextTheme &text)
{
    // Whatever isn't set below keeps the default from the header, such as the radius of dialogs
    // and the width of outlines.
    ThemeData theme;
    const QColor disabledBackground = withAlpha(colors.onSurface, disabledBackgroundAlpha);

    theme.elevatedButton = plainButton(colors, text);
    theme.elevatedButton.background = colors.surfaceContainerLow;
    theme.elevatedButton.disabledBackground = disabledBackground;

    theme.filledButton = plainButton(colors, text);
    theme.filledButton.background = colors.primary;
    theme.filledButton.disabledBackground = disabledBackground;
    // The label lies on the primary colour here, so the primary foreground of plainButton() would
    // vanish. The icon and the overlay change for the same reason.
    theme.filledButton.foreground = colors.onPrimary;
    theme.filledButton.iconColor = colors.onPrimary;
    theme.filledButton.overlayBase = colors.onPrimary;

    theme.outlinedButton = plainButton(colors, text);
    theme.outlinedButton.disabledBackground = disabledBackground;
    theme.outlinedButton.foreground = colors.onSurfaceVariant;
    theme.outlinedButton.iconColor = colors.onSurfaceVariant;
    theme.outlinedButton.overlayBase = colors.onSurfaceVariant;
    theme.outlinedButton.outline = colors.outlineVariant;

    theme.textButton = plainButton(colors, text);
    theme.textButton.horizontalPadding = 12;

    theme.menuButton = plainButton(colors, text);
    theme.menuButton.background = colors.surfaceContainerLowest;
    theme.menuButton.selectedBackground = colors.secondaryContainer;
    theme.menuButton.foreground = colors.onSurface;
    theme.menuButton.selectedForeground = colors.onSecondaryContainer;
    theme.menuButton.iconColor = colors.onSurfaceVariant;
    theme.menuButton.overlayBase = colors.onSurface;
    theme.menuButton.textStyle = text.bodyLarge;
    theme.menuButton.horizontalPadding = 12;
    theme.menuButton.radius = 0;

    theme.segmentedButton = plainButton(colors, text);
    theme.segmentedButton.foreground = colors.onSurface;
    theme.segmentedButton.selectedBackground = colors.secondaryContainer;
    theme.segmentedButton.selectedForeground = colors.onSecondaryContainer;
    theme.segmentedButton.iconColor = colors.onSurface;
    theme.segmentedButton.outline = colors.outline;
    theme.segmentedButton.overlayBase = colors.onSurface;

    // Filled by position, in the order in which AppBarTheme declares its members: surface tint,
    // icon, action icons. Reordering those would swap colours without an error.
    theme.appBar = {colors.surfaceContainer, colors.onSurface, colors.onSurfaceVariant};

    theme.chip.selectedBackground = colors.secondaryContainer;
    theme.chip.outline = colors.outlineVariant;
    theme.chip.foreground = colors.onSurfaceVariant;
    theme.chip.iconColor = colors.primary;
    theme.chip.textStyle = text.labelLarge;

    theme.dialog.background = colors.surfaceContainerLowest;
    theme.dialog.titleStyle = text.headlineSmall;
    theme.dialog.titleColor = colors.onSurface;
    theme.dialog.contentStyle = text.bodyMedium;
    theme.dialog.contentColor = colors.onSurfaceVariant;

    theme.listTile = {colors.secondaryContainer, colors.onSecondaryContainer};

    theme.searchBar.background = colors.surfaceContainerHigh;
    theme.searchBar.textColor = colors.onSurface;
    // The one value that comes from the product's extra colours.
    theme.searchBar.hintColor = extra.hintText;
    theme.searchBar.textStyle = text.bodyLarge;

    theme.tabBar.indicator = colors.primary;
    theme.tabBar.divider = colors.outlineVariant;
    theme.tabBar.labelColor = colors.primary;
    theme.tabBar.unselectedLabelColor = colors.onSurfaceVariant;

    theme.tooltip.background = colors.inverseSurface;
    theme.tooltip.foreground = colors.onInverseSurface;
    theme.tooltip.textStyle = text.bodySmall;

    theme.input.outline = colors.outline;

    theme.bottomSheetBackground = colors.surfaceContainerLowest;
    // 41 of 255, about 16 percent of the outline colour.
    theme.dividerColor = withAlpha(colors.outline, 0x29);
    // The track of a switch that is on has the primary colour, so its thumb only lets a little of that through.
    theme.hoveredSwitchThumb = withAlpha(colors.onPrimary, 0xCC);

    // Each elevation has two shadows: a wide, faint one at about 10 percent and a close, stronger
    // one at about 32 percent.
    const QColor wide = withAlpha(colors.shadow, 0x1A);
    const QColor close = withAlpha(colors.shadow, 0x52);
    // The numbers are offset, blur and spread. From the first entry to the second only the wide
    // shadow grows, from a blur of 3 to 6 and a spread of 1 to 2.
    theme.elevation[0] = {colors.surfaceContainerLow, {{wide, {0, 1}, 3, 1}, {close, {0, 1}, 2, 0}}};
    theme.elevation[1] = {colors.surfaceContainer, {{wide, {0, 2}, 6, 2}, {close, {0, 1}, 2, 0}}};
    return theme;
}

ThemeData ThemeData::copyWithTempSizes(const OstrDazozevColorScheme &colors, const TextTheme &text) const
{
    // Works on a copy, so the set from build() stays whole. Components that aren't named below
    // pass through unchanged.
    ThemeData theme = *this;
    theme.dialog.background = colors.surfaceContainerLowest;

    // Starts afresh from plainButton(): nothing that build() set for this button survives, so its
    // colours have to be given again. The minimum size stays 64 by 40.
    theme.elevatedButton = plainButton(colors, text);
    theme.elevatedButton.background = colors.surfaceContainerLow;
    // 31 of 255, about 12 percent, where build() uses about 10.
    theme.elevatedButton.disabledBackground = withAlpha(colors.onSurface, 0x1F);
    theme.elevatedButton.elevation = 1;
    theme.elevatedButton.horizontalPadding = 0;
    theme.elevatedButton.verticalPadding = 15;
    theme.elevatedButton.radius = 4;

    theme.textButton = plainButton(colors, text);
    // Invalid on purpose: overlay() then returns transparent for focus, hover and press alike.
    theme.textButton.overlayBase = QColor();
    theme.textButton.horizontalPadding = 0;
    theme.textButton.verticalPadding = 15;
    theme.textButton.radius = 4;

    // Being replaced whole, the menu button loses the background, the selected background and the
    // bodyLarge text of build(). It is transparent, selected or not, and its text is labelLarge.
    theme.menuButton = plainButton(colors, text);
    theme.menuButton.foreground = colors.onSurface;
    theme.menuButton.selectedForeground = colors.onSurface;
    theme.menuButton.iconColor = colors.onSurfaceVariant;
    theme.menuButton.overlayBase = colors.onSurface;
    theme.menuButton.horizontalPadding = 12;
    theme.menuButton.minimumWidth = 27;
    theme.menuButton.minimumHeight = 27;
    theme.menuButton.iconSize = 14;
    theme.menuButton.radius = 0;

    // Changed in place, unlike the three buttons above, so the colours and the text style of
    // build() remain.
    theme.segmentedButton.outline = Qt::transparent;
    theme.segmentedButton.radius = 4;
    theme.segmentedButton.iconSize = 18;

    // The same black in light and dark mode, since it doesn't come from the palette.
    theme.input.outline = Qt::black;
    return theme;
}
