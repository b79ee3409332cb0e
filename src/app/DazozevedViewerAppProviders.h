#pragma once

class BinaryMessenger;
class LoomWindowManager;

// The models of a viewer window, shared by its views.
namespace DazozevedViewerAppProviders {
// Those of the session itself. They know no service, so that there can be a session before there are services.
void ensureInitialized(BinaryMessenger &host, LoomWindowManager &window, int windowId);
// Those that stand between the services and their views.
void createBlocs(LoomWindowManager &window);
} // namespace DazozevedViewerAppProviders
