/*
 * Looks through and changes the files below one root folder. checkName() tests single names,
 * folder() turns a path below the root into the real one and refuses links, and place() joins both
 * for the methods that touch one file. They share m_path, which goTo() alone sets, and only once
 * the checks have passed; entries() and listing() read the folder it names. What can't be done is
 * thrown as a FileError.
 */
#include "FolderBrowser.h"

#include "FileError.h"

#include "host/devices/Device.h"

#include <QDateTime>

#include <algorithm>

namespace {

void checkName(const QString &name)
{
    if (name.isEmpty() || name == u"." || name == u".." || name.contains(u'/') || name.contains(QChar(u'\0')))
        throw FileError(QStringLiteral("\"%1\" can't be the name of a file.").arg(name));
}

void expectThere(const QString &place, const QString &name)
{
    if (!isThere(place))
        throw FileError(QStringLiteral("There is no \"%1\" any more.").arg(name));
}

} // namespace

QString FolderBrowser::folder(const QString &path) const
{
    for (const QString &name : path.split(u'/', Qt::SkipEmptyParts))
        checkName(name);
    const QString wanted = QDir::cleanPath(m_root + u'/' + path);
    // A link on the way would make it another one.
    const QString real = QFileInfo(wanted).canonicalFilePath();
    // The root is resolved too, since a link may lead to it; only what comes below must stay the
    // same. With the root /r, a link from /r/home/a to /r/home/b resolves to the latter and is
    // refused, although it stays below the root.
    const QString realRoot = QFileInfo(m_root).canonicalFilePath();
    if (real.isEmpty() || !QFileInfo(real).isDir())
        throw FileError(QStringLiteral("There is no folder \"%1\" any more.").arg(path));
    if (real != QDir::cleanPath(realRoot + u'/' + path))
        throw FileError(QStringLiteral("\"%1\" leads elsewhere and can't be opened.").arg(path));
    return real;
}

QString FolderBrowser::place(const QString &path, const QString &name) const
{
    checkName(name);
    return folder(path) + u'/' + name;
}

void FolderBrowser::goTo(const QString &path)
{
    folder(path);
    m_path = path;
}

void FolderBrowser::goUp()
{
    // "home/Documents" is cut at 4 and leaves "home". "home" has no slash, and the -1 is raised to
    // 0 for the root, because left(-1) would keep the whole path.
    goTo(m_path.left(std::max<qsizetype>(0, m_path.lastIndexOf(u'/'))));
}

void FolderBrowser::enter(const QString &name)
{
    checkName(name);
    goTo(m_path.isEmpty() ? name : m_path + u'/' + name);
}

void FolderBrowser::sortBy(const QString &key, bool descending)
{
    m_sortKey = key;
    m_descending = descending;
}

void FolderBrowser::createFolder(const QString &name)
{
    QString free = name;
    for (int number = 2; isThere(place(m_path, free)); ++number)
        free = QStringLiteral("%1 %2").arg(name).arg(number);
    if (!QDir().mkdir(place(m_path, free)))
        throw FileError(QStringLiteral("The folder \"%1\" couldn't be made.").arg(free));
}

void FolderBrowser::rename(const QString &name, const QString &newName)
{
    const QString from = place(m_path, name);
    const QString to = place(m_path, newName);
    expectThere(from, name);
    // Has to come before the next check, which would find the file itself.
    if (from == to)
        return;
    if (isThere(to))
        throw FileError(QStringLiteral("There is a \"%1\" already.").arg(newName));
    if (!QDir().rename(from, to))
        throw FileError(QStringLiteral("\"%1\" couldn't be renamed.").arg(name));
}

void FolderBrowser::remove(const QString &name)
{
    const QString file = place(m_path, name);
    expectThere(file, name);
    // Of a link, only the link itself.
    const QFileInfo info(file);
    // isDir() follows links, so without the second test removeRecursively() would empty the folder
    // that a link leads to.
    const bool isFolder = info.isDir() && !info.isSymLink();
    if (!(isFolder ? QDir(file).removeRecursively() : QFile::remove(file)))
        throw FileError(QStringLiteral("\"%1\" couldn't be deleted.").arg(name));
}

QFileInfoList FolderBrowser::entries() const
{
    QDir::Filters shown = QDir::AllEntries | QDir::System | QDir::NoDotAndDotDot;
    if (m_showsHidden)
        shown |= QDir::Hidden;
    QFileInfoList files = QDir(folder(m_path)).entryInfoList(shown, QDir::Name | QDir::IgnoreCase);
    const auto isBefore = [this](const QFileInfo &a, const QFileInfo &b) {
        if (m_sortKey == u"size")
            return a.size() < b.size();
        if (m_sortKey == u"lastModified")
            return a.lastModified() < b.lastModified();
        return false; // as they are
    };
    // The files come sorted by name, and a stable sort keeps that order among equal sizes or
    // times.
    std::stable_sort(files.begin(), files.end(), isBefore);
    if (m_descending)
        std::reverse(files.begin(), files.end());
    // After the reversal, or folders would come last in a descending list.
    std::stable_partition(files.begin(), files.end(), [](const QFileInfo &file) { return file.isDir(); });
    return files;
}

QVariantList FolderBrowser::listing()
{
    // The folder itself may have gone, and the ones around it.
    while (!m_path.isEmpty() && !QFileInfo::exists(m_root + u'/' + m_path))
        goUp();
    const QFileInfo folder(m_root + u'/' + m_path);
    const QFileInfoList files = folder.isReadable() ? entries() : QFileInfoList();
    // Seven values come first, then four for each file: three files make 7 + 12 = 19. A folder
    // that can't be read gives just the seven, with a count of 0.
    QVariantList listing{
        m_isLocal, true,         m_path,           folder.isReadable() ? QVariant() : QStringLiteral("AccessDenied"),
        m_sortKey, m_descending, int(files.size())};
    listing.reserve(listing.size() + 4 * files.size());
    for (const QFileInfo &file : files) {
        const bool isFolder = file.isDir() && !file.isSymLink();
        listing << file.fileName() << isFolder << (isFolder ? Q_INT64_C(0) : file.size())
                << toFileTime(file.lastModified());
    }
    return listing;
}
