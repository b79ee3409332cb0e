#include "FileBrowser.h"

#include <QDir>

#include <algorithm>

namespace {

// A name that replaces nothing unless the user says so: "info.txt", "info (2).txt".
QString freeName(const QDir &folder, const QString &name)
{
    const qsizetype end = QFileInfo(name).completeBaseName().size();
    QString free = name;
    for (int i = 2; folder.exists(free); ++i)
        free = name.left(end) + QStringLiteral(" (%1)").arg(i) + name.mid(end);
    return free;
}

} // namespace

FileBrowser::FileBrowser(FileRequest request) : m_request(std::move(request))
{
    enter(!m_request.folder.isEmpty() && QDir(m_request.folder).exists() ? m_request.folder : QDir::homePath());
    if (saving())
        setFileName(freeName(m_folder, m_request.fileName));
}

void FileBrowser::setFileName(const QString &name)
{
    if (name == m_fileName)
        return;
    m_fileName = name;
    emit fileNameChanged();
}

bool FileBrowser::canAccept() const
{
    const QFileInfo file(path());
    switch (m_request.kind) {
    case FileRequest::OpenFile:
        return file.isFile();
    case FileRequest::OpenFolder:
        return true;
    case FileRequest::SaveFile:
        return !m_fileName.trimmed().isEmpty() && !m_fileName.contains(u'/') && !file.isDir();
    }
    Q_UNREACHABLE();
}

void FileBrowser::open(int row)
{
    const QFileInfo entry = m_entries.at(row);
    if (entry.isDir())
        enter(entry.absoluteFilePath());
    else
        setFileName(entry.fileName());
}

void FileBrowser::goUp()
{
    QDir folder(m_folder);
    if (folder.cdUp())
        enter(folder.path());
}

void FileBrowser::accept()
{
    if (!canAccept())
        return;
    if (saving() && QFileInfo::exists(path()))
        emit replaceAsked(QFileInfo(path()).fileName());
    else
        finish();
}

QString FileBrowser::path() const
{
    if (m_request.kind == FileRequest::OpenFolder)
        return m_folder;
    const QString name =
        saving() && !hasExtension(m_fileName) ? m_fileName + u'.' + m_request.extensions.first() : m_fileName;
    return QDir(m_folder).filePath(name);
}

void FileBrowser::finish()
{
    emit chosen(path());
    emit closed();
}

void FileBrowser::enter(const QString &folder)
{
    beginResetModel();
    m_folder = QDir(folder).absolutePath();
    m_entries = QDir(m_folder).entryInfoList(QDir::AllEntries | QDir::NoDotAndDotDot,
                                             QDir::DirsFirst | QDir::IgnoreCase | QDir::LocaleAware);
    m_entries.removeIf([this](const QFileInfo &entry) {
        return !entry.isDir() && (m_request.kind == FileRequest::OpenFolder || !hasExtension(entry.fileName()));
    });
    endResetModel();
    emit folderChanged();
    // What was chosen in the last folder isn't here.
    if (!saving())
        setFileName({});
    emit fileNameChanged();
}

bool FileBrowser::hasExtension(const QString &name) const
{
    return m_request.extensions.isEmpty()
        || m_request.extensions.contains(QFileInfo(name).suffix(), Qt::CaseInsensitive);
}

int FileBrowser::rowCount(const QModelIndex &parent) const
{
    return parent.isValid() ? 0 : int(m_entries.size());
}

QVariant FileBrowser::data(const QModelIndex &index, int role) const
{
    if (!checkIndex(index, CheckIndexOption::IndexIsValid))
        return {};
    const QFileInfo &entry = m_entries[index.row()];
    switch (role) {
    case NameRole:
        return entry.fileName();
    case IsFolderRole:
        return entry.isDir();
    default:
        return {};
    }
}

QHash<int, QByteArray> FileBrowser::roleNames() const
{
    return {{NameRole, "name"}, {IsFolderRole, "isFolder"}};
}
