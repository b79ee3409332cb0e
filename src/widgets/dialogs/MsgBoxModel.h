#pragma once

#include "MessageType.h"

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QAbstractListModel>
#include <QQmlEngine>

// A message of the host's own that it wants an answer to.
struct HostMessage
{
    Q_GADGET
    QML_VALUE_TYPE(hostMessage)
    Q_PROPERTY(QString title MEMBER title)
    // With markup.
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(MessageType::Type type MEMBER type)
    Q_PROPERTY(QString typeName MEMBER typeName)
    Q_PROPERTY(QString okText MEMBER okText)
    Q_PROPERTY(QString cancelText MEMBER cancelText)
public:
    QString title;
    QString text;
    MessageType::Type type = MessageType::Info;
    // Empty when the host gave none that is known.
    QString typeName;
    QString okText;
    QString cancelText;

    bool canBeDeclined() const { return type == MessageType::Question || !cancelText.isEmpty(); }
};

// The host's messages that are open, in the order in which they came. They wait until the window has a view for them.
class MsgBoxModel : public QAbstractListModel, public Shared<MsgBoxModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool hasMessages READ hasMessages NOTIFY hasMessagesChanged)
public:
    explicit MsgBoxModel(BinaryMessenger &host);

    bool hasMessages() const { return !m_open.isEmpty(); }

    int rowCount(const QModelIndex &parent = {}) const override { return parent.isValid() ? 0 : int(m_open.size()); }
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, "hostMessage"}}; }

    // The message has gone. `answer` is one of MessageResult, or undefined when no button was pressed: that is a no where
    // there was a way to say no.
    Q_INVOKABLE void close(int row, const QVariant &answer);

signals:
    void hasMessagesChanged();

private:
    struct Open
    {
        HostMessage message;
        MethodChannel::Respond respond;
    };

    MethodChannel m_channel;
    QList<Open> m_open;
};
