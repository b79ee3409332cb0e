#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// Messages to whoever sits at the remote computer. What was said is kept by the host's own chat window; here is only the
// line that is being written.
class ChatModel : public QObject, public Shared<ChatModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isOffered READ isOffered NOTIFY changed)
    Q_PROPERTY(bool isShown READ isShown NOTIFY isShownChanged)
    Q_PROPERTY(QString desktopName READ desktopName NOTIFY changed)
    // Stays while the window is away, and comes back when it couldn't be sent.
    Q_PROPERTY(QString draft READ draft WRITE setDraft NOTIFY draftChanged)
public:
    explicit ChatModel(BinaryMessenger &host);

    bool isOffered() const { return m_isFirstOffered || m_isSecondOffered; }
    bool isShown() const { return m_isShown; }
    QString desktopName() const { return m_desktopName; }
    QString draft() const { return m_draft; }
    void setDraft(const QString &draft) { m_draft = draft; }

    // Opens once the host has agreed.
    Q_INVOKABLE void startChat();
    Q_INVOKABLE void endChat();
    Q_INVOKABLE void sendDraft();

signals:
    void changed();
    void isShownChanged();
    void draftChanged();

private:
    // Hosts have two kinds of chat, which differ in nothing but their channel.
    MethodChannel &chat() { return m_isSecondOffered ? m_second : m_first; }

    MethodChannel m_state;
    MethodChannel m_first;
    MethodChannel m_second;
    bool m_isFirstOffered = false;
    bool m_isSecondOffered = false;
    QString m_desktopName;
    Q_OBJECT_BINDABLE_PROPERTY(ChatModel, bool, m_isShown, &ChatModel::isShownChanged)
    Q_OBJECT_BINDABLE_PROPERTY(ChatModel, QString, m_draft, &ChatModel::draftChanged)
};
