/*
 * Follows the host's word on whether keystrokes are enabled; enabledChanged goes out even when the
 * value is the same as before.
 */
#include "SendKeystrokesModel.h"

SendKeystrokesModel::SendKeystrokesModel(BinaryMessenger &host, const QString &channel) : m_channel(host, channel)
{
    m_channel.setMethodCallHandler([this](const MethodCall &call) {
        if (call.is("enable")) {
            m_enabled = call.reader().readBool();
            emit enabledChanged();
        }
        return QVariant();
    });
}
