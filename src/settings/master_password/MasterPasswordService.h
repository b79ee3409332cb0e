#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

#include <functional>

class SettingsCubit;

// The master password, which guards the passwords that the host remembers. The host holds and checks it.
class MasterPasswordService : public QObject, public Shared<MasterPasswordService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // The host has told how it stands.
    Q_PROPERTY(bool isKnown READ isKnown NOTIFY changed)
    Q_PROPERTY(bool isSet READ isSet NOTIFY changed)
    // Passwords are kept in the system's own store, which a policy can forbid.
    Q_PROPERTY(bool platformStoreSupported READ platformStoreSupported NOTIFY changed)
    // How long the host remembers it once it was entered, as the host says it.
    Q_PROPERTY(QString delayText READ delayText NOTIFY changed)
public:
    explicit MasterPasswordService(BinaryMessenger &host);

    bool isKnown() const { return m_isKnown; }
    bool isSet() const { return m_isSet; }
    bool platformStoreSupported() const { return m_platformStoreSupported; }
    const QString &delayText() const { return m_delayText; }

    Q_INVOKABLE void requestUpdateUi() { m_channel.call(QLatin1StringView("requestUpdateUi")); }

    // The host may refuse what was typed, or not get to judge it. The error is its reason, if it gave one.
    enum class Outcome { Done, Refused, Failed };
    using Answered = std::function<void(Outcome outcome, const QString &error)>;
    void changeMaster(bool needsOld, const QString &oldPassword, const QString &newPassword, QObject *context,
                      const Answered &answered);
    void removeMaster(const QString &password, QObject *context, const Answered &answered);
    // The remembered passwords go with it.
    void forgetMaster(QObject *context, const Answered &answered);

signals:
    void changed();

private:
    NativeChannel m_channel;
    bool m_isKnown = false;
    bool m_isSet = false;
    bool m_platformStoreSupported = false;
    QString m_delayText;
};
