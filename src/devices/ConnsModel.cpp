#include "ConnsModel.h"

ConnsModel::ConnsModel(BinaryMessenger &host, const QString &channel) : m_channel(host, channel)
{
    m_channel.on("paramChanged", [this](bool enabled) { m_enabled = enabled; });
}
