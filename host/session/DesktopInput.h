#pragma once

#include "host/windows/Feature.h"

class Annotation;
class DesktopScene;

// The pointer, the wheel and the keys, on their way to the remote desktop.
class DesktopInput : public Feature
{
    Q_OBJECT

public:
    DesktopInput(FeatureWindow &window, DesktopScene &scene, Annotation &annotation);

signals:
    // The person ends the session.
    void sessionClosed();

private:
    HostChannel m_desktop;
    HostChannel m_keys;
    HostChannel m_combination;
};
