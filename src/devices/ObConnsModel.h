#pragma once

#include "ConnsModel.h"

#include "shell/Registry.h"

#include <QQmlEngine>

// Connections from this computer.
class ObConnsModel : public ConnsModel
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit ObConnsModel(BinaryMessenger &host) : ConnsModel(host, QStringLiteral("com.ostrane.dazozev/obConns")) {}
    static ObConnsModel *create(QQmlEngine *, QJSEngine *) { return sharedModel<ObConnsModel>(); }
};
