#pragma once

#include <QDir>
#include <QVariantList>

// One computer's files as one window looks through them. Names and paths come from that window: whatever isn't a plain
// name, or leads out of the computer's own folder by a link, is refused with a FileError.
class FolderBrowser
{
public:
    FolderBrowser(bool isLocal, QString root) : m_isLocal(isLocal), m_root(std::move(root)) {}

    void goTo(const QString &path);
    void goHome() { goTo(QStringLiteral("home")); }
    void goUp();
    void enter(const QString &name);
    void sortBy(const QString &key, bool descending);
    void showHidden(bool show) { m_showsHidden = show; }

    // Takes the next free name when there is one already.
    void createFolder(const QString &name);
    void rename(const QString &name, const QString &newName);
    void remove(const QString &name);

    // The folder as the window is told it: one flat list.
    QVariantList listing();

    // Where the file is, or would be, in the real file system.
    QString place(const QString &path, const QString &name) const;

private:
    QString folder(const QString &path) const;
    QFileInfoList entries() const;

    bool m_isLocal;
    QString m_root;
    // Below the root, without a slash at its ends.
    QString m_path;
    QString m_sortKey = QStringLiteral("name");
    bool m_descending = false;
    bool m_showsHidden = false;
};
