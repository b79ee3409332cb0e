#include "DazozevionProgressBloc.h"

DazozevionProgressBloc::DazozevionProgressBloc(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.viewer/connectionProgressChannel"))
{
    m_channel.on("showStatusText", [this](MessageReader texts) {
        if (texts.beginList() == 0)
            throw MessageError(QStringLiteral("Expected a list that begins with a text, found an empty one"));
        setState(false, texts.readString());
    });
    m_channel.on("connectionSuccessful", [this] {
        m_hasEnded = false;
        setState(true, {});
    });
    m_channel.on("connectionEnded", [this] {
        m_hasEnded = true;
        // What the host itself has to say about it stays.
        setState(false, m_statusText);
    });
}

void DazozevionProgressBloc::setState(bool isSuccessful, const QString &statusText)
{
    m_isSuccessful = isSuccessful;
    m_statusText = statusText;
    emit stateChanged();
}
