#include "SharedFolders.h"

#include <QDir>
#include <QFile>

namespace {

constexpr int pictures = 1000;

void writeFile(const QString &path, qint64 size)
{
    QDir().mkpath(QFileInfo(path).path());
    QFile file(path);
    if (!file.open(QIODevice::WriteOnly) || !file.resize(size))
        qWarning("%s can't be made: %s", qPrintable(path), qPrintable(file.errorString()));
}

} // namespace

QString SharedFolders::folder(const char *name)
{
    if (!m_folder) {
        m_folder.emplace(QDir::tempPath() + QStringLiteral("/ostrane-files-XXXXXX"));
        fill();
    }
    return m_folder->filePath(QString::fromLatin1(name));
}

void SharedFolders::fill()
{
    const QDir all(m_folder->path());
    all.mkpath(QStringLiteral("arrivals"));
    const auto add = [&](const char *path, qint64 size) { writeFile(all.filePath(QString::fromLatin1(path)), size); };
    add("local/home/Documents/Offer.odt", 48'210);
    add("local/home/Documents/Price list 2024.ods", 21'904);
    add("local/home/Film of the fair.mp4", 60'000'000);
    add("local/home/.settings", 310);
    add("local/home/Notes.txt", 1'204);
    add("local/home/Setup.tar.gz", 7'340'032);
    for (int i = 1; i <= pictures; ++i)
        writeFile(all.filePath(QStringLiteral("local/home/Pictures/Picture %1.jpg").arg(i, 4, 10, QChar(u'0'))),
                  12'000 + i * 7 % 9'000);
    add("remote/home/Backup/Customers.db", 5'242'880);
    add("remote/home/Backup/Customers.log", 88'100);
    add("remote/home/Report.pdf", 734'003);
    all.mkpath(QStringLiteral("remote/home/Incoming"));
}
