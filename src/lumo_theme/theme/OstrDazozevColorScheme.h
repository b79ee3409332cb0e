/*
 * Holds the standard colour roles as plain QColor fields and offers them to QML as properties. The
 * constructor registers the fields with Palette, which keeps their addresses and writes the mixed
 * colours there whenever show() is called. The properties are marked CONSTANT and send no signal
 * of their own. A binding is worked out anew because it reaches them through the theme's `colors`,
 * which notifies with changed().
 */
#pragma once

#include "Palette.h"

#include <QtQml/qqmlregistration.h>

// The standard colour roles of the theme in force.
class OstrDazozevColorScheme : public Palette
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(QColor primary MEMBER primary CONSTANT)
    Q_PROPERTY(QColor onPrimary MEMBER onPrimary CONSTANT)
    Q_PROPERTY(QColor primaryContainer MEMBER primaryContainer CONSTANT)
    Q_PROPERTY(QColor onPrimaryContainer MEMBER onPrimaryContainer CONSTANT)
    Q_PROPERTY(QColor primaryFixed MEMBER primaryFixed CONSTANT)
    Q_PROPERTY(QColor primaryFixedDim MEMBER primaryFixedDim CONSTANT)
    Q_PROPERTY(QColor onPrimaryFixed MEMBER onPrimaryFixed CONSTANT)
    Q_PROPERTY(QColor onPrimaryFixedVariant MEMBER onPrimaryFixedVariant CONSTANT)
    Q_PROPERTY(QColor secondary MEMBER secondary CONSTANT)
    Q_PROPERTY(QColor onSecondary MEMBER onSecondary CONSTANT)
    Q_PROPERTY(QColor secondaryContainer MEMBER secondaryContainer CONSTANT)
    Q_PROPERTY(QColor onSecondaryContainer MEMBER onSecondaryContainer CONSTANT)
    Q_PROPERTY(QColor secondaryFixed MEMBER secondaryFixed CONSTANT)
    Q_PROPERTY(QColor secondaryFixedDim MEMBER secondaryFixedDim CONSTANT)
    Q_PROPERTY(QColor onSecondaryFixed MEMBER onSecondaryFixed CONSTANT)
    Q_PROPERTY(QColor onSecondaryFixedVariant MEMBER onSecondaryFixedVariant CONSTANT)
    Q_PROPERTY(QColor tertiary MEMBER tertiary CONSTANT)
    Q_PROPERTY(QColor onTertiary MEMBER onTertiary CONSTANT)
    Q_PROPERTY(QColor tertiaryContainer MEMBER tertiaryContainer CONSTANT)
    Q_PROPERTY(QColor onTertiaryContainer MEMBER onTertiaryContainer CONSTANT)
    Q_PROPERTY(QColor tertiaryFixed MEMBER tertiaryFixed CONSTANT)
    Q_PROPERTY(QColor tertiaryFixedDim MEMBER tertiaryFixedDim CONSTANT)
    Q_PROPERTY(QColor onTertiaryFixed MEMBER onTertiaryFixed CONSTANT)
    Q_PROPERTY(QColor onTertiaryFixedVariant MEMBER onTertiaryFixedVariant CONSTANT)
    Q_PROPERTY(QColor error MEMBER error CONSTANT)
    Q_PROPERTY(QColor onError MEMBER onError CONSTANT)
    Q_PROPERTY(QColor errorContainer MEMBER errorContainer CONSTANT)
    Q_PROPERTY(QColor onErrorContainer MEMBER onErrorContainer CONSTANT)
    Q_PROPERTY(QColor surface MEMBER surface CONSTANT)
    Q_PROPERTY(QColor onSurface MEMBER onSurface CONSTANT)
    Q_PROPERTY(QColor surfaceDim MEMBER surfaceDim CONSTANT)
    Q_PROPERTY(QColor surfaceBright MEMBER surfaceBright CONSTANT)
    Q_PROPERTY(QColor surfaceContainerLowest MEMBER surfaceContainerLowest CONSTANT)
    Q_PROPERTY(QColor surfaceContainerLow MEMBER surfaceContainerLow CONSTANT)
    Q_PROPERTY(QColor surfaceContainer MEMBER surfaceContainer CONSTANT)
    Q_PROPERTY(QColor surfaceContainerHigh MEMBER surfaceContainerHigh CONSTANT)
    Q_PROPERTY(QColor surfaceContainerHighest MEMBER surfaceContainerHighest CONSTANT)
    Q_PROPERTY(QColor onSurfaceVariant MEMBER onSurfaceVariant CONSTANT)
    Q_PROPERTY(QColor outline MEMBER outline CONSTANT)
    Q_PROPERTY(QColor outlineVariant MEMBER outlineVariant CONSTANT)
    Q_PROPERTY(QColor shadow MEMBER shadow CONSTANT)
    Q_PROPERTY(QColor scrim MEMBER scrim CONSTANT)
    Q_PROPERTY(QColor inverseSurface MEMBER inverseSurface CONSTANT)
    Q_PROPERTY(QColor onInverseSurface MEMBER onInverseSurface CONSTANT)
    Q_PROPERTY(QColor inversePrimary MEMBER inversePrimary CONSTANT)
    Q_PROPERTY(QColor surfaceTint MEMBER surfaceTint CONSTANT)
