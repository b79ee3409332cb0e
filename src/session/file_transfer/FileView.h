#pragma once

#include "DirectoryListing.h"
#include "FileChoice.h"

#include "shell/base/KeyedListModel.h"

#include <QSet>

#include <QtQml/qqmlregistration.h>

// One pane: the folder that it shows, and what the user has selected, renames or is asked about there. All of that goes by
// names, so a new listing of the same folder leaves it alone, but for what has gone. Another folder ends it.
class FileView : public KeyedListModel<FileData>
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The FileManagerModel has one for each computer")
    Q_PROPERTY(bool isLocal READ isLocal CONSTANT)
    Q_PROPERTY(QString machineName READ machineName NOTIFY machineNameChanged)
    Q_PROPERTY(QString currentPathForDisplay READ currentPathForDisplay NOTIFY listed)
    // Until then it's no folder: nothing can be done to it, or be sent there.
    Q_PROPERTY(bool isListed READ isListed NOTIFY listed)
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY listed)
    Q_PROPERTY(bool accessDenied READ accessDenied NOTIFY listed)
    // -1 until the first listing.
    Q_PROPERTY(int sortKey READ sortKey NOTIFY listed)
    Q_PROPERTY(bool sortFlag READ sortFlag NOTIFY listed)

    Q_PROPERTY(int selectedCount READ selectedCount NOTIFY selectionChanged)
    Q_PROPERTY(bool isListView READ isListView NOTIFY viewChanged)
    Q_PROPERTY(bool multiSelectMode READ multiSelectMode NOTIFY viewChanged)
    Q_PROPERTY(bool showHiddenFiles READ showHiddenFiles NOTIFY viewChanged)

    // What has been typed into the field so far.
    Q_PROPERTY(QString newName MEMBER m_newName NOTIFY newNameChanged)
    // Those that the question before deleting is about. It ends once none of them are left.
    Q_PROPERTY(QStringList namesToDelete READ namesToDelete NOTIFY namesToDeleteChanged)
public:
    enum Role { Name = Qt::UserRole, Extension, IsDirectory, Size, Modified, IsSelected, IsRenaming };

    explicit FileView(bool isLocal) : m_isLocal(isLocal) {}

    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

    bool isLocal() const { return m_isLocal; }
    const QString &machineName() const { return m_machineName; }
    void setMachineName(const QString &name);

    void show(const DirectoryListing &listing);
    // As before the first listing.
    void clear();
    bool isListed() const { return m_isListed; }
    const QString &path() const { return m_path; }
    QString currentPathForDisplay() const { return m_showLeadingSlash ? u'/' + m_path : m_path; }
    bool isEmpty() const { return items().isEmpty(); }
    bool accessDenied() const { return m_accessDenied; }
    const FileViewSort &order() const { return m_sort; }
    int sortKey() const { return m_sort.key ? int(*m_sort.key) : -1; }
    bool sortFlag() const { return m_sort.flag; }
    const FileData *find(const QString &name) const;

    // A click: the Meta key adds or removes a file, as every click does in the multi-select mode, and the Shift key selects
    // all from the first selected one to it. A second click on the only selected file lets go of it.
    Q_INVOKABLE void press(const QString &name, int modifiers);
    // What is done next is for this file, and for the others that were selected with it.
    Q_INVOKABLE void include(const QString &name);
    Q_INVOKABLE void selectAll();
    void clearSelection();
    // The host has taken it over.
    void deselect(const FileChoice &files);
    int selectedCount() const { return int(m_selected.size()); }
    FileChoice selection() const;
    Q_INVOKABLE QString firstSelected() const { return selection().names.value(0); }
    // Of what was chosen here, what there still is.
    QStringList remaining(const FileChoice &choice) const;

    bool isListView() const { return m_isListView; }
    Q_INVOKABLE void toggleViewType();
    bool multiSelectMode() const { return m_multiSelectMode; }
    Q_INVOKABLE void toggleMultiSelectMode();
    bool showHiddenFiles() const { return m_showHiddenFiles; }
    void setShowHiddenFiles(bool show);

    void startRename(const QString &name);
    Q_INVOKABLE void endRename() { startRename({}); }
    // The keyboard goes on at this file, as soon as it's listed.
    void goTo(const QString &name);
    // Empty when nothing is being renamed.
    const QString &renamed() const { return m_renamed; }

    const FileChoice &toDelete() const { return m_toDelete; }
    const QStringList &namesToDelete() const { return m_toDelete.names; }
    Q_INVOKABLE void askToDelete() { setToDelete(selection()); }
    // The Delete key means the selection. The file that the keyboard is at counts only when nothing is selected, or keys
    // have led there: a click may just have taken it out.
    Q_INVOKABLE void askToDeleteAt(const QString &name);
    Q_INVOKABLE void leadTo(const QString &name) { m_ledTo = name; }
    Q_INVOKABLE void stopAsking() { setToDelete({}); }

signals:
    void machineNameChanged();
    void listed();
    // Another one than before.
    void folderChanged();
    void reached(int row);
    void selectionChanged();
    void viewChanged();
    void newNameChanged();
    void namesToDeleteChanged();

protected:
    QString key(const FileData &file) const override { return file.name; }

private:
    bool hasChangedALot(const QList<FileData> &entries) const;
    void selectOnly(const QString &name);
    void selectRange(const QString &name);
    void toggle(const QString &name);
    void select(const QSet<QString> &names);
    void setToDelete(const FileChoice &choice);
    void redraw(Role role);
    void reachAwaited();

    const bool m_isLocal;
    QString m_machineName;
    QString m_path;
    bool m_showLeadingSlash = false;
    bool m_accessDenied = false;
    bool m_isListed = false;
    FileViewSort m_sort;

    QSet<QString> m_selected;
    bool m_isListView = true;
    bool m_multiSelectMode = false;
    bool m_showHiddenFiles = false;
    QString m_renamed;
    QString m_newName;
    QString m_awaited;
    QString m_ledTo;
    FileChoice m_toDelete;
};
