#include "Factor.h"

#include "platform/messages/MessageError.h"
#include "platform/messages/MessageReader.h"

#include <optional>

namespace {

Factor::SignInFactorType typeNamed(QByteArrayView name)
{
    if (name == "TOTP")
        return Factor::SignInFactorType::Totp;
    if (name == "BACKUP_CODES")
        return Factor::SignInFactorType::Backup;
    if (name == "DEVICE_AUTH")
        return Factor::SignInFactorType::DeviceAuth;
    throw MessageError(QStringLiteral("Invalid"));
}

} // namespace

Factor Factor::read(MessageReader &reader)
{
    std::optional<SignInFactorType> type;
    std::optional<QString> id;
    int backupDigits = 0;
    reader.readMap([&](QByteArrayView key, MessageReader &value) {
        if (key == "type")
            type = typeNamed(value.readUtf8());
        else if (key == "id")
            id = value.readString();
        else if (key == "backupDigits" && !value.nextIsNull())
            backupDigits = value.readInt32();
    });
    if (!type || !id)
        throw MessageError(QStringLiteral("Invalid"));
    return {*type, *id, backupDigits};
}
