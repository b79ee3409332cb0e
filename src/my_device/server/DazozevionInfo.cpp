#include "DazozevionInfo.h"

#include "platform/messages/MessageReader.h"
#include "platform/messages/NamedArguments.h"

DazozevionInfo DazozevionInfo::read(MessageReader &reader)
{
    const NamedArguments values(reader.readValue());
    DazozevionInfo info;
    info.userType = values.text("userType");
    info.peerDisplayAddr = values.text("peerDisplayAddr");
    info.permissions = values.text("permissions");
    info.peerAddr = values.text("peerAddr");
    info.localAddr = values.text("localAddr");
    return info;
}
