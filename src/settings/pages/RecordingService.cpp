#include "RecordingService.h"

#include "l10n/AppLocalizations.h"
#include "settings/parameters/SettingsCubit.h"
#include "shell/files/FilePicker.h"

namespace {

const QString folderParameter = QStringLiteral("SessionRecordStorageFolder");

}

RecordingService::RecordingService(BinaryMessenger &host, FilePicker &files)
    : m_files(files), m_channel(host, QStringLiteral("com.ostrane.dazozev/outboundRecording"))
{
    m_channel.on("requestRecordingLocationResult", [this](MessageReader location) {
        // A host may have more to say.
        if (location.beginList() < 2)
            throw MessageError(QStringLiteral("Expected a folder and the format of a file's name"));
        const QString folder = location.readString();
        m_fileNameFormat = location.readString();
        m_folder = folder;
        emit changed();
    });
}

void RecordingService::openRecordingLocation()
{
    m_channel.order(QLatin1StringView("openRecordingLocation"), {}, AppLocalizations::current().show_in_folder());
}

void RecordingService::chooseFolder(SettingsCubit *settings)
{
    m_files.pickDirectory(AppLocalizations::current().settings_recording_choose_folder_title(), m_folder, settings,
                          [this, settings](const QString &path) {
                              settings->setParam(folderParameter, path, false, this,
                                                 [this](bool) { requestRecordingLocation(); });
                          });
}

void RecordingService::resetFolder(SettingsCubit *settings)
{
    settings->repository()->resetToDefault(folderParameter, this, [this] { requestRecordingLocation(); });
}
