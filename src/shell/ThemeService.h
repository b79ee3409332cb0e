#pragma once

#include "ThemeMode.h"

#include "platform/MethodChannel.h"

#include <QObject>

// The theme mode that the host sends while the window runs. At the start it's a launch argument.
class ThemeService : public QObject
{
    Q_OBJECT

public:
    explicit ThemeService(BinaryMessenger &host);

signals:
    void themeModeReceived(ThemeMode mode);

private:
    MethodChannel m_channel;
};
