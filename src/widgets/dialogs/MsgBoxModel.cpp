#include "MsgBoxModel.h"

#include "platform/messages/MessageError.h"

namespace {

HostMessage readMessage(MessageReader arguments)
{
    static const std::pair<const char *, MessageType::Type> types[] = {
        {"error", MessageType::Error},
        {"question", MessageType::Question},
        {"warning", MessageType::Warning},
        {"info", MessageType::Info},
    };
    HostMessage message;
    QString icon;
    bool hasText = false;
    arguments.readMap([&](QByteArrayView key, MessageReader &value) {
        if (key == "msg") {
            message.text = value.readString();
            hasText = true;
        }
        for (const auto &[name, text] :
             {std::pair("title", &message.title), std::pair("icon", &icon), std::pair("okText", &message.okText),
              std::pair("cancelText", &message.cancelText)}) {
            if (key == name && !value.nextIsNull())
                *text = value.readString();
        }
    });
    if (!hasText)
        throw MessageError(QStringLiteral("Expected a message with the text \"msg\""));
    for (const auto &[name, type] : types) {
        if (icon == QLatin1StringView(name)) {
            message.type = type;
            message.typeName = icon;
        }
    }
    return message;
}

} // namespace

MsgBoxModel::MsgBoxModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/msgBoxChannel"))
{
    m_channel.on("show", [this](const MessageReader &arguments, const MethodChannel::Respond &respond) {
        const HostMessage message = readMessage(arguments);
        const int end = rowCount();
        beginInsertRows({}, end, end);
        m_open.append({message, respond});
        endInsertRows();
        emit hasMessagesChanged();
    });
}

QVariant MsgBoxModel::data(const QModelIndex &index, int) const
{
    return index.isValid() ? QVariant::fromValue(m_open[index.row()].message) : QVariant();
}

void MsgBoxModel::close(int row, const QVariant &answer)
{
    beginRemoveRows({}, row, row);
    const Open closed = m_open.takeAt(row);
    endRemoveRows();
    emit hasMessagesChanged();

    const bool declined = answer.isValid() ? answer.toInt() == MessageResult::No : closed.message.canBeDeclined();
    m_channel.call(QLatin1StringView("msgBoxResult"), !declined);
    closed.respond({});
}
