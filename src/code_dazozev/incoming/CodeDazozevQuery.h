#pragma once

#include <QObject>
#include <QString>
#include <QtQml/qqmlregistration.h>

// Who wants to come in by the code, as the other side says, each on one line.
class CodeDazozevQuery
{
    Q_GADGET
    QML_VALUE_TYPE(codeDazozevQuery)
    Q_PROPERTY(int number MEMBER number CONSTANT)
    Q_PROPERTY(QString name MEMBER name CONSTANT)
    Q_PROPERTY(QString email MEMBER email CONSTANT)
public:
    int number = 0;
    QString name;
    QString email;
};
