#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// Locks the remote computer's own keyboard and mouse. Whether that can be done, and is, the host tells.
class LocalInputCubit : public QObject, public Shared<LocalInputCubit>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool canControl READ canControl NOTIFY canControlChanged)
    Q_PROPERTY(bool disabled READ disabled NOTIFY disabledChanged)
public:
    explicit LocalInputCubit(BinaryMessenger &host)
        : m_channel(host, QStringLiteral("com.ostrane.viewer/localInputChannel"))
    {
        m_channel.on("setCanControl", [this](bool canControl) { m_canControl = canControl; });
        m_channel.on("setDisabled", [this](bool disabled) { m_disabled = disabled; });
    }

    bool canControl() const { return m_canControl; }
    bool disabled() const { return m_disabled; }
    Q_INVOKABLE void toggleLocalInput() { m_channel.call(QLatin1StringView("toggle")); }

signals:
    void canControlChanged();
    void disabledChanged();

private:
    MethodChannel m_channel;
    Q_OBJECT_BINDABLE_PROPERTY(LocalInputCubit, bool, m_canControl, &LocalInputCubit::canControlChanged)
    Q_OBJECT_BINDABLE_PROPERTY(LocalInputCubit, bool, m_disabled, &LocalInputCubit::disabledChanged)
};
