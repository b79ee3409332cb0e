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
    m_channel.on("requestRecordingLocationResult", [this](const QString &folder, const QString &fileNameFormat) {
        m_folder = folder;
        m_fileNameFormat = fileNameFormat;
        emit changed();
    });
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
