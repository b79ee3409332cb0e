#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>
#include <QVariantMap>

class AppNavigationViewModel;
class OutboundSettingsModel;
class SignInModel;

// What can be done with the account: what the host finds wrong with it, with the ways out of that, and leaving it.
class AccountMenu : public QObject, public Shared<AccountMenu>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isMarked READ isMarked NOTIFY changed)
    Q_PROPERTY(QString condition READ condition NOTIFY changed)
    Q_PROPERTY(QString solution READ solution NOTIFY changed)
    Q_PROPERTY(QVariantList actions READ actions NOTIFY changed)
public:
    AccountMenu(SignInModel &account, AppNavigationViewModel &navigation, OutboundSettingsModel &settings);

    // The account's picture carries a warning.
    bool isMarked() const;
    // Empty when nothing is wrong.
    QString condition() const;
    QString solution() const;
    // Each with its `text` and its `target`.
    QVariantList actions() const;

    Q_INVOKABLE void act(const QString &target);
    Q_INVOKABLE void signOut();

signals:
    void changed();

private:
    SignInModel &m_account;
    AppNavigationViewModel &m_navigation;
    OutboundSettingsModel &m_settings;
};
