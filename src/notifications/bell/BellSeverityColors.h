#pragma once

#include <QObject>
#include <QVariantList>

#include <QtQml/qqmlregistration.h>

// The colours of the bell and its rows, by severity.
class BellSeverityColors : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QVariantList container READ container NOTIFY changed)
    Q_PROPERTY(QVariantList onContainer READ onContainer NOTIFY changed)
public:
    explicit BellSeverityColors(QObject *parent = nullptr);

    QVariantList container() const;
    QVariantList onContainer() const;

signals:
    void changed();
};
