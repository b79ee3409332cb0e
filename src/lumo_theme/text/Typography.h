/*
 * Hands out styles of a TextTheme at another size. Each method copies the style of its role and
 * changes only the pixel size of the copy, so the theme stays as it was and the lines grow or
 * shrink in proportion.
 */
#pragma once

#include "TextTheme.h"

// The type scale of the application: a role of the design system's, drawn at the application's own size or at a given one.
class Typography : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
public:
    // Keeps a reference, not a copy: the theme must outlive this object.
    explicit Typography(const TextTheme &theme, QObject *parent = nullptr) : QObject(parent), m_theme(theme) {}

    // The default 12 replaces the role's own 24. With the ratio 32 / 24 the lines become 16 pixels
    // high.
    Q_INVOKABLE LumoTextStyle headlineSmall(int size = 12) const { return m_theme.headlineSmall.withSize(size); }
    Q_INVOKABLE LumoTextStyle labelSmall(int size = 12) const { return m_theme.labelSmall.withSize(size); }
    Q_INVOKABLE LumoTextStyle bodySmall(int size = 14) const { return m_theme.bodySmall.withSize(size); }
    Q_INVOKABLE LumoTextStyle labelMedium(int size = 16) const { return m_theme.labelMedium.withSize(size); }
    // Letter spacing is absolute and isn't scaled: at 16 pixels it is still the 0.25 that was
    // chosen for 14.
    Q_INVOKABLE LumoTextStyle bodyMedium(int size = 16) const { return m_theme.bodyMedium.withSize(size); }
    Q_INVOKABLE LumoTextStyle displaySmall(int size = 16) const { return m_theme.displaySmall.withSize(size); }
    Q_INVOKABLE LumoTextStyle labelLarge(int size = 18) const { return m_theme.labelLarge.withSize(size); }
    Q_INVOKABLE LumoTextStyle titleSmall(int size = 20) const { return m_theme.titleSmall.withSize(size); }
    Q_INVOKABLE LumoTextStyle titleMedium(int size = 24) const { return m_theme.titleMedium.withSize(size); }
    Q_INVOKABLE LumoTextStyle headlineMedium(int size = 18) const { return m_theme.headlineMedium.withSize(size); }
    Q_INVOKABLE LumoTextStyle headlineLarge(int size = 20) const { return m_theme.headlineLarge.withSize(size); }
    Q_INVOKABLE LumoTextStyle titleLarge(int size = 22) const { return m_theme.titleLarge.withSize(size); }

private:
    const TextTheme &m_theme;
};
