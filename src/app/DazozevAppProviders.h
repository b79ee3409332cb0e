#pragma once

class BinaryMessenger;
class LoomWindowManager;

// The models that the main window's views share.
namespace DazozevAppProviders {
void ensureInitialized(BinaryMessenger &host, LoomWindowManager &window);
}
