#pragma once

#include "shell/host_services/DazozevToDeviceService.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

#include <memory>

// An address that is typed in to connect to it. The host says first whether it will do.
class DirectAddress : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DazozevToDeviceService *service MEMBER m_service NOTIFY changed REQUIRED)
    Q_PROPERTY(QString text READ text NOTIFY changed)
    Q_PROPERTY(QString errorText READ errorText NOTIFY changed)
    Q_PROPERTY(bool isLoading READ isLoading NOTIFY changed)
public:
    using QObject::QObject;

    const QString &text() const { return m_text; }
    // Why the host doesn't connect to it.
    const QString &errorText() const { return m_errorText; }
    bool isLoading() const { return m_attempt != nullptr; }

    // Takes back what was submitted: it would be the wrong computer.
    Q_INVOKABLE void edit(const QString &text);
    Q_INVOKABLE void submit();

signals:
    void changed();

private:
    void connectTo(const QString &address);
    void finish(const QString &error);

    DazozevToDeviceService *m_service = nullptr;
    QString m_text;
    QString m_errorText;
    // Until the host has taken or refused the address.
    std::unique_ptr<QObject> m_attempt;
};
