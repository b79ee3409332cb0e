#include "Scope.h"

#include "platform/messages/MessageError.h"

namespace {

QStringList readTexts(MessageReader &reader)
{
    QStringList texts;
    reader.readList([&](MessageReader &item) { texts.append(item.readString()); });
    return texts;
}

} // namespace

Group Group::fromMap(MessageReader &reader)
{
    Group group;
    reader.readMap([&](QByteArrayView key, MessageReader &value) {
        if (value.nextIsNull())
            return;
        if (key == "id")
            group.id = value.readString();
        else if (key == "name")
            group.name = value.readString();
    });
    return group;
}

Scope Scope::fromMap(MessageReader &reader)
{
    Scope scope;
    bool hasId = false;
    bool hasGroups = false;
    bool hasRestrictions = false;
    bool hasChildren = false;
    reader.readMap([&](QByteArrayView key, MessageReader &value) {
        if (value.nextIsNull())
            return;
        if (key == "id") {
            scope.id = value.readString();
            hasId = true;
        } else if (key == "name") {
            scope.name = value.readString();
            scope.lowerName = scope.name.toLower();
        } else if (key == "groups") {
            value.readList([&](MessageReader &item) { scope.groups.append(Group::fromMap(item)); });
            hasGroups = true;
        } else if (key == "maxSessions") {
            scope.maxSessions = value.readInt();
        } else if (key == "canManageTeam") {
            scope.canManageTeam = value.readBool();
        } else if (key == "restrictions") {
            scope.restrictions = readTexts(value);
            hasRestrictions = true;
        } else if (key == "children") {
            scope.children = readTexts(value);
            hasChildren = true;
        } else if (key == "rootId") {
            scope.rootId = value.readString();
        } else if (key == "limitedAccess") {
            scope.limitedAccess = value.readBool();
        } else if (key == "subscriptionName" || key == "icon") {
            value.readUtf8();
        } else if (key == "entriesSize") {
            // They are added up.
            scope.entriesSize = std::clamp<qint64>(value.readInt(), 0, std::numeric_limits<int>::max());
        } else if (key == "activeSessions") {
            value.readInt();
        } else if (key == "canAdd" || key == "canDelete" || key == "adminCanAdd") {
            value.readBool();
        }
    });
    if (!hasId || !hasGroups || !hasRestrictions || !hasChildren)
        throw MessageError(QStringLiteral("Expected a scope with \"id\", \"groups\", \"restrictions\" and "
                                          "\"children\""));
    return scope;
}
