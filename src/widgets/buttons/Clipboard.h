#pragma once

#include <QClipboard>
#include <QGuiApplication>
#include <QObject>

#include <QtQml/qqmlregistration.h>

// The system's clipboard, for views that copy a text.
class Clipboard : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    Q_INVOKABLE void copy(const QString &text) { QGuiApplication::clipboard()->setText(text); }
};
