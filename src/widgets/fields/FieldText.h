#pragma once

#include <QObject>
#include <QQmlEngine>

// Puts an owner's text into a field: the field doesn't take it for typed, a binding of its text stays, and there is no
// undoing back to what stood there before.
class FieldText : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit FieldText(QObject *parent = nullptr) : QObject(parent) {}

    Q_INVOKABLE void replace(QObject *input, const QString &text) const { input->setProperty("text", text); }
};
