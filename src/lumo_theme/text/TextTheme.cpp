/*
 * Fills the whole scale once, in the constructor, from a table of size, line height, letter
 * spacing and two weights. Nothing here changes a style afterwards.
 */
#include "TextTheme.h"

TextTheme::TextTheme(Weights weights, QObject *parent) : QObject(parent)
{
    // Only the ratio of line height to size is kept: bodyLarge has 24 / 16 = 1.5, so withSize(20)
    // gives lines of 30 pixels, while the letter spacing stays 0.5.
    const auto style = [weights](int size, qreal lineHeight, qreal letterSpacing, int regular, int emphasized) {
        return LumoTextStyle(size, lineHeight, letterSpacing, weights == Regular ? regular : emphasized);
    };
    displayLarge = style(57, 64, -0.25, 400, 700);
    displayMedium = style(45, 52, 0, 400, 700);
    displaySmall = style(36, 44, 0, 400, 700);
    headlineLarge = style(32, 40, 0, 400, 700);
    headlineMedium = style(28, 36, 0, 400, 700);
    headlineSmall = style(24, 32, 0, 400, 700);
    titleLarge = style(22, 28, 0, 400, 700);
    titleMedium = style(16, 24, 0.15, 600, 700);
    titleSmall = style(14, 20, 0.1, 600, 700);
    bodyLarge = style(16, 24, 0.5, 400, 600);
    bodyMedium = style(14, 20, 0.25, 400, 600);
    bodySmall = style(12, 16, 0.4, 400, 600);
    labelLarge = style(14, 20, 0.1, 600, 700);
    labelMedium = style(12, 16, 0.5, 600, 700);
    labelSmall = style(11, 16, 0.5, 600, 700);
}
