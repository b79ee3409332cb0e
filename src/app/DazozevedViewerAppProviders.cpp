#include "DazozevedViewerAppProviders.h"

#include "platform/StorageManager.h"
#include "session/MultiWindowManager.h"
#include "shell/MessageBus.h"
#include "shell/PortalModel.h"
#include "shell/Registry.h"

void DazozevedViewerAppProviders::ensureInitialized(BinaryMessenger &host, LoomWindowManager &, int windowId)
{
    models().add(new MessageBus(nullptr));
    models().add(new PortalModel(host));
    models().add(new MultiWindowManager(host, locate<StorageManager>(), windowId));
}
