#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// Whether scroll bars are there all the time or only while something scrolls, as the host says.
class ScrollbarVisibilityService : public QObject, public Shared<ScrollbarVisibilityService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool alwaysShowScrollbars READ alwaysShowScrollbars NOTIFY alwaysShowScrollbarsChanged)
public:
    explicit ScrollbarVisibilityService(BinaryMessenger &host);

    bool alwaysShowScrollbars() const { return m_alwaysShowScrollbars; }

signals:
    void alwaysShowScrollbarsChanged();

private:
    void setAlwaysShowScrollbars(bool always);

    NativeChannel m_channel;
    bool m_alwaysShowScrollbars = false;
};
