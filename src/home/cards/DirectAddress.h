#pragma once

#include "shell/host_services/DazozevToDeviceService.h"

#include <QObject>
#include <QPointer>
#include <QtQml/qqmlregistration.h>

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
    // The host's objection to the text as it stands.
    const QString &errorText() const { return m_errorText; }
    bool isLoading() const { return m_isLoading; }

    Q_INVOKABLE void edit(const QString &text);
    Q_INVOKABLE void submit();

signals:
    void changed();

private:
    void answered(const QString &sent, const QString &objection);

    DazozevToDeviceService *m_service = nullptr;
    QString m_text;
    QString m_errorText;
    bool m_isLoading = false;
};
