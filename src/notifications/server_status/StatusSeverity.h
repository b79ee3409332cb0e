/*
 * Offers parallel lists to QML, one item per severity; icons and names are fixed, while labels
 * follow the language and colours the theme, each with a signal of its own.
 */
#pragma once

#include <QObject>
#include <QStringList>
#include <QVariantList>

#include <QtQml/qqmlregistration.h>

// How the issues of this computer's server look, by severity.
class StatusSeverity : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QStringList icons READ icons CONSTANT)
    Q_PROPERTY(QStringList names READ names CONSTANT)
    Q_PROPERTY(QStringList labels READ labels NOTIFY labelsChanged)
    Q_PROPERTY(QVariantList icon READ icon NOTIFY colorsChanged)
    Q_PROPERTY(QVariantList container READ container NOTIFY colorsChanged)
    Q_PROPERTY(QVariantList onContainer READ onContainer NOTIFY colorsChanged)
public:
    explicit StatusSeverity(QObject *parent = nullptr);

    // All six lists need the same order and length: index 1 is "alertOutline" here, "warn" in
    // names() and the warning colour in icon().
    QStringList icons() const { return {"cloudCheckVariantOutline", "alertOutline", "shieldRemoveOutline"}; }
    QStringList names() const { return {"info", "warn", "error"}; }
    QStringList labels() const;
    QVariantList icon() const;
    QVariantList container() const;
    QVariantList onContainer() const;

signals:
    void labelsChanged();
    void colorsChanged();
};
