#pragma once

#include "SettingsRequest.h"

#include "platform/window/Shared.h"

// What is to be opened on the settings page for letting others in.
class InboundSettingsModel : public SettingsRequest, public Shared<InboundSettingsModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit InboundSettingsModel(QObject *parent) { setParent(parent); }
};
