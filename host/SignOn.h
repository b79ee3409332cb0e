#pragma once

#include "Device.h"

#include "platform/link/NativeChannel.h"

#include <QObject>
#include <QSet>

// What the person has asked the host to remember, for one run.
struct SignOnMemory
{
    QSet<QString> passwords;
    QSet<QString> unencrypted;
};

// Leads a viewer window from "connecting" to the desktop: progress, identity and encryption, user name and password.
class SignOn : public QObject
{
    Q_OBJECT

public:
    SignOn(BinaryMessenger &window, const Device &device, SignOnMemory &memory);

    void start();

    // Between two steps, in milliseconds: a real computer is far away.
    static inline int stepTime = 600;

signals:
    void passed();
    void givenUp();

private:
    void showProgress(const QString &text);
    void goOn(void (SignOn::*step)());
    void reach();
    void checkIdentity();
    void askPassword();
    void checkPassword(const QVariantList &given);
    void finish();
    void showError(const QString &text, void (SignOn::*then)());

    QVariantMap identity() const;

    Device m_device;
    SignOnMemory &m_memory;
    void (SignOn::*m_afterError)() = nullptr;
    NativeChannel m_progress;
    NativeChannel m_security;
    NativeChannel m_askPassword;
    NativeChannel m_password;
    MethodChannel m_messages;
};
