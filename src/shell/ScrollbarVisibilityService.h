#pragma once

#include "platform/NativeChannel.h"

#include <QQmlEngine>

// Whether scroll bars are there all the time or only while something scrolls, as the host says.
class ScrollbarVisibilityService : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool alwaysShowScrollbars READ alwaysShowScrollbars NOTIFY alwaysShowScrollbarsChanged)
public:
    explicit ScrollbarVisibilityService(BinaryMessenger &host);
    static ScrollbarVisibilityService *create(QQmlEngine *, QJSEngine *);

    bool alwaysShowScrollbars() const { return m_alwaysShowScrollbars; }

signals:
    void alwaysShowScrollbarsChanged();

private:
    void setAlwaysShowScrollbars(bool always);

    NativeChannel m_channel;
    bool m_alwaysShowScrollbars = false;
};
