#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

// What the host says of sharing this computer's printer.
class PrintingService : public QObject, public Shared<PrintingService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString disabledText READ disabledText NOTIFY changed)
    Q_PROPERTY(QString infoText READ infoText NOTIFY changed)
public:
    explicit PrintingService(BinaryMessenger &host)
        : m_channel(host, QStringLiteral("com.ostrane.dazozev/outboundPrinting"))
    {
        m_channel.on("printingInfoRes", [this](const NamedArguments &info) {
            const QString disabledText = info.text("disabledText");
            m_infoText = info.text("infoText");
            m_disabledText = disabledText;
            emit changed();
        });
    }

    // While it isn't shared, and while it is.
    const QString &disabledText() const { return m_disabledText; }
    const QString &infoText() const { return m_infoText; }
    Q_INVOKABLE void requestPrintingInfo() { m_channel.call(QLatin1StringView("requestPrintingInfo")); }

signals:
    void changed();

private:
    NativeChannel m_channel;
    QString m_disabledText;
    QString m_infoText;
};
