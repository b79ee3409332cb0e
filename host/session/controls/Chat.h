#pragma once

#include "Refusing.h"

class DesktopScene;

// Somebody polite at the demo computer, who answers every message. Both stand in a window of its desktop.
class Chat : public Feature
{
    Q_OBJECT

public:
    Chat(FeatureWindow &window, const QString &computer, DesktopScene &scene, Refusing &refusing);

    void showDesktop() override;
    void loseDesktop() override;

private:
    HostChannel m_state;
    HostChannel m_chat;
    QString m_computer;
};
