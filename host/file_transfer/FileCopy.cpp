/*
 * Copies a file or folder in small steps that a caller spreads over time. The constructor lists
 * everything first; goOn() then works through that list, making folders and writing each file
 * under a random name in the arrivals folder, until finish() renames it into place. Both files
 * stay open between calls, so a large one goes on where it stopped.
 */
#include "FileCopy.h"

#include "FileError.h"

#include <QDateTime>
#include <QDir>
#include <QUuid>

namespace {

constexpr qint64 pieceSize = 64 * 1024;

} // namespace

FileCopy::FileCopy(const QString &from, const QString &to, const QString &arrivals)
    : m_from(from), m_to(to), m_arrivals(arrivals), m_isFolder(QFileInfo(from).isDir())
{
    if (!isThere(from))
        throw FileError(QStringLiteral("There is no \"%1\" any more.").arg(QFileInfo(from).fileName()));
    if (isThere(to))
        throw FileError(QStringLiteral("There is a \"%1\" already.").arg(QFileInfo(to).fileName()));
    list({});
}

void FileCopy::list(const QString &name)
{
    const QFileInfo file(m_from + name);
    // Asked before isDir(), which would follow the link. Since the constructor lists the whole
    // tree, a link deep inside refuses the copy before anything is written.
    if (file.isSymLink())
        throw FileError(QStringLiteral("\"%1\" is a link, and links aren't carried across.").arg(file.fileName()));
    m_left.append(name);
    if (!file.isDir()) {
        m_size += file.size();
        return;
    }
    const QDir::Filters all = QDir::AllEntries | QDir::System | QDir::Hidden | QDir::NoDotAndDotDot;
    // The top itself has the empty name, and what is in it has names such as "/a/b.txt", which can
    // be put after either root.
    for (const QString &inside : QDir(file.filePath()).entryList(all, QDir::Name))
        list(name + u'/' + inside);
}

bool FileCopy::goOn(qint64 &most)
{
    // The allowance can end below 0: with 1 left, a read of one byte takes off 512.
    while (most > 0 && !m_left.isEmpty()) {
        const QString name = m_left.first();
        if (QFileInfo(m_from + name).isDir()) {
            if (!QDir().mkdir(m_to + name))
                throw FileError(
                    QStringLiteral("The folder \"%1\" couldn't be made.").arg(QFileInfo(m_to + name).fileName()));
            m_left.removeFirst();
            continue;
        }
        if (!m_source.isOpen())
            begin(name);
        const QByteArray piece = m_source.read(std::min(most, pieceSize));
        // Flushing brings out a full disk here, before the file can be given its name.
        if (m_target.write(piece) != piece.size() || !m_target.flush() || m_source.error() != QFile::NoError)
            throw FileError(
                QStringLiteral("\"%1\" couldn't be copied whole.").arg(QFileInfo(m_from + name).fileName()));
        // An empty file takes its time too.
        most -= std::max<qint64>(piece.size(), 512);
        if (m_source.atEnd())
            finish(name);
    }
    return m_left.isEmpty();
}

void FileCopy::begin(const QString &name)
{
    m_source.setFileName(m_from + name);
    m_target.setFileName(m_arrivals + u'/' + QUuid::createUuid().toString(QUuid::WithoutBraces));
    if (!m_source.open(QIODevice::ReadOnly) || !m_target.open(QIODevice::WriteOnly | QIODevice::NewOnly))
        throw FileError(QStringLiteral("\"%1\" can't be read.").arg(QFileInfo(m_from + name).fileName()));
}

void FileCopy::finish(const QString &name)
{
    const qint64 size = m_target.size();
    // This needs the file open, and comes after the last write, which would set a new time.
    m_target.setFileTime(QFileInfo(m_source).lastModified(), QFile::FileModificationTime);
    m_source.close();
    m_target.close();
    // This never replaces a file.
    if (!m_target.rename(m_to + name))
        throw FileError(QStringLiteral("There is a \"%1\" already.").arg(QFileInfo(m_to + name).fileName()));
    m_arrived += size;
    // Without a name, drop() has nothing to delete; otherwise it would remove the file that has
    // just arrived. It also takes the size out of done(), where m_arrived now has it.
    m_target.setFileName({});
    m_left.removeFirst();
}

void FileCopy::drop()
{
    m_source.close();
    m_target.close();
    if (!m_target.fileName().isEmpty())
        m_target.remove();
    m_target.setFileName({});
}
