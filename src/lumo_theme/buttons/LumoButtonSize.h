/*
 * Three size scales, each in a namespace of its own so that their equal names don't clash, and the
 * value type that carries a button's measures to QML.
 */
#pragma once

#include "lumo_theme/text/LumoTextStyle.h"

// The sizes of the label buttons, and all that depends on them.
namespace LumoButtonSize {
Q_NAMESPACE
QML_ELEMENT
enum Size { Xs, Sm, Md, Lg, Xl };
// The numbers differ between the scales: Md is 2 here but 1 in the two below, so a size must not
// be passed from one to another as a plain int.
Q_ENUM_NS(Size)
} // namespace LumoButtonSize

namespace LumoMenuItemButtonSize {
Q_NAMESPACE
QML_ELEMENT
enum Size { Sm, Md, Lg };
Q_ENUM_NS(Size)
} // namespace LumoMenuItemButtonSize

namespace ListTileSize {
Q_NAMESPACE
QML_ELEMENT
enum Size { Sm, Md, Lg };
Q_ENUM_NS(Size)
} // namespace ListTileSize

class LumoButtonMetrics
{
    Q_GADGET
    QML_VALUE_TYPE(lumoButtonMetrics)
    Q_PROPERTY(qreal minimum MEMBER minimum)
    Q_PROPERTY(qreal horizontalPadding MEMBER horizontalPadding)
    Q_PROPERTY(qreal verticalPadding MEMBER verticalPadding)
    Q_PROPERTY(qreal radius MEMBER radius)
    Q_PROPERTY(qreal outlineWidth MEMBER outlineWidth)
    Q_PROPERTY(qreal gap MEMBER gap)
    Q_PROPERTY(qreal iconSize MEMBER iconSize)
    Q_PROPERTY(qreal spinnerStroke MEMBER spinnerStroke)
    Q_PROPERTY(qreal spinnerSize MEMBER spinnerSize)
    Q_PROPERTY(LumoTextStyle textStyle MEMBER textStyle)
public:
    qreal minimum = 0; // width and height
    qreal horizontalPadding = 0;
    qreal verticalPadding = 0;
    qreal radius = 0;
    // Outline and spinner start with usable values; the other lengths stay 0 until somebody fills
    // them in.
    qreal outlineWidth = 1;
    qreal gap = 0;
    qreal iconSize = 0;
    qreal spinnerStroke = 4;
    qreal spinnerSize = 40;
    LumoTextStyle textStyle;
};
