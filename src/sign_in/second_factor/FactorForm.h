#pragma once

#include "account/SignInModel.h"

#include <QQmlEngine>

// Whether a code can be one of the selected factor.
class FactorForm : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SignInModel *account READ account WRITE setAccount REQUIRED)
    Q_PROPERTY(QString codeError READ codeError NOTIFY changed)
public:
    explicit FactorForm(QObject *parent = nullptr);

    SignInModel *account() const { return m_account; }
    void setAccount(SignInModel *account);
    QString codeError() const;

    Q_INVOKABLE void codeEdited(const QString &code);
    Q_INVOKABLE void submit(const QString &code);

    // What a factor is called, and its automation key, which no other one has.
    Q_INVOKABLE QString label(int index) const;
    Q_INVOKABLE QString key(int index) const;

signals:
    void changed();

private:
    bool isComplete(const QString &code) const;

    SignInModel *m_account = nullptr;
    QString m_code;
    bool m_checks = false;
};
