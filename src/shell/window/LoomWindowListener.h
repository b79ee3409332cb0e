#pragma once

// Told of what happens to the window; overrides only what it needs. Whoever adds one to the LoomWindowManager removes it
// before it goes.
class LoomWindowListener
{
public:
    virtual void onWindowFocus() {}
    virtual void onWindowBlur() {}
    virtual void onWindowMoved() {}
    virtual void onWindowResized() {}
    virtual void onWindowClose() {}
    virtual void onEnterFullScreen() {}
    virtual void onLeaveFullScreen() {}
    virtual void onWindowRestored() {}

protected:
    ~LoomWindowListener() = default;
};
