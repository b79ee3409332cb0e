#pragma once

#include "platform/link/MethodChannel.h"

#include <QObject>

// The host's side of a window's start: when the window may be spoken to, and when it may show itself.
class StartUp : public QObject
{
    Q_OBJECT

public:
    explicit StartUp(BinaryMessenger &window);

signals:
    // All its handlers are in place.
    void ready();
    void started();

private:
    MethodChannel m_channel;
};