public:
    // The fields hold the light colours as soon as this returns. The addresses that Palette keeps
    // stay good because the fields are part of the object and a QObject can't be copied.
    explicit OstrDazozevColorScheme(QObject *parent = nullptr);

    // A role takes three entries that the compiler doesn't tie together: this field, its
    // Q_PROPERTY, and an add() in the constructor. Without the property QML can't see it; without
    // the add() it stays an invalid colour.
    QColor primary;
    // The pair turns over with the theme: white on 0xFF0072EA in light, 0xFF002F67 on the pale
    // 0xFFACC7FF in dark. Take both from here, or the contrast is lost in one theme.
    QColor onPrimary;
    QColor primaryContainer;
    QColor onPrimaryContainer;
    // The `Fixed` roles have the same value in light and dark.
    QColor primaryFixed;
    QColor primaryFixedDim;
    QColor onPrimaryFixed;
    QColor onPrimaryFixedVariant;
    QColor secondary;
    QColor onSecondary;
    QColor secondaryContainer;
    QColor onSecondaryContainer;
    QColor secondaryFixed;
    QColor secondaryFixedDim;
    QColor onSecondaryFixed;
    QColor onSecondaryFixedVariant;
    QColor tertiary;
    QColor onTertiary;
    QColor tertiaryContainer;
    QColor onTertiaryContainer;
    QColor tertiaryFixed;
    QColor tertiaryFixedDim;
    QColor onTertiaryFixed;
    QColor onTertiaryFixedVariant;
    QColor error;
    QColor onError;
    QColor errorContainer;
    QColor onErrorContainer;
    // In dark this equals surfaceDim, 0xFF141313, but in light they differ, 0xFFF4F5F7 against
    // 0xFFDDD9D9, so one can't stand in for the other.
    QColor surface;
    QColor onSurface;
    QColor surfaceDim;
    QColor surfaceBright;
    QColor surfaceContainerLowest;
    QColor surfaceContainerLow;
    QColor surfaceContainer;
    QColor surfaceContainerHigh;
    QColor surfaceContainerHighest;
    // The theme's readableHint() is this colour with its alpha set to 0xCC, so a change here shows
    // there too.
    QColor onSurfaceVariant;
    QColor outline;
    // Trades values with onSurfaceVariant: 0xFFC1C6D6 in light, 0xFF414754 in dark.
    QColor outlineVariant;
    QColor shadow;
    // Opaque black in both themes, like shadow. Whoever wants to see through it sets the alpha, as
    // the theme's alpha() does.
    QColor scrim;
    // In dark this is the same 0xFFE5E2E1 as onSurface.
    QColor inverseSurface;
    QColor onInverseSurface;
    QColor inversePrimary;
    QColor surfaceTint;
};
