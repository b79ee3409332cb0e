#include "ChatModel.h"

ChatModel::ChatModel(BinaryMessenger &host)
    : m_state(host, QStringLiteral("com.ostrane.viewer/enableChat")),
      m_first(host, QStringLiteral("com.ostrane.viewer/chat")),
      m_second(host, QStringLiteral("com.ostrane.viewer/chat2"))
{
    m_state.on("enableChat", [this](bool offered) {
        m_isFirstOffered = offered;
        emit changed();
    });
    m_state.on("enableChat2", [this](bool offered) {
        m_isSecondOffered = offered;
        emit changed();
    });
    m_state.on("setDesktopName", [this](const QString &name) {
        m_desktopName = name;
        emit changed();
    });
    m_state.on("show", [this](bool shown) { m_isShown = shown; });
}

void ChatModel::startChat()
{
    if (m_isShown)
        return;
    chat().call(QLatin1StringView("start"), {}, this, [this](const MethodReply &reply) {
        if (reply.isSuccess())
            m_isShown = true;
    });
}

void ChatModel::endChat()
{
    if (!m_isShown)
        return;
    m_isShown = false;
    chat().call(QLatin1StringView("end"), {}, this, [](const MethodReply &reply) {
        if (!reply.isSuccess())
            qWarning("Error ending chat: %s", qPrintable(reply.errorMessage()));
    });
}

void ChatModel::sendDraft()
{
    const QString message = m_draft;
    m_draft = QString();
    if (message.isEmpty())
        return;
    chat().call(QLatin1StringView("send"), message, this, [this, message](const MethodReply &reply) {
        if (reply.isSuccess())
            return;
        qWarning("A chat message couldn't be sent: %s", qPrintable(reply.errorMessage()));
        // Unless the next one has been begun.
        if (m_draft.value().isEmpty())
            m_draft = message;
    });
}
