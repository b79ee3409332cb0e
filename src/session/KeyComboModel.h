#pragma once

#include "platform/MethodChannel.h"

#include <QQmlEngine>

// Sends the remote computer the keys that this one would keep for itself.
class KeyComboModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit KeyComboModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/sendCad")) {}
    static KeyComboModel *create(QQmlEngine *, QJSEngine *);

    // Ctrl+Alt+Del.
    Q_INVOKABLE void invokeSendKeyCombo() { m_channel.call(QLatin1StringView("sendCad")); }

private:
    MethodChannel m_channel;
};
