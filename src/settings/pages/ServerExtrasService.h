#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

class FilePicker;
class SettingsCubit;

// The picture that people at this computer see while its screen is blanked. The host says whether it can be used.
class ServerExtrasService : public QObject, public Shared<ServerExtrasService>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Of the picture that was checked last; empty for one that can be used.
    Q_PROPERTY(QString imageError READ imageError NOTIFY imageErrorChanged)
public:
    ServerExtrasService(BinaryMessenger &host, FilePicker &files);

    QString imageError() const { return m_imageError; }
    Q_INVOKABLE void validateBlankScreenImage(const QString &path);
    Q_INVOKABLE void chooseImage(SettingsCubit *settings);

signals:
    void imageErrorChanged();

private:
    FilePicker &m_files;
    NativeChannel m_channel;
    QString m_checked;
    Q_OBJECT_BINDABLE_PROPERTY(ServerExtrasService, QString, m_imageError, &ServerExtrasService::imageErrorChanged)
};
