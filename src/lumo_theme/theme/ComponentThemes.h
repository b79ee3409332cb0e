/*
 * Describes the look of each component as a small value that QML can read, and gathers them all in
 * ThemeData. The classes hold colours, text styles and measures, with almost no logic: only
 * buttons and the search bar work something out, the overlay for their present state. Measures
 * mostly come from the defaults here, while colours are filled in by ThemeData::build() and then
 * partly replaced by copyWithTempSizes(). A colour without a default is invalid until then.
 */
#pragma once

#include "lumo_theme/text/LumoTextStyle.h"

#include <QColor>
#include <QList>
#include <QObject>
#include <QPointF>

#include <QtQml/qqmlregistration.h>

// Named only in references here, so users of this header needn't include the palettes and the text
// scale.
class ColorsSchemeExt;
class OstrDazozevColorScheme;
class TextTheme;

// What the components read of the theme. All measures are logical pixels.

class ButtonTheme
{
    // A new member needs a property here too, or QML can't see it. One that differs between kinds
    // of button is set in build(), and again in copyWithTempSizes() for those replaced there.
    Q_GADGET
    QML_VALUE_TYPE(lumoButtonTheme)
    Q_PROPERTY(QColor background MEMBER background)
    Q_PROPERTY(QColor disabledBackground MEMBER disabledBackground)
    Q_PROPERTY(QColor selectedBackground MEMBER selectedBackground)
    Q_PROPERTY(QColor foreground MEMBER foreground)
    Q_PROPERTY(QColor disabledForeground MEMBER disabledForeground)
    Q_PROPERTY(QColor selectedForeground MEMBER selectedForeground)
    Q_PROPERTY(QColor iconColor MEMBER iconColor)
    Q_PROPERTY(QColor outline MEMBER outline)
    Q_PROPERTY(LumoTextStyle textStyle MEMBER textStyle)
    Q_PROPERTY(qreal horizontalPadding MEMBER horizontalPadding)
    Q_PROPERTY(qreal verticalPadding MEMBER verticalPadding)
    Q_PROPERTY(qreal minimumWidth MEMBER minimumWidth)
    Q_PROPERTY(qreal minimumHeight MEMBER minimumHeight)
    Q_PROPERTY(qreal radius MEMBER radius)
    Q_PROPERTY(qreal iconSize MEMBER iconSize)
    Q_PROPERTY(int elevation MEMBER elevation)
public:
    // What lies over the button while it is focused, hovered or pressed. The focus wins.
    Q_INVOKABLE QColor overlay(bool focused, bool hovered, bool pressed) const;

    // Transparent rather than invalid, so a button that sets no background or outline has a valid
    // colour that shows nothing.
    QColor background = Qt::transparent;
    QColor disabledBackground = Qt::transparent;
    QColor selectedBackground = Qt::transparent;
    // These four have no default: plainButton() sets them for every button.
    QColor foreground;
    QColor disabledForeground;
    QColor selectedForeground;
    QColor iconColor;
    QColor outline = Qt::transparent;
    QColor overlayBase; // none when invalid
    LumoTextStyle textStyle;
    // The measures of a button that sets none. The outlined and the filled one keep them all.
    qreal horizontalPadding = 24;
    qreal verticalPadding = 0;
    qreal minimumWidth = 64;
    qreal minimumHeight = 40;
    // Half the minimum height of 40, which makes the ends of such a button fully round. A button
    // with another height needs another radius for that.
    qreal radius = 20;
    qreal iconSize = 18;
    // Stays 0 except for the application's elevated button, which has 1.
    int elevation = 0;
};

// build() fills this by position from a braced list, so the order of the members matters, and a
// constructor of its own would change how that list is read.
class AppBarTheme
{
    Q_GADGET
    QML_VALUE_TYPE(lumoAppBarTheme)
    Q_PROPERTY(QColor surfaceTint MEMBER surfaceTint)
    Q_PROPERTY(QColor iconColor MEMBER iconColor)
    Q_PROPERTY(QColor actionsIconColor MEMBER actionsIconColor)
public:
    QColor surfaceTint;
    QColor iconColor;
    QColor actionsIconColor;
};

