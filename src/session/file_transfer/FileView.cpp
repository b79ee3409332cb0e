/*
 * Keeps the rows of one folder and, apart from them, the names that are selected, being renamed,
 * awaited or asked about. A listing arrives through show(), which first settles whether it is
 * still the same folder, then changes the rows, and only then lets go of selected or renamed names
 * that the rows lack. Clicks go through press() to select(), which swaps the set of names and
 * announces it. The question before deleting holds a copy of the selection, so later clicks don't
 * change what it is about.
 */
#include "FileView.h"

#include "shell/base/Formats.h"

QVariant FileView::data(const QModelIndex &index, int role) const
{
    if (!checkIndex(index, CheckIndexOption::IndexIsValid))
        return {};
    const FileData &file = items().at(index.row());
    switch (role) {
    case Name:
        return file.name;
    case Extension:
        return fileExtension(file.name);
    case IsDirectory:
        return file.isDirectory;
    case Size:
        return file.size;
    case Modified:
        return convertWindowsFileTimeToDateTime(file.modified).toString(fileManagerDateFormat);
    case IsSelected:
        return m_selected.contains(file.name);
    case IsRenaming:
        // An empty m_renamed means that no rename is going on.
        return !m_renamed.isEmpty() && file.name == m_renamed;
    }
    return {};
}

QHash<int, QByteArray> FileView::roleNames() const
{
    return {{Name, "name"},         {Extension, "extension"},   {IsDirectory, "isDirectory"}, {Size, "size"},
            {Modified, "modified"}, {IsSelected, "isSelected"}, {IsRenaming, "isRenaming"}};
}

void FileView::setMachineName(const QString &name)
{
    m_machineName = name;
    emit machineNameChanged();
}

void FileView::show(const DirectoryListing &listing)
{
    // Both comparisons need the values of the previous listing, so they come before the members
    // are overwritten.
    const bool isSameFolder = m_isListed && listing.path == m_path && listing.showLeadingSlash == m_showLeadingSlash;
    const bool isSameOrder = listing.sort == m_sort;
    m_path = listing.path;
    m_isListed = true;
    m_showLeadingSlash = listing.showLeadingSlash;
    m_accessDenied = listing.accessDenied;
    m_sort = listing.sort;
    // In another folder the same name is another file, so nothing kept by name may carry over.
    if (!isSameFolder) {
        clearSelection();
        endRename();
        stopAsking();
        m_awaited.clear();
    }
    // Rows are only followed one by one when folder and order are the same; a new sort order would
    // move nearly everything.
    if (isSameFolder && isSameOrder && !hasChangedALot(listing.entries))
        follow(listing.entries);
    else
        replace(listing.entries);

    if (!m_renamed.isEmpty() && !find(m_renamed))
        endRename();
    // selection() gives only names that are in the new rows, so selecting its result drops the
    // files that have gone. If none have, select() sees an equal set and stays silent.
    const QStringList stillSelected = selection().names;
    select(QSet(stillSelected.begin(), stillSelected.end()));
    if (remaining(m_toDelete).isEmpty())
        stopAsking();
    emit listed();
    // Comes after the rows have changed and listed() has been sent, so the row number given out
    // fits the new listing.
    reachAwaited();
    if (!isSameFolder)
        emit folderChanged();
}

void FileView::clear()
{
    // Makes show() treat the empty listing as another folder even if the path is equal, which ends
    // selection, rename and question. As show() sets the flag again and announces it, it is reset
    // and announced once more below.
    m_isListed = false;
    show({});
    m_isListed = false;
    emit listed();
}

// Inserting and removing thousands of single rows takes longer than showing other files in those that are there.
bool FileView::hasChangedALot(const QList<FileData> &entries) const
{
    constexpr qsizetype many = 500;
    if (std::max(entries.size(), items().size()) < many)
        return false;
    QSet<QString> gone;
    gone.reserve(items().size());
    for (const FileData &file : items())
        gone.insert(file.name);
    qsizetype added = 0;
    // Names found in both lists leave `gone`, so what remains there was removed. With 600 files
    // before and 600 now, 300 of them shared, 300 are gone and 300 added: 600 is over 500, and the
    // rows are replaced. A renamed file counts twice.
    for (const FileData &file : entries)
        added += !gone.remove(file.name);
    return gone.size() + added > many;
}

const FileData *FileView::find(const QString &name) const
{
    // The pointer leads into the rows, so it holds only until they change. Callers also subtract
    // constData() from it to get the row.
    const auto file = std::find_if(items().begin(), items().end(), [&](const FileData &it) { return it.name == name; });
    return file == items().end() ? nullptr : &*file;
}

void FileView::press(const QString &name, int modifiers)
{
    // It can have gone between the press and the release.
    if (!find(name))
        return;
    m_ledTo.clear();
    if (m_multiSelectMode || modifiers & Qt::MetaModifier)
        toggle(name);
    else if (modifiers & Qt::ShiftModifier)
        selectRange(name);
    else
        selectOnly(name);
}

