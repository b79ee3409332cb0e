/*
 * Makes sample files for each computer in one temporary directory and tells where they are. root()
 * fills a computer's folder when it is first asked for and later finds it there; arrivals() gives
 * a folder beside these. Both go through path(), which makes the directory at first use, and
 * QTemporaryDir removes it at its own end.
 */
#include "SharedFolders.h"

#include <QDir>
#include <QFile>
#include <QUrl>

namespace {

constexpr int pictures = 1000;

void writeFile(const QString &path, qint64 size)
{
    QDir().mkpath(QFileInfo(path).path());
    QFile file(path);
    if (!file.open(QIODevice::WriteOnly) || !file.resize(size))
        qWarning("%s can't be made: %s", qPrintable(path), qPrintable(file.errorString()));
}

void fillOwn(const QDir &home)
{
    writeFile(home.filePath(QStringLiteral("Documents/Offer.odt")), 48'210);
    writeFile(home.filePath(QStringLiteral("Documents/Price list 2024.ods")), 21'904);
    writeFile(home.filePath(QStringLiteral("Film of the fair.mp4")), 60'000'000);
    writeFile(home.filePath(QStringLiteral(".settings")), 310);
    writeFile(home.filePath(QStringLiteral("Notes.txt")), 1'204);
    writeFile(home.filePath(QStringLiteral("Setup.tar.gz")), 7'340'032);
    // The sizes run from 12,007 to 19,000. Four digits, as in 0001, make the order by name that of
    // the numbers.
    for (int i = 1; i <= pictures; ++i)
        writeFile(home.filePath(QStringLiteral("Pictures/Picture %1.jpg").arg(i, 4, 10, QChar(u'0'))),
                  12'000 + i * 7 % 9'000);
}

void fillRemote(const QDir &home)
{
    writeFile(home.filePath(QStringLiteral("Backup/Customers.db")), 5'242'880);
    writeFile(home.filePath(QStringLiteral("Backup/Customers.log")), 88'100);
    writeFile(home.filePath(QStringLiteral("Report.pdf")), 734'003);
    home.mkpath(QStringLiteral("Incoming"));
}

} // namespace

// The prefix keeps an id such as "local" apart from this computer's own folder, and the encoding
// makes "a/b" a single name, "remote-a%2Fb".
QString SharedFolders::root(const QString &computer)
{
    const bool isOwn = computer.isEmpty();
    // An id may be an address that somebody has typed.
    const QString root =
        path(isOwn ? QStringLiteral("local")
                   : QStringLiteral("remote-") + QString::fromLatin1(QUrl::toPercentEncoding(computer)));
    if (!QFileInfo::exists(root))
        (isOwn ? fillOwn : fillRemote)(root + QStringLiteral("/home"));
    return root;
}

QString SharedFolders::arrivals()
{
    const QString folder = path(QStringLiteral("arrivals"));
    QDir().mkpath(folder);
    return folder;
}

QString SharedFolders::path(const QString &name)
{
    if (!m_folder)
        m_folder.emplace(QDir::tempPath() + QStringLiteral("/ostrane-files-XXXXXX"));
    return m_folder->filePath(name);
}
