#pragma once

#include "InboundAuthModel.h"

#include <QPointer>

// The account with the Duo service while it is being changed. It shows what the host keeps until somebody types.
class DuoForm : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InboundAuthModel *methods READ methods WRITE setMethods NOTIFY changed REQUIRED)
    Q_PROPERTY(bool isOpen READ isOpen NOTIFY changed)
    Q_PROPERTY(QString integrationKey READ integrationKey WRITE setIntegrationKey NOTIFY changed)
    Q_PROPERTY(QString secretKey READ secretKey WRITE setSecretKey NOTIFY changed)
    Q_PROPERTY(QString apiHost READ apiHost WRITE setApiHost NOTIFY changed)
public:
    explicit DuoForm(QObject *parent = nullptr) : QObject(parent) {}

    InboundAuthModel *methods() const { return m_methods; }
    void setMethods(InboundAuthModel *methods);
    bool isOpen() const { return m_isOpen; }
    const QString &integrationKey() const { return m_duo.integrationKey; }
    const QString &secretKey() const { return m_duo.secretKey; }
    const QString &apiHost() const { return m_duo.apiHost; }
    void setIntegrationKey(const QString &key) { type(m_duo.integrationKey, key); }
    void setSecretKey(const QString &key) { type(m_duo.secretKey, key); }
    void setApiHost(const QString &host) { type(m_duo.apiHost, host); }

    Q_INVOKABLE void open();
    // Sends the values and closes. It opens again with them if the host refuses.
    Q_INVOKABLE void finish();

signals:
    void changed();

private:
    void type(QString &value, const QString &text);
    void follow();

    QPointer<InboundAuthModel> m_methods;
    DuoSettings m_duo;
    bool m_isOpen = false;
    bool m_isTyped = false;
};
