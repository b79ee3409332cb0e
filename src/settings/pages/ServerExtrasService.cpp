#include "ServerExtrasService.h"

#include "settings/parameters/SettingsCubit.h"
#include "shell/files/FilePicker.h"

ServerExtrasService::ServerExtrasService(BinaryMessenger &host, FilePicker &files)
    : m_files(files), m_channel(host, QStringLiteral("com.ostrane.dazozev/serverExtras"))
{
}

void ServerExtrasService::validateBlankScreenImage(const QString &path)
{
    m_checked = path;
    m_imageError = QString();
    m_channel.call(QLatin1StringView("validateBlankScreenImage"), path, this, [this, path](const MethodReply &reply) {
        // An answer that comes late may be that of another picture.
        if (path == m_checked && reply.isSuccess())
            m_imageError = reply.result().toString();
    });
}

void ServerExtrasService::chooseImage(SettingsCubit *settings)
{
    m_files.pickFile(settings, [settings](const QString &path) {
        settings->setParam(QStringLiteral("BlankScreenImagePath"), path);
    });
}
