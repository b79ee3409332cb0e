#pragma once

#include "account/SignInModel.h"

#include <QQmlEngine>

// Checks a name and a password before they go to the host. The form that shows it owns the fields.
class CredentialsForm : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SignInModel *account MEMBER m_account REQUIRED)
    // The console's accounts have names of any kind, the others' are e-mail addresses.
    Q_PROPERTY(bool forConsole MEMBER m_forConsole NOTIFY changed)
    Q_PROPERTY(QString nameError READ nameError NOTIFY changed)
    Q_PROPERTY(QString passwordError READ passwordError NOTIFY changed)
public:
    explicit CredentialsForm(QObject *parent = nullptr);

    QString nameError() const;
    QString passwordError() const;

    Q_INVOKABLE bool isName(const QString &text) const;
    // Sends them, unless something is wrong or an earlier attempt still runs. A password that was sent is to be
    // forgotten.
    Q_INVOKABLE void submit(const QString &name, const QString &password);

signals:
    void changed();
    void nameRefused();
    void passwordRefused();
    void sent();

private:
    SignInModel *m_account = nullptr;
    bool m_forConsole = false;
    bool m_nameIsWrong = false;
    bool m_passwordIsMissing = false;
};
