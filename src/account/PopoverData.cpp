#include "PopoverData.h"

#include "platform/messages/ReadAs.h"

PopoverData PopoverData::read(MessageReader &reader)
{
    PopoverData data;
    reader.readMap([&data](QByteArrayView key, MessageReader &value) {
        if (value.nextIsNull())
            return;
        if (key == "show")
            data.show = value.readBool();
        else if (key == "condition")
            data.condition = value.readString();
        else if (key == "solution")
            data.solution = value.readString();
        else if (key == "actions")
            for (const QList<QString> &action : readAs<QList<QList<QString>>>(value))
                data.actions.append({action.value(0), action.value(1)});
    });
    return data;
}
