#pragma once

#include "platform/NativeChannel.h"

#include <QObject>

// How far the host has come with a connection.
class DazozevionProgressService : public QObject
{
    Q_OBJECT

public:
    explicit DazozevionProgressService(BinaryMessenger &host);

signals:
    void statusTextStream(const QString &text);
    void connectionSuccessfulStream();

private:
    NativeChannel m_channel;
};
