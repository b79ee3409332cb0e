#pragma once

#include "host/devices/Device.h"
#include "host/windows/Feature.h"

class MessageBox;
class Questions;

// Leads a viewer window from "connecting" to the desktop: progress, identity and encryption, user name and password.
class SignOn : public Feature
{
    Q_OBJECT

public:
    SignOn(FeatureWindow &window, const Device &device, MessageBox &messages, Questions &questions);

    void begin();
    // The connection has ended by itself; a reason takes the place of what the window says of it.
    void showEnd(const QString &reason);

    // Between two steps, in milliseconds: a real computer is far away.
    static inline int stepTime = 600;

signals:
    void passed();
    void givenUp();
    // The computer restarts, or the console wants it.
    void lost(const QString &reason);

private:
    void showProgress(const QString &text);
    void goOn(void (SignOn::*step)());
    void reach();
    void checkIdentity();
    void askPassword();
    void checkPassword(const QString &user, const QString &password, bool remember);
    void finish();
    void showError(const QString &text, void (SignOn::*then)());

    QVariantMap identity() const;

    Device m_device;
    SignOnMemory &m_memory;
    MessageBox &m_messages;
    Questions &m_questions;
    HostChannel m_progress;
    HostChannel m_security;
    HostChannel m_askPassword;
    HostChannel m_password;
};
