#pragma once

class AnalyticsService;
class BinaryMessenger;
class LoomWindowManager;
class StorageManager;

// What the objects of every module are made of: the window that they belong to.
struct WindowParts
{
    BinaryMessenger &host;
    LoomWindowManager &window;
    StorageManager &preferences;
    AnalyticsService &analytics;
};
