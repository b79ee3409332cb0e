/*
 * Registers each of the product's colours with its light and its dark value, then shows the light
 * end. The theme later calls show() with a darkness from 0 to 1, also with steps in between while
 * it changes.
 */
#include "ColorsSchemeExt.h"

ColorsSchemeExt::ColorsSchemeExt(QObject *parent) : Palette(parent)
{
    // clang-format off
    //                               light       dark
    add(transparent,             0x00000000, 0x00000000);
    // The values are written alpha first, then red, green and blue. An opaque colour needs the
    // leading FF, which is all that sets black apart from transparent here.
    add(white,                   0xFFFFFFFF, 0xFFFFFFFF);
    add(black,                   0xFF000000, 0xFF000000);
    add(red,                     0xFFCD212B, 0xFFCD212B);
    add(orange,                  0xFFF58400, 0xFFF58400);
    add(yellow,                  0xFFF8C000, 0xFFF8C000);
    add(green,                   0xFF38C79C, 0xFF38C79C);
    add(darkGreen,               0xFF157A47, 0xFF157A47);
    add(blue,                    0xFF288CF4, 0xFF288CF4);
    add(darkBlue,                0xFF285EF4, 0xFF285EF4);
    add(purple,                  0xFF6C1FFF, 0xFF6C1FFF);
    // A pair with two different values changes with the mode. Where both are equal, as for red,
    // the colour stays the same.
    add(purpleAccent,            0xFFAF66FA, 0xFFE4B7F3);
    add(onPurpleAccent,          0xFFFFFFFF, 0xFF442253);
    add(success,                 0xFF229F5B, 0xFF96D5A7);
    add(onSuccess,               0xFFFFFFFF, 0xFF00391C);
    add(teal,                    0xFF3BC9BB, 0xFF3BC9BB);
    add(warning,                 0xFFFFA21A, 0xFFF8BB71);
    add(onWarning,               0xFFFFFFFF, 0xFF472A00);
    add(warningContainer,        0xFFFFF0DF, 0xFF472A00);
    add(onWarningContainer,      0xFF653E00, 0xFFFFDDB8);
    add(onWarningContainerVariant, 0xFF653E00, 0xFFFFDDB8);
    add(hintText,                0xFF767676, 0xFF9CA3AF);
    add(scrollbarThumb,          0xFF727785, 0xFF727785);
    add(scrollbarTrack,          0xFF000000, 0xFF000000);
    // clang-format on
    show(0);
}
