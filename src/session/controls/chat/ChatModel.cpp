/*
 * Opens, closes and feeds the host's chat, over the second channel if the host offers it and
 * otherwise over the first. What is offered, the desktop's name and whether the chat shows arrive
 * on a channel of their own.
 */
#include "ChatModel.h"

#include "l10n/AppLocalizations.h"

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
    // Until this is answered m_isShown stays as it was, so after a refusal there is nothing to
    // take back.
    chat().order(QLatin1StringView("start"), {}, AppLocalizations::current().chat_title(), this,
                 [this](const MethodReply &reply) {
                     if (reply.isSuccess())
                         m_isShown = true;
                 });
}

void ChatModel::endChat()
{
    if (!m_isShown)
        return;
    // Hidden without waiting for the host: a failure is logged, and the chat stays hidden here.
    m_isShown = false;
    chat().call(QLatin1StringView("end"), {}, this, [](const MethodReply &reply) {
        if (!reply.isSuccess())
            qWarning("Error ending chat: %s", qPrintable(reply.errorMessage()));
    });
}

void ChatModel::sendDraft()
{
    // Copied first, as the field is emptied before the host has answered and a refusal can put the
    // text back.
    const QString message = m_draft;
    m_draft = QString();
    if (message.isEmpty())
        return;
    chat().order(QLatin1StringView("send"), message, AppLocalizations::current().chat_title(), this,
                 [this, message](const MethodReply &reply) {
                     // Unless the next one has been begun.
                     if (!reply.isSuccess() && m_draft.value().isEmpty())
                         m_draft = message;
                 });
}
