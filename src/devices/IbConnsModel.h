#pragma once

#include "ConnsModel.h"

#include "platform/window/Shared.h"

#include <QQmlEngine>

// Connections to this computer.
class IbConnsModel : public ConnsModel, public Shared<IbConnsModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit IbConnsModel(BinaryMessenger &host) : ConnsModel(host, QStringLiteral("com.ostrane.dazozev/ibConns")) {}
};
