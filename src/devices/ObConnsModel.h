#pragma once

#include "ConnsModel.h"

#include "platform/window/Shared.h"

#include <QQmlEngine>

// Connections from this computer.
class ObConnsModel : public ConnsModel, public Shared<ObConnsModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit ObConnsModel(BinaryMessenger &host) : ConnsModel(host, QStringLiteral("com.ostrane.dazozev/obConns")) {}
};
