#include "MessageBus.h"

#include "Registry.h"

MessageBus *MessageBus::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<MessageBus>();
}
