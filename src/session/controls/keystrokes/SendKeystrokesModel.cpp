#include "SendKeystrokesModel.h"

SendKeystrokesModel::SendKeystrokesModel(BinaryMessenger &host, const QString &channel) : m_channel(host, channel)
{
    m_channel.on("enable", [this](bool enabled) { m_enabled = enabled; });
}
