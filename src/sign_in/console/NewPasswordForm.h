#pragma once

#include <QObject>
#include <QQmlEngine>

// Whether a new password and its repetition may be sent to the console.
class NewPasswordForm : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString passwordError READ passwordError NOTIFY changed)
    Q_PROPERTY(QString confirmationError READ confirmationError NOTIFY changed)
public:
    explicit NewPasswordForm(QObject *parent = nullptr);

    QString passwordError() const;
    QString confirmationError() const;

    Q_INVOKABLE void passwordEdited(const QString &password);
    Q_INVOKABLE void confirmationEdited(const QString &confirmation, const QString &password);
    Q_INVOKABLE bool allows(const QString &password, const QString &confirmation) const;

signals:
    void changed();

private:
    enum class Problem { None, Short, Different };

    QString text(Problem problem) const;

    Problem m_password = Problem::None;
    Problem m_confirmation = Problem::None;
};
