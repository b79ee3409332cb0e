#pragma once

#include "account/SignInModel.h"

#include <QQmlEngine>

// Checks what names an account to its organisation, and hands it to the host.
class SsoForm : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SignInModel *account MEMBER m_account REQUIRED)
    Q_PROPERTY(QString error READ error NOTIFY changed)
public:
    explicit SsoForm(QObject *parent = nullptr);

    QString error() const;

    // An e-mail address, or else an identifier of any kind.
    Q_INVOKABLE void useEmail(bool useEmail);
    Q_INVOKABLE void edited() { setWrong(false); }
    // Where the sign-in begins by itself, this begins it again.
    Q_INVOKABLE void submit(const QString &text);

signals:
    void changed();
    // The field is to have the focus.
    void fieldWanted();

private:
    void setWrong(bool isWrong);

    SignInModel *m_account = nullptr;
    bool m_isWrong = false;
};