void FileView::include(const QString &name)
{
    // A file that is already selected keeps its whole group. Any other goes the way of a plain
    // click: it replaces the selection, or joins it in multi-select mode.
    if (!m_selected.contains(name))
        press(name, Qt::NoModifier);
}

void FileView::selectOnly(const QString &name)
{
    const QSet<QString> only{name};
    select(m_selected == only ? QSet<QString>() : only);
}

void FileView::selectRange(const QString &name)
{
    // The anchor is the topmost selected row, not the one clicked last, or the first row if
    // nothing is selected. With rows 2 and 5 selected, pressing row 3 leaves 2 to 3, and pressing
    // row 0 leaves 0 to 2.
    const auto firstSelected = std::find_if(items().begin(), items().end(),
                                            [this](const FileData &it) { return m_selected.contains(it.name); });
    const auto anchor = firstSelected == items().end() ? items().begin() : firstSelected;
    // Needs a name that is listed, which press() has checked.
    const auto pressed = items().begin() + (find(name) - items().constData());
    QSet<QString> range;
    for (auto file = std::min(anchor, pressed); file <= std::max(anchor, pressed); ++file)
        range.insert(file->name);
    select(range);
}

void FileView::toggle(const QString &name)
{
    // Works on a copy: select() compares with m_selected and would find no change if that were
    // edited directly.
    QSet<QString> names = m_selected;
    if (!names.remove(name))
        names.insert(name);
    select(names);
}

void FileView::selectAll()
{
    QSet<QString> all;
    all.reserve(items().size());
    for (const FileData &file : items())
        all.insert(file.name);
    select(all);
}

void FileView::clearSelection()
{
    select({});
}

void FileView::deselect(const FileChoice &files)
{
    // The same names in another folder are other files.
    if (files.path != m_path)
        return;
    const qsizetype before = m_selected.size();
    for (const QString &name : files.names)
        m_selected.remove(name);
    if (m_selected.size() == before)
        return;
    redraw(IsSelected);
    emit selectionChanged();
}

void FileView::select(const QSet<QString> &names)
{
    if (names == m_selected)
        return;
    m_selected = names;
    redraw(IsSelected);
    emit selectionChanged();
}

FileChoice FileView::selection() const
{
    FileChoice choice{m_path, {}};
    if (!m_selected.isEmpty()) {
        // Walks the rows rather than the set, so the names come in the order on show.
        for (const FileData &file : items()) {
            if (m_selected.contains(file.name))
                choice.names.append(file.name);
        }
    }
    return choice;
}

QStringList FileView::remaining(const FileChoice &choice) const
{
    // A choice made in another folder has nothing left here, whatever its names.
    if (choice.path != m_path || choice.names.isEmpty())
        return {};
    QSet<QString> listed;
    listed.reserve(items().size());
    for (const FileData &file : items())
        listed.insert(file.name);
    QStringList names = choice.names;
    names.removeIf([&](const QString &name) { return !listed.contains(name); });
    return names;
}

void FileView::toggleViewType()
{
    m_isListView = !m_isListView;
    emit viewChanged();
}

void FileView::toggleMultiSelectMode()
{
    m_multiSelectMode = !m_multiSelectMode;
    emit viewChanged();
}

void FileView::setShowHiddenFiles(bool show)
{
    m_showHiddenFiles = show;
    emit viewChanged();
}

void FileView::startRename(const QString &name)
{
    // Starting again on the same file keeps what has been typed. An empty name ends the rename and
    // empties the field too.
    if (name == m_renamed)
        return;
    m_renamed = name;
    m_newName = name;
    emit newNameChanged();
    redraw(IsRenaming);
}

void FileView::goTo(const QString &name)
{
    // If the file is listed already, it is reached at once; otherwise each show() of this folder
    // tries again.
    m_awaited = name;
    reachAwaited();
}

void FileView::reachAwaited()
{
    if (const FileData *file = find(m_awaited)) {
        // Forgotten before the signal, so that a handler calling goTo() doesn't lose its new name.
        m_awaited.clear();
        emit reached(int(file - items().constData()));
    }
}

void FileView::askToDeleteAt(const QString &name)
{
    if (m_selected.isEmpty() || name == m_ledTo)
        include(name);
    askToDelete();
}

void FileView::setToDelete(const FileChoice &choice)
{
    // Compared before the old choice is overwritten. The path is stored even when the names are
    // equal, since remaining() goes by it.
    const bool isNew = choice.names != m_toDelete.names;
    m_toDelete = choice;
    if (isNew)
        emit namesToDeleteChanged();
}

// Only the rows in sight look at it.
void FileView::redraw(Role role)
{
    // Without rows there is no valid first or last index to announce.
    if (!items().isEmpty())
        emit dataChanged(index(0), index(int(items().size()) - 1), {role});
}
