/*
 * Turns the host's calls on one channel into signals, one with a status text and one for success.
 * Calls of other names emit nothing and get the same empty reply.
 */
#include "DazozevionProgressService.h"

#include "platform/MessageError.h"

DazozevionProgressService::DazozevionProgressService(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.viewer/connectionProgressChannel"))
{
    m_channel.setMethodCallHandler([this](const MethodCall &call) {
        if (call.is("showStatusText")) {
            MessageReader reader = call.reader();
            // Items after the first are left unread.
            if (reader.beginList() == 0)
                throw MessageError(QStringLiteral("Expected a list that begins with a text, found an empty one"));
            emit statusTextStream(reader.readString());
        } else if (call.is("connectionSuccessful")) {
            emit connectionSuccessfulStream();
        }
        return QVariant();
    });
}
