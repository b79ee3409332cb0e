#pragma once

#include <QQmlEngine>
#include <QStringList>

// What this installation offers, as the launch arguments say. Set once, before any window content exists.
class FeatureFlags : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool kelSignInEnabled READ kelSignInEnabled CONSTANT)
    Q_PROPERTY(bool hasInbound READ hasInbound CONSTANT)
    Q_PROPERTY(bool testFeaturesEnabled READ testFeaturesEnabled CONSTANT)
public:
    static FeatureFlags *create(QQmlEngine *, QJSEngine *) { return new FeatureFlags; }

    static void init(const QStringList &arguments);

    // Accounts live in a Kelmoor Console.
    static bool kelSignInEnabled() { return s_kelSignInEnabled; }
    // This computer can be a server. Never together with a Kelmoor Console.
    static bool hasInbound() { return s_hasInbound; }
    static bool testFeaturesEnabled() { return s_testFeaturesEnabled; }

private:
    FeatureFlags() = default;

    static inline bool s_kelSignInEnabled = false;
    static inline bool s_hasInbound = false;
    static inline bool s_testFeaturesEnabled = false;
};
