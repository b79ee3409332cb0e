/*
 * Tells a window the paths for logs and recordings. The paths are only put together, nothing is
 * created on disk, and a request to open a folder just logs a line.
 */
#pragma once

#include "host/windows/Feature.h"

#include <QDir>

// Says where a log goes.
class LogPlace : public Feature
{
    Q_OBJECT

public:
    LogPlace(FeatureWindow &window, const QString &channel, const QString &file)
        : Feature(window), m_channel(window.link, channel)
    {
        // The file name is copied into the function, which runs long after the constructor's
        // argument may be gone.
        m_channel.on("requestLogLocation", [this, file] {
            m_channel.call(QLatin1StringView("requestLogLocationResult"), QDir::temp().filePath(file));
        });
        m_channel.on("openLogLocation", [] { qInfo("The folder of the log would open now"); });
    }

private:
    HostChannel m_channel;
};

// Says where recorded sessions go.
class RecordingPlace : public Feature
{
    Q_OBJECT

public:
    explicit RecordingPlace(FeatureWindow &window)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.dazozev/outboundRecording"))
    {
        m_channel.on("requestRecordingLocation", [this] {
            const QString chosen =
                this->window().host.settings.outbound.value(QStringLiteral("SessionRecordStorageFolder"));
            // The setting is read at each request, so a new folder counts from the next one on.
            const QDir folder(chosen.isEmpty() ? QDir::home().filePath(QStringLiteral("Recordings")) : chosen);
            // Two values go out: the folder, and a sample of a file in it. With nothing chosen and
            // a home of /home/me, they are /home/me/Recordings and
            // /home/me/Recordings/COMPUTER-DATE-TIME.webm.
            m_channel.call(QLatin1StringView("requestRecordingLocationResult"),
                           values(folder.path(), folder.filePath(QStringLiteral("COMPUTER-DATE-TIME.webm"))));
        });
        m_channel.on("openRecordingLocation", [] { qInfo("The folder of the recordings would open now"); });
    }

private:
    HostChannel m_channel;
};
