#pragma once

#include "ConnsModel.h"

#include "shell/Registry.h"

#include <QQmlEngine>

// Connections to this computer.
class IbConnsModel : public ConnsModel
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit IbConnsModel(BinaryMessenger &host) : ConnsModel(host, QStringLiteral("com.ostrane.dazozev/ibConns")) {}
    static IbConnsModel *create(QQmlEngine *, QJSEngine *) { return sharedModel<IbConnsModel>(); }
};
