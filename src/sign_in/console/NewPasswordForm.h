#pragma once

#include "account/SignInModel.h"

#include <QQuickItem>

// Sends a new password to the console once it was repeated.
class NewPasswordForm : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SignInModel *account MEMBER m_account REQUIRED)
    Q_PROPERTY(bool canSave READ canSave NOTIFY changed)
    Q_PROPERTY(QString passwordError READ passwordError NOTIFY changed)
    Q_PROPERTY(QString confirmationError READ confirmationError NOTIFY changed)
public:
    explicit NewPasswordForm(QObject *parent = nullptr);

    bool canSave() const;
    QString passwordError() const;
    QString confirmationError() const;

    Q_INVOKABLE void editPassword(const QString &password);
    Q_INVOKABLE void editConfirmation(const QString &confirmation);
    Q_INVOKABLE void save();
    // The keyboard has gone from this one. That saves too, but not on the way to a button, which may be there to cancel.
    Q_INVOKABLE void leave(QQuickItem *field);

signals:
    void changed();

private:
    enum class Problem { None, Short, Different };

    QString text(Problem problem) const;

    SignInModel *m_account = nullptr;
    QString m_password;
    QString m_confirmation;
    // Edited since it was last sent.
    bool m_isNew = false;
    Problem m_passwordProblem = Problem::None;
    Problem m_confirmationProblem = Problem::None;
};
