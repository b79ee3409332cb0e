#pragma once

#include "l10n/AppLocalizations.h"
#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

// Where the host writes a log.
class LogLocation : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("There is one for each log")
    Q_PROPERTY(QString location READ location NOTIFY locationChanged)
public:
    LogLocation(BinaryMessenger &host, const QString &channel) : m_channel(host, channel)
    {
        m_channel.on("requestLogLocationResult", [this](const QString &location) { m_location = location; });
    }

    QString location() const { return m_location; }
    Q_INVOKABLE void requestLogLocation() { m_channel.call(QLatin1StringView("requestLogLocation")); }
    // In the system's file browser.
    Q_INVOKABLE void openLogLocation()
    {
        m_channel.order(QLatin1StringView("openLogLocation"), {}, AppLocalizations::current().show_in_folder());
    }

signals:
    void locationChanged();

private:
    NativeChannel m_channel;
    Q_OBJECT_BINDABLE_PROPERTY(LogLocation, QString, m_location, &LogLocation::locationChanged)
};

class OutboundLogService : public LogLocation, public Shared<OutboundLogService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit OutboundLogService(BinaryMessenger &host)
        : LogLocation(host, QStringLiteral("com.ostrane.dazozev/outboundLog"))
    {
    }
};

class ServerLogService : public LogLocation, public Shared<ServerLogService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit ServerLogService(BinaryMessenger &host)
        : LogLocation(host, QStringLiteral("com.ostrane.dazozev/serverLog"))
    {
    }
};
