#pragma once

#include "l10n/AppLocalizations.h"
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
    Q_INVOKABLE void toggleLocalInput()
    {
        const AppLocalizations &texts = AppLocalizations::current();
        // Its first line names it, and the others explain it.
        const QString text =
            m_disabled ? texts.session_toolbar_unlock_local_inputs() : texts.session_toolbar_lock_local_inputs();
        m_channel.order(QLatin1StringView("toggle"), {}, text.section(u'\n', 0, 0));
    }

signals:
    void canControlChanged();
    void disabledChanged();

private:
    MethodChannel m_channel;
    Q_OBJECT_BINDABLE_PROPERTY(LocalInputCubit, bool, m_canControl, &LocalInputCubit::canControlChanged)
    Q_OBJECT_BINDABLE_PROPERTY(LocalInputCubit, bool, m_disabled, &LocalInputCubit::disabledChanged)
};
