#pragma once

class BinaryMessenger;
class LoomWindowManager;

// The models of a session, shared by the views of a viewer window.
namespace DazozevedViewerAppProviders {
void ensureInitialized(BinaryMessenger &host, LoomWindowManager &window, int windowId);
}
