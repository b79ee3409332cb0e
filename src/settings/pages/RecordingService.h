#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

class FilePicker;
class SettingsCubit;

// Where the host stores recorded sessions.
class RecordingService : public QObject, public Shared<RecordingService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString folder READ folder NOTIFY changed)
    Q_PROPERTY(QString fileNameFormat READ fileNameFormat NOTIFY changed)
public:
    RecordingService(BinaryMessenger &host, FilePicker &files);

    const QString &folder() const { return m_folder; }
    const QString &fileNameFormat() const { return m_fileNameFormat; }
    Q_INVOKABLE void requestRecordingLocation() { m_channel.call(QLatin1StringView("requestRecordingLocation")); }
    // In the system's file browser.
    Q_INVOKABLE void openRecordingLocation();

    // Lets people choose another folder, or goes back to the store's own.
    Q_INVOKABLE void chooseFolder(SettingsCubit *settings);
    Q_INVOKABLE void resetFolder(SettingsCubit *settings);

signals:
    void changed();

private:
    FilePicker &m_files;
    NativeChannel m_channel;
    QString m_folder;
    QString m_fileNameFormat;
};
