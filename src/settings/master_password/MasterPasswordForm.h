#pragma once

#include "MasterPasswordService.h"

// What is typed to set, change, remove or forget the master password, until the host has agreed.
class MasterPasswordForm : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(MasterPasswordService *service MEMBER m_service NOTIFY changed REQUIRED)
    Q_PROPERTY(Purpose purpose MEMBER m_purpose NOTIFY changed REQUIRED)
    Q_PROPERTY(QString current MEMBER m_current NOTIFY changed)
    Q_PROPERTY(QString chosen MEMBER m_chosen NOTIFY changed)
    Q_PROPERTY(QString repeated MEMBER m_repeated NOTIFY changed)
    Q_PROPERTY(bool canSend READ canSend NOTIFY changed)
    Q_PROPERTY(bool isWaiting READ isWaiting NOTIFY changed)
    Q_PROPERTY(QString error READ error NOTIFY changed)
public:
    enum Purpose { Set, Change, Remove, Forget };
    Q_ENUM(Purpose)

    explicit MasterPasswordForm(QObject *parent = nullptr) : QObject(parent) {}

    bool canSend() const;
    bool isWaiting() const { return m_isWaiting; }
    const QString &error() const { return m_error; }
    Q_INVOKABLE void send();

signals:
    void changed();
    // The host has done it.
    void done();
    // What was typed is of no more use.
    void refused();

private:
    void finish(MasterPasswordService::Outcome outcome, const QString &error);

    MasterPasswordService *m_service = nullptr;
    Purpose m_purpose = Set;
    QString m_current;
    QString m_chosen;
    QString m_repeated;
    QString m_error;
    // The host has one request at a time.
    bool m_isWaiting = false;
};
