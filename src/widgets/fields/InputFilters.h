#pragma once

#include <QObject>
#include <QQmlEngine>
#include <QRegularExpression>

// What may stay of a text that is typed.
class InputFilters : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QRegularExpression integersOnly READ integersOnly CONSTANT)
public:
    explicit InputFilters(QObject *parent = nullptr) : QObject(parent) {}

    QRegularExpression integersOnly() const { return QRegularExpression(QStringLiteral("^-?[0-9]*")); }
};