// build() gives the colours and the text style, and the measures stay as they are here.
class ChipTheme
{
    Q_GADGET
    QML_VALUE_TYPE(lumoChipTheme)
    Q_PROPERTY(QColor background MEMBER background)
    Q_PROPERTY(QColor selectedBackground MEMBER selectedBackground)
    Q_PROPERTY(QColor outline MEMBER outline)
    Q_PROPERTY(QColor foreground MEMBER foreground)
    Q_PROPERTY(QColor iconColor MEMBER iconColor)
    Q_PROPERTY(LumoTextStyle textStyle MEMBER textStyle)
    Q_PROPERTY(qreal horizontalPadding MEMBER horizontalPadding)
    Q_PROPERTY(qreal verticalPadding MEMBER verticalPadding)
    Q_PROPERTY(qreal labelPadding MEMBER labelPadding)
    Q_PROPERTY(qreal radius MEMBER radius)
public:
    // Not set by build(), so a chip that isn't selected has no fill and shows by its outline.
    QColor background = Qt::transparent;
    QColor selectedBackground;
    QColor outline;
    QColor foreground;
    QColor iconColor;
    LumoTextStyle textStyle;
    qreal horizontalPadding = 8;
    qreal verticalPadding = 6;
    qreal labelPadding = 8;
    qreal radius = 8;
};

// Title and content each have a style and a colour, since LumoTextStyle carries no colour.
class DialogTheme
{
    Q_GADGET
    QML_VALUE_TYPE(lumoDialogTheme)
    Q_PROPERTY(QColor background MEMBER background)
    Q_PROPERTY(QColor titleColor MEMBER titleColor)
    Q_PROPERTY(QColor contentColor MEMBER contentColor)
    Q_PROPERTY(LumoTextStyle titleStyle MEMBER titleStyle)
    Q_PROPERTY(LumoTextStyle contentStyle MEMBER contentStyle)
    Q_PROPERTY(qreal radius MEMBER radius)
public:
    QColor background;
    QColor titleColor;
    QColor contentColor;
    LumoTextStyle titleStyle;
    LumoTextStyle contentStyle;
    qreal radius = 8;
};

// Also filled by position: the background first, then what stands on it. Both apply to a selected
// tile only.
class ListTileTheme
{
    Q_GADGET
    QML_VALUE_TYPE(lumoListTileTheme)
    Q_PROPERTY(QColor selectedBackground MEMBER selectedBackground)
    Q_PROPERTY(QColor selectedForeground MEMBER selectedForeground)
public:
    QColor selectedBackground;
    QColor selectedForeground;
};

class SearchBarTheme
{
    Q_GADGET
    QML_VALUE_TYPE(lumoSearchBarTheme)
    Q_PROPERTY(QColor background MEMBER background)
    Q_PROPERTY(QColor textColor MEMBER textColor)
    Q_PROPERTY(QColor hintColor MEMBER hintColor)
    Q_PROPERTY(LumoTextStyle textStyle MEMBER textStyle)
    Q_PROPERTY(qreal radius MEMBER radius)
public:
    // Same rule as for buttons, with textColor as the base: focus wins, and an invalid textColor
    // gives no overlay.
    Q_INVOKABLE QColor overlay(bool focused, bool hovered, bool pressed) const;

    QColor background;
    QColor textColor;
    // Comes from the product's colours, not from the standard roles like the other two.
    QColor hintColor;
    LumoTextStyle textStyle;
    qreal radius = 8;
};

