#pragma once

class BinaryMessenger;
class LoomWindowManager;

// The services of each kind of window, in the order in which they come into being.
void initServiceLocatorDazozevApp(BinaryMessenger &host, LoomWindowManager &window);
void initServiceLocatorDazozevedViewer(BinaryMessenger &host, LoomWindowManager &window);
