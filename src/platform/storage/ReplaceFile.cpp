#include "ReplaceFile.h"

#include <QDateTime>
#include <QSaveFile>

// When the disk fills up, the first write takes what fits, and only the next one says why there is no more.
static bool writeAll(QSaveFile &file, QByteArrayView bytes)
{
    while (!bytes.isEmpty()) {
        const qint64 written = file.write(bytes.data(), bytes.size());
        if (written < 0)
            return false;
        bytes = bytes.sliced(written);
    }
    return true;
}

std::optional<QString> replaceFile(const QString &path, QByteArrayView contents, QFile::Permissions permissions)
{
    // It writes beside the file and takes its place only when everything is there. With a buffer it wouldn't notice that
    // the last bytes found no room.
    QSaveFile file(path);
    if (file.open(QIODevice::WriteOnly | QIODevice::Unbuffered) && (!permissions || file.setPermissions(permissions))
        && writeAll(file, contents) && file.commit())
        return {};
    return file.errorString();
}

bool setAside(const QString &path, const char *reason)
{
    const QString time = QDateTime::currentDateTimeUtc().toString(QStringLiteral("yyyyMMdd-HHmmss-zzz"));
    const QString aside = path + QStringLiteral(".unreadable-") + time;
    if (!QFile::rename(path, aside))
        return false;
    qWarning("%s. It is now called %s", reason, qPrintable(aside));
    return true;
}
