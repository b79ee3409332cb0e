/*
 * Builds a Permission from one map in the host's message. The fields are gathered in optionals
 * first, so that one that never came can be told from one that is false or empty.
 */
#include "Permission.h"

#include "platform/messages/ReadAs.h"

Permission Permission::read(MessageReader &reader)
{
    Permission permission;
    std::optional<int> code;
    std::optional<QString> description;
    std::optional<QStringList> globalParams;
    std::optional<bool> allowed;
    std::optional<bool> denied;
    std::optional<bool> leftOpen;
    reader.readMap([&](QByteArrayView key, MessageReader &value) {
        if (key == "code")
            code = readAs<int>(value);
        else if (key == "description")
            description = readAs<QString>(value);
        else if (key == "globalParams")
            globalParams = readAs<QList<QString>>(value);
        else if (key == "isPolicyLocked")
            permission.isPolicyLocked = readAs<std::optional<bool>>(value).value_or(false);
        else if (key == "allowed")
            allowed = readAs<bool>(value);
        else if (key == "denied")
            denied = readAs<bool>(value);
        else if (key == "notSpecified")
            leftOpen = readAs<bool>(value);
    });
    // Only isPolicyLocked may be missing, and then counts as false. Without any of the others the
    // read fails.
    if (!code || !description || !globalParams || !allowed || !denied || !leftOpen)
        throw MessageError(QStringLiteral("Expected a permission's code, description, globalParams and state"));
    permission.code = *code;
    permission.description = *description;
    permission.globalParams = *globalParams;
    permission.isLeftOpen = *leftOpen;
    // With both flags false `allowed` stays empty, which differs from a refusal: denied alone
    // gives false, and allowed gives true even beside denied.
    if (*allowed || *denied)
        permission.allowed = *allowed;
    return permission;
}
