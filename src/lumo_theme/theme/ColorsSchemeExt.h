/*
 * Offers the product's own colours to QML and C++ as plain members, next to the standard roles.
 * The constructor ties each member to a light and a dark value through Palette, and a call of
 * show() decides which mix of the two is in force. ThemeData::build() reads hintText from here, so
 * show() has to run before it.
 */
#pragma once

#include "Palette.h"

#include <QtQml/qqmlregistration.h>

// The product's colours beyond the standard roles.
class ColorsSchemeExt : public Palette
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(QColor transparent MEMBER transparent CONSTANT)
    Q_PROPERTY(QColor white MEMBER white CONSTANT)
    Q_PROPERTY(QColor black MEMBER black CONSTANT)
    Q_PROPERTY(QColor red MEMBER red CONSTANT)
    Q_PROPERTY(QColor orange MEMBER orange CONSTANT)
    Q_PROPERTY(QColor yellow MEMBER yellow CONSTANT)
    Q_PROPERTY(QColor green MEMBER green CONSTANT)
    Q_PROPERTY(QColor darkGreen MEMBER darkGreen CONSTANT)
    Q_PROPERTY(QColor blue MEMBER blue CONSTANT)
    Q_PROPERTY(QColor darkBlue MEMBER darkBlue CONSTANT)
    Q_PROPERTY(QColor purple MEMBER purple CONSTANT)
    Q_PROPERTY(QColor purpleAccent MEMBER purpleAccent CONSTANT)
    Q_PROPERTY(QColor onPurpleAccent MEMBER onPurpleAccent CONSTANT)
    Q_PROPERTY(QColor success MEMBER success CONSTANT)
    Q_PROPERTY(QColor onSuccess MEMBER onSuccess CONSTANT)
    Q_PROPERTY(QColor teal MEMBER teal CONSTANT)
    Q_PROPERTY(QColor warning MEMBER warning CONSTANT)
    Q_PROPERTY(QColor onWarning MEMBER onWarning CONSTANT)
    Q_PROPERTY(QColor warningContainer MEMBER warningContainer CONSTANT)
    Q_PROPERTY(QColor onWarningContainer MEMBER onWarningContainer CONSTANT)
    Q_PROPERTY(QColor onWarningContainerVariant MEMBER onWarningContainerVariant CONSTANT)
    Q_PROPERTY(QColor hintText MEMBER hintText CONSTANT)
    Q_PROPERTY(QColor scrollbarThumb MEMBER scrollbarThumb CONSTANT)
    Q_PROPERTY(QColor scrollbarTrack MEMBER scrollbarTrack CONSTANT)
public:
    // A new object shows its light colours until show() is called with another darkness.
    explicit ColorsSchemeExt(QObject *parent = nullptr);

    // A colour added here also needs a property above and an add() line in the constructor, or it
    // stays an invalid QColor. The properties have no signal of their own: the theme emits its
    // changed() after each new mix.
    QColor transparent;
    QColor white;
    QColor black;
    QColor red;
    QColor orange;
    QColor yellow;
    QColor green;
    QColor darkGreen;
    QColor blue;
    QColor darkBlue;
    QColor purple;
    // Colours named with "on" have their own pair of values. In dark mode this accent turns light
    // and onPurpleAccent turns dark, so the two have to be changed together.
    QColor purpleAccent;
    QColor onPurpleAccent;
    QColor success;
    QColor onSuccess;
    QColor teal;
    QColor warning;
    QColor onWarning;
    QColor warningContainer;
    QColor onWarningContainer;
    QColor onWarningContainerVariant;
    QColor hintText;
    QColor scrollbarThumb;
    QColor scrollbarTrack;
};
