#pragma once

#include "Refusing.h"

class DesktopScene;

// Types on the demo computer what a person would otherwise have to type there.
class Keystrokes : public Feature
{
    Q_OBJECT

public:
    Keystrokes(FeatureWindow &window, DesktopScene &scene, Refusing &refusing);

    void showDesktop() override;

private:
    HostChannel m_password;
    HostChannel m_clipboard;
};
