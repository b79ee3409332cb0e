#pragma once

#include "platform/NativeChannel.h"

#include <QQmlEngine>

// Connections that were opened from a link.
class UriDazozevService : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit UriDazozevService(BinaryMessenger &host);
    static UriDazozevService *create(QQmlEngine *, QJSEngine *);

signals:
    // The user may not connect to the link's computer.
    void showAccessDeniedError();

private:
    NativeChannel m_channel;
};