// The indicator and the label share the primary colour, set in build().
class TabBarTheme
{
    Q_GADGET
    QML_VALUE_TYPE(lumoTabBarTheme)
    Q_PROPERTY(QColor indicator MEMBER indicator)
    Q_PROPERTY(QColor divider MEMBER divider)
    Q_PROPERTY(QColor labelColor MEMBER labelColor)
    Q_PROPERTY(QColor unselectedLabelColor MEMBER unselectedLabelColor)
    Q_PROPERTY(qreal labelPadding MEMBER labelPadding)
    Q_PROPERTY(qreal dividerHeight MEMBER dividerHeight)
public:
    QColor indicator;
    QColor divider;
    QColor labelColor;
    QColor unselectedLabelColor;
    qreal labelPadding = 16;
    qreal dividerHeight = 1;
};

// Gets the inverse colours, so it stands out from the surface in both modes.
class TooltipTheme
{
    Q_GADGET
    QML_VALUE_TYPE(lumoTooltipTheme)
    Q_PROPERTY(QColor background MEMBER background)
    Q_PROPERTY(QColor foreground MEMBER foreground)
    Q_PROPERTY(LumoTextStyle textStyle MEMBER textStyle)
    Q_PROPERTY(qreal radius MEMBER radius)
public:
    QColor background;
    QColor foreground;
    LumoTextStyle textStyle;
    qreal radius = 4;
};

// Only the outline colour is set from outside. The widths, the padding and the radius are the same
// in each theme.
class InputTheme
{
    Q_GADGET
    QML_VALUE_TYPE(lumoInputTheme)
    Q_PROPERTY(QColor outline MEMBER outline)
    Q_PROPERTY(qreal outlineWidth MEMBER outlineWidth)
    Q_PROPERTY(qreal focusedOutlineWidth MEMBER focusedOutlineWidth)
    Q_PROPERTY(qreal padding MEMBER padding)
    Q_PROPERTY(qreal radius MEMBER radius)
public:
    QColor outline;
    qreal outlineWidth = 1;
    // Twice the usual width. A field that counts the outline into its size has to allow for the
    // extra pixel, or its content moves on focus.
    qreal focusedOutlineWidth = 2;
    qreal padding = 12;
    qreal radius = 4;
};

// Also written as a braced list in build(): {wide, {0, 1}, 3, 1} is a colour, an offset of one
// pixel down, a blur of 3 and a spread of 1.
struct BoxShadow
{
    QColor color;
    QPointF offset;
    qreal blur = 0;
    qreal spread = 0;
};

// The surface colour goes with its shadows, so a raised component can take both from one place.
struct ElevationToken
{
    QColor surface;
    QList<BoxShadow> shadows;
};

// One complete set for one moment. It is a plain value that keeps no link to the palettes it was
// built from, so a later show() on them doesn't reach it.
struct ThemeData
{
    // The design system's own themes, from the colours and texts in force.
    static ThemeData build(const OstrDazozevColorScheme &colors, const ColorsSchemeExt &extra, const TextTheme &text);
    // What the application changes in them. Its buttons replace the design system's whole.
    ThemeData copyWithTempSizes(const OstrDazozevColorScheme &colors, const TextTheme &text) const;

    ButtonTheme elevatedButton;
    ButtonTheme filledButton;
    ButtonTheme outlinedButton;
    ButtonTheme textButton;
    ButtonTheme menuButton;
    ButtonTheme segmentedButton;
    AppBarTheme appBar;
    ChipTheme chip;
    DialogTheme dialog;
    ListTileTheme listTile;
    SearchBarTheme searchBar;
    TabBarTheme tabBar;
    TooltipTheme tooltip;
    InputTheme input;
    QColor bottomSheetBackground;
    QColor dividerColor;
    QColor hoveredSwitchThumb;
    // Neither build() nor copyWithTempSizes() touches these two radii, so the values here are
    // final.
    qreal checkboxRadius = 2;
    qreal menuRadius = 4;
    // Valid indexes are 0 and 1. build() fills both, the second with the larger shadow.
    ElevationToken elevation[2];
};

// The colour with its alpha byte replaced.
QColor withAlpha(QColor color, int alpha);
