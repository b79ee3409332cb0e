/*
 * Fills the table of colour roles. For each role the constructor hands Palette the field to write
 * to, with its light and its dark value, and then has the light ones written. Nothing is
 * calculated here: mixtures come from Palette::show(), which walks the same table. Values are
 * 0xAARRGGBB, and all of them are fully opaque.
 */
#include "OstrDazozevColorScheme.h"

// Fields are registered by address, and show(0) comes last because it writes just the roles added
// before it. A role without an add() would stay an invalid QColor.
OstrDazozevColorScheme::OstrDazozevColorScheme(QObject *parent) : Palette(parent)
{
    // clang-format off
    //                               light       dark
    add(primary,                 0xFF0072EA, 0xFFACC7FF);
    add(onPrimary,               0xFFFFFFFF, 0xFF002F67);
    // Both columns are the same, so a change of theme leaves this colour where it is while those
    // around it move.
    add(primaryContainer,        0xFF0072EA, 0xFF0072EA);
    add(onPrimaryContainer,      0xFFFFFEFF, 0xFFFFFEFF);
    add(primaryFixed,            0xFFD7E2FF, 0xFFD7E2FF);
    add(primaryFixedDim,         0xFFACC7FF, 0xFFACC7FF);
    add(onPrimaryFixed,          0xFF001A40, 0xFF001A40);
    add(onPrimaryFixedVariant,   0xFF004491, 0xFF004491);
    add(secondary,               0xFF002D8D, 0xFFB6C4FF);
    add(onSecondary,             0xFFFFFFFF, 0xFF00277E);
    add(secondaryContainer,      0xFF002D8D, 0xFF002D8D);
    add(onSecondaryContainer,    0xFFF2F4FF, 0xFFF2F4FF);
    add(secondaryFixed,          0xFFDCE1FF, 0xFFDCE1FF);
    add(secondaryFixedDim,       0xFFB6C4FF, 0xFFB6C4FF);
    add(onSecondaryFixed,        0xFF00164F, 0xFF00164F);
    add(onSecondaryFixedVariant, 0xFF1D3F9D, 0xFF1D3F9D);
    add(tertiary,                0xFF775A00, 0xFFFFE7B5);
    add(onTertiary,              0xFFFFFFFF, 0xFF3E2E00);
    add(tertiaryContainer,       0xFFFFC500, 0xFFFFC500);
    add(onTertiaryContainer,     0xFF6E5300, 0xFF6E5300);
    add(tertiaryFixed,           0xFFFFDF97, 0xFFFFDF97);
    add(tertiaryFixedDim,        0xFFF7BE00, 0xFFF7BE00);
    add(onTertiaryFixed,         0xFF251A00, 0xFF251A00);
    add(onTertiaryFixedVariant,  0xFF5A4400, 0xFF5A4400);
    add(error,                   0xFFBA1A1A, 0xFFFFB4AB);
    add(onError,                 0xFFFFFFFF, 0xFF690005);
    // The container and what lies on it trade values between the themes: 0xFFFFDAD6 and
    // 0xFF93000A.
    add(errorContainer,          0xFFFFDAD6, 0xFF93000A);
    add(onErrorContainer,        0xFF93000A, 0xFFFFDAD6);
    add(surface,                 0xFFF4F5F7, 0xFF141313);
    add(onSurface,               0xFF1C1B1B, 0xFFE5E2E1);
    add(surfaceDim,              0xFFDDD9D9, 0xFF141313);
    add(surfaceBright,           0xFFFCF8F8, 0xFF3A3939);
    // From lowest to highest the five containers get darker in light, 0xFF to 0xBD, and lighter in
    // dark, 0x0E to 0x35. A new value has to keep that order in both columns.
    add(surfaceContainerLowest,  0xFFFFFFFF, 0xFF0E0E0E);
    add(surfaceContainerLow,     0xFFF8F8F8, 0xFF1C1B1B);
    add(surfaceContainer,        0xFFEEEEEE, 0xFF201F1F);
    add(surfaceContainerHigh,    0xFFE0E0E0, 0xFF2A2A2A);
    add(surfaceContainerHighest, 0xFFBDBDBD, 0xFF353434);
    add(onSurfaceVariant,        0xFF414754, 0xFFC1C6D6);
    add(outline,                 0xFF727785, 0xFF8B909F);
    add(outlineVariant,          0xFFC1C6D6, 0xFF414754);
    add(shadow,                  0xFF000000, 0xFF000000);
    add(scrim,                   0xFF000000, 0xFF000000);
    add(inverseSurface,          0xFF313030, 0xFFE5E2E1);
    add(onInverseSurface,        0xFFF4F0EF, 0xFF313030);
    add(inversePrimary,          0xFFACC7FF, 0xFF005BBE);
    add(surfaceTint,             0xFF005BBE, 0xFFACC7FF);
    // clang-format on
    show(0);
}
