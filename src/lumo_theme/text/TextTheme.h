/*
 * Holds a ready text style for each role, and QML and C++ read the same members. The constructor
 * picks one of two weights for each style, so a scale that needs both weights takes two objects.
 * ThemeData::build() takes the styles of the components from here, and Typography takes single
 * roles and resizes them.
 */
#pragma once

#include "LumoTextStyle.h"

#include <QObject>

// The type scale: a text style for each role, in its regular or its emphasized weight.
class TextTheme : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(LumoTextStyle displayLarge MEMBER displayLarge CONSTANT)
    Q_PROPERTY(LumoTextStyle displayMedium MEMBER displayMedium CONSTANT)
    Q_PROPERTY(LumoTextStyle displaySmall MEMBER displaySmall CONSTANT)
    Q_PROPERTY(LumoTextStyle headlineLarge MEMBER headlineLarge CONSTANT)
    Q_PROPERTY(LumoTextStyle headlineMedium MEMBER headlineMedium CONSTANT)
    Q_PROPERTY(LumoTextStyle headlineSmall MEMBER headlineSmall CONSTANT)
    Q_PROPERTY(LumoTextStyle titleLarge MEMBER titleLarge CONSTANT)
    Q_PROPERTY(LumoTextStyle titleMedium MEMBER titleMedium CONSTANT)
    Q_PROPERTY(LumoTextStyle titleSmall MEMBER titleSmall CONSTANT)
    Q_PROPERTY(LumoTextStyle bodyLarge MEMBER bodyLarge CONSTANT)
    Q_PROPERTY(LumoTextStyle bodyMedium MEMBER bodyMedium CONSTANT)
    Q_PROPERTY(LumoTextStyle bodySmall MEMBER bodySmall CONSTANT)
    Q_PROPERTY(LumoTextStyle labelLarge MEMBER labelLarge CONSTANT)
    Q_PROPERTY(LumoTextStyle labelMedium MEMBER labelMedium CONSTANT)
    Q_PROPERTY(LumoTextStyle labelSmall MEMBER labelSmall CONSTANT)
public:
    // Chosen once for the whole object. bodyLarge, for one, has the weight 400 when Regular and
    // 600 when Emphasized.
    enum Weights { Regular, Emphasized };
    explicit TextTheme(Weights weights, QObject *parent = nullptr);

    // The properties are CONSTANT, so QML gets no signal if a style is assigned after
    // construction. Set them in the constructor only.
    LumoTextStyle displayLarge;
    LumoTextStyle displayMedium;
    LumoTextStyle displaySmall;
    LumoTextStyle headlineLarge;
    LumoTextStyle headlineMedium;
    LumoTextStyle headlineSmall;
    LumoTextStyle titleLarge;
    LumoTextStyle titleMedium;
    LumoTextStyle titleSmall;
    LumoTextStyle bodyLarge;
    LumoTextStyle bodyMedium;
    LumoTextStyle bodySmall;
    LumoTextStyle labelLarge;
    LumoTextStyle labelMedium;
    LumoTextStyle labelSmall;
};
