#pragma once

#include "my_device/server/ServerUiChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// The server's report on itself, for people who look for a fault.
class MyDeviceDiagnosticsModel : public QObject, public Shared<MyDeviceDiagnosticsModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString diagnostics READ diagnostics NOTIFY changed)
public:
    explicit MyDeviceDiagnosticsModel(ServerUiChannel &serverUi)
    {
        serverUi.on("updateDiagnostics", [this](const QString &diagnostics) {
            m_diagnostics = diagnostics;
            emit changed();
        });
    }

    const QString &diagnostics() const { return m_diagnostics; }

signals:
    void changed();

private:
    QString m_diagnostics;
};
