/*
 * Connects the local and the remote pane, the transfer queue and its history with the host. Orders
 * go out over one channel, while listings, progress, endings and errors come in over the other, so
 * a successful reply by itself doesn't change what a pane lists. Edits and folder changes go
 * through the HostList of their pane, which is replaced whenever the pane is emptied. Errors
 * gather in one list until somebody takes them.
 */
#include "FileManagerModel.h"

#include "l10n/AppLocalizations.h"
#include "shell/base/EnumName.h"

#include <QRegularExpression>
#include <QScopeGuard>

FileManagerModel::FileManagerModel(BinaryMessenger &host)
    : m_actions(host, QStringLiteral("com.ostrane.viewer/fopsActions")),
      m_data(host, QStringLiteral("com.ostrane.viewer/fopsData"))
{
    m_data.on("enable", [this](bool enabled) { enable(enabled); });
    m_data.on("showUi", [this] { startFileManager(true); });
    m_data.on("initFileManager",
              [this](const QString &localName, const QVariant &, const QString &remoteName, const QVariant &,
                     const MethodChannel::Respond &respond) { start(localName, remoteName, respond); });
    m_data.on("directoryChanged", [this](const DirectoryListing &listing) {
        // The view comes first, because edits that wait in the list look up their names in it.
        pane(listing.isLocal).view.show(listing);
        pane(listing.isLocal).list->update();
    });
    m_data.on("transferProgress", [this](qint64 idA, qint64 idB, const QString &name, qint64 size, qint64 bytesDone) {
        m_queue.showProgress({idA, idB}, name, size, bytesDone);
    });
    for (const auto &[method, status] : {std::pair("finishedTransfer", FileTransferStatus::IsComplete),
                                         std::pair("failedTransfer", FileTransferStatus::HasFailed),
                                         std::pair("cancelledTransfer", FileTransferStatus::WasCancelled)})
        m_data.on(method, [this, status = status](MessageReader id) {
            // Something has ended, even if it can't be said what.
            const auto refresh = qScopeGuard([this] {
                // The guard runs after the move to the history, and also when reading the id
                // throws.
                refreshAfterTransfer(m_local);
                refreshAfterTransfer(m_remote);
            });
            moveToHistory(TransferId::read(id), status);
        });
    m_data.on("fileOperationError", [this](const QString &error) {
        // Lets order() see that the host has explained a failure itself.
        ++m_reasons;
        addError(error);
    });
    for (Pane *pane : {&m_local, &m_remote}) {
        empty(*pane);
        // Errors are held back while a pane asks about deleting, so whether there is one to tell
        // can change with that question.
        connect(&pane->view, &FileView::namesToDeleteChanged, this, &FileManagerModel::errorsChanged);
    }
}

void FileManagerModel::startFileManager(bool show)
{
    m_visible = show;
    emit stateChanged();
    if (!show)
        return;
    emit lookedFor();
    // Ready is set only when both roots have been fetched. Showing the window again before that
    // asks the host once more.
    if (!m_ready)
        order(QLatin1StringView("start"), true, AppLocalizations::current().session_toolbar_file_transfer());
}

void FileManagerModel::enable(bool enabled)
{
    m_enabled = enabled;
    if (!enabled) {
        m_ready = false;
        m_visible = false;
        empty(m_local);
        empty(m_remote);
        // moveToHistory takes the transfer out of the queue, which is what brings this loop to its
        // end.
        while (m_queue.count() > 0)
            moveToHistory(m_queue.transfers().first().id, FileTransferStatus::WasCancelled);
    }
    emit stateChanged();
}

void FileManagerModel::empty(Pane &pane)
{
    pane.view.clear();
    // A new list rather than the old one reset: replies that are still under way hold the old one
    // and can't touch what comes after, and start() can tell from the pointer that the pane was
    // emptied.
    pane.list = std::make_shared<HostList>([this, &pane] { refresh(&pane.view); });
    pane.list->outdate();
    pane.isRefreshing = false;
}

// The host answers for the roots while it waits for the answer to this.
void FileManagerModel::start(const QString &localName, const QString &remoteName, const MethodChannel::Respond &respond)
{
    empty(m_local);
    empty(m_remote);
    const auto fetchRoot = [this, respond](bool isLocal, const std::function<void()> &then) {
        // The list held here serves as a mark. If the pane has been emptied before the reply
        // comes, by switching off or by another start, the pointers differ and this start is
        // refused.
        m_actions.call(QLatin1StringView("fetchRoot"), isLocal, this,
                       [=, this, list = m_local.list](const MethodReply &reply) {
                           if (!reply.isSuccess())
                               respond.refuse(reply.errorMessage());
                           else if (list != m_local.list)
                               respond.refuse(QStringLiteral("File transfer was switched off meanwhile"));
                           else
                               then();
                       });
    };
    // The remote root is asked for only after the local one has come. The host gets its answer
    // after the second, or a refusal at the first failure.
    fetchRoot(true, [=, this] {
        fetchRoot(false, [=, this] {
            finishStart(localName, remoteName);
            respond({});
        });
    });
}

void FileManagerModel::finishStart(const QString &localName, const QString &remoteName)
{
    m_local.view.setMachineName(localName);
    m_remote.view.setMachineName(remoteName);
    for (Pane *pane : {&m_local, &m_remote}) {
        navigateHome(&pane->view);
        pane->view.clearSelection();
    }
    m_queue.clearSelection();
    m_history.clearSelection();
    m_ready = true;
    emit stateChanged();
}

void FileManagerModel::order(QLatin1StringView method, const QVariant &arguments, const QString &name,
                             const std::function<void(bool isDone)> &answered)
{
    // The count is taken when the order is sent. If it was 4 then and an error from the host has
    // made it 5 before the refusal arrives, nothing is added here. An error about something else
    // in between has the same effect.
    m_actions.call(method, arguments, this, [=, this, before = m_reasons](const MethodReply &reply) {
        if (!reply.isSuccess()) {
            // A space goes before each capital, so transferItem is logged as "transfer item".
            const QString words =
                QString(method).replace(QRegularExpression(QStringLiteral("(?=[A-Z])")), QStringLiteral(" "));
            qWarning("Failed to %s: '%s'.", qPrintable(words.toLower()), qPrintable(reply.errorMessage()));
            // Mostly the host itself has told people by now, and why.
            if (m_reasons == before)
                addError((AppLocalizations::current().order_refused(name) + u' ' + reply.reason()).trimmed());
        }
        // Runs after a failure too, so that callers can undo what they did in advance.
        answered(reply.isSuccess());
    });
}

void FileManagerModel::navigate(FileView *view, QLatin1StringView method, const QVariant &arguments)
{
    const std::shared_ptr<HostList> list = pane(view->isLocal()).list;
    // Each beginning needs its end, whether the order succeeds or not. The callback keeps the list
    // itself, so the end reaches the one that was begun even if the pane has a new one by then.
    list->beginChange();
    order(method, arguments, view->machineName(), [list](bool) { list->endChange(); });
}

void FileManagerModel::edit(FileView *view, const FileChoice &choice, const std::function<void(const QString &)> &what)
{
    // Which names are still there is settled when the list runs this, not when the user asked.
    // Those that have gone by then are left out.
    pane(view->isLocal()).list->edit([=] {
        for (const QString &name : view->remaining(choice))
            what(name);
    });
}

void FileManagerModel::refresh(FileView *view)
{
    order(QLatin1StringView("refresh"), view->isLocal(), view->machineName(),
          [this, list = pane(view->isLocal()).list](bool isDone) {
              // After a failed refresh the waiting edits are given up. The mark of the renaming
              // has to go with them, or the same renaming asked again would be taken for a repeat.
              if (isDone || !list->hasWaiting())
                  return;
              list->dropWaiting();
              m_askedRename.clear();
          });
}

void FileManagerModel::navigateToFolder(FileView *view, const QString &name)
{
    const FileData *file = view->find(name);
    if (!file || !file->isDirectory)
        return view->clearSelection();
    // Whoever opens it once more because nothing has happened yet doesn't mean a folder of that name within it.
    edit(view, {view->path(), {name}}, [=, this](const QString &name) {
        navigate(view, QLatin1StringView("enterFolder"), values(view->isLocal(), name));
    });
}

void FileManagerModel::sortBy(FileView *view, FileViewSortKeys::Key key)
{
    view->clearSelection();
    // A new key starts with false, and choosing the same key again turns it round: false, true,
    // false.
    const bool flag = view->order().key == key && !view->order().flag;
    order(QLatin1StringView("sortBy"), values(view->isLocal(), enumName(key), flag), view->machineName());
}

void FileManagerModel::toggleHiddenFiles(FileView *view)
{
    view->clearSelection();
    // Switched before the host answers, so that the view shows it at once, and switched back if
    // the host refuses.
    view->setShowHiddenFiles(!view->showHiddenFiles());
    order(QLatin1StringView("setShowHiddenFiles"), values(view->isLocal(), view->showHiddenFiles()),
          view->machineName(), [view](bool isDone) {
              if (!isDone)
                  view->setShowHiddenFiles(!view->showHiddenFiles());
          });
}

void FileManagerModel::createFolder(FileView *view, const QString &name)
{
    // Taken when the user asks. Its path shows later, before sending and again at the answer,
    // whether the pane is still in that folder, and its names are what gets deselected in favour
    // of the new folder.
    const FileChoice before = view->selection();
    pane(view->isLocal()).list->edit([=, this] {
        if (view->path() != before.path)
            return;
        order(QLatin1StringView("createFolder"), values(view->isLocal(), name), name, [=](bool isDone) {
            if (!isDone || view->path() != before.path)
                return;
            view->deselect(before);
            view->goTo(name);
        });
    });
}

// Ends a renaming in the other pane first, so that the two don't have one at the same time.
// Forgetting the last one asked for lets the same new name be tried again.
void FileManagerModel::startRename(FileView *view, const QString &name)
{
    (view == &m_local.view ? m_remote : m_local).view.endRename();
    view->startRename(name);
    m_askedRename.clear();
}

void FileManagerModel::rename(FileView *view, const QString &newName)
{
    const QString name = view->renamed();
    const QVariantList asked = values(view->isLocal(), name, newName);
    // Whoever presses Enter twice means one renaming.
    if (name.isEmpty() || m_askedRename == asked)
        return;
    // Stays until the answer. Asking for "a" to become "b" twice sends one order, but "a" to "c"
    // in between is let through.
    m_askedRename = asked;
    edit(view, {view->path(), {name}}, [=, this, path = view->path()](const QString &name) {
        order(QLatin1StringView("renameItem"), asked, name, [=, this](bool isDone) {
            // A later renaming may have taken the place of this one, and its mark has to stay.
            if (m_askedRename == asked)
                m_askedRename.clear();
            // The user may have gone to another folder or begun to rename something else, which
            // this answer mustn't end.
            if (!isDone || view->path() != path || view->renamed() != name)
                return;
            view->endRename();
            view->goTo(newName);
        });
    });
}

void FileManagerModel::deleteAsked(FileView *view)
{
    // The names are copied before the question is closed. Each then gets an order of its own, so
    // one refusal doesn't keep the others from being deleted.
    const FileChoice asked = view->toDelete();
    view->stopAsking();
    edit(view, asked, [=, this](const QString &name) {
        order(QLatin1StringView("deleteItem"), values(view->isLocal(), name), name, [=](bool isDone) {
            if (isDone)
                view->deselect({asked.path, {name}});
        });
    });
}

void FileManagerModel::transferSelected(FileView *view)
{
    transfer(view, view->selection().names);
}

void FileManagerModel::drop(FileView *onto)
{
    FileView *source = m_drag.source();
    // Source and names are read before the drag ends, as that clears both. A drop on the pane it
    // came from ends the drag and transfers nothing.
    const QStringList names = m_drag.names();
    m_drag.end();
    if (source && source != onto)
        transfer(source, names);
}

void FileManagerModel::transfer(FileView *view, const QStringList &names)
{
    const FileView &target = pane(!view->isLocal()).view;
    if (!target.isListed())
        return;
    // The folder as it is now: the pane may show another one when the answer comes, and the names
    // to deselect belong to this one.
    const QString from = view->path();
    for (const QString &name : names)
        order(QLatin1StringView("transferItem"), values(view->isLocal(), name, from, target.path()), name,
              [=](bool isDone) {
                  if (isDone)
                      view->deselect({from, {name}});
              });
}

void FileManagerModel::moveToHistory(const TransferId &id, FileTransferStatus::Status status)
{
    // An id that isn't in the queue changes nothing, so an ending that the host reports after the
    // queue was emptied adds no second entry.
    std::optional<Transfer> transfer = m_queue.take(id);
    if (!transfer)
        return;
    transfer->status = status;
    transfer->time = QDateTime::currentDateTime();
    m_history.add(*transfer);
}

void FileManagerModel::refreshAfterTransfer(Pane &pane)
{
    // At most one refresh of a pane is started from here at a time. Three transfers that end while
    // it runs set the same flag and lead to one more refresh, not three.
    pane.isStale = pane.isRefreshing;
    if (pane.isRefreshing)
        return;
    pane.isRefreshing = true;
    // Called directly and not through order(), so a failure here isn't shown to the user.
    m_actions.call(QLatin1StringView("refresh"), pane.view.isLocal(), this, [this, &pane](const MethodReply &) {
        pane.isRefreshing = false;
        if (pane.isStale)
            refreshAfterTransfer(pane);
    });
}

void FileManagerModel::stopSelectedTransfer()
{
    // The transfer stays in the queue for now and moves to the history when the host reports how
    // it ended.
    if (const Transfer *transfer = m_queue.selected())
        order(QLatin1StringView("cancelTransfer"), values(transfer->id.a, transfer->id.b), transfer->name);
}

void FileManagerModel::addError(const QString &error)
{
    m_errors.append(error);
    emit errorsChanged();
}

bool FileManagerModel::hasErrorToTell() const
{
    return !m_errors.isEmpty() && m_local.view.namesToDelete().isEmpty() && m_remote.view.namesToDelete().isEmpty();
}

QString FileManagerModel::takeError()
{
    // Up to three errors are handed out one for each call, the oldest first. With four or more,
    // one call returns them all, a line for each, and leaves the list empty.
    constexpr qsizetype mostOneByOne = 3;
    QString text;
    if (m_errors.size() > mostOneByOne)
        text = std::exchange(m_errors, {}).join(u'\n');
    else if (!m_errors.isEmpty())
        text = m_errors.takeFirst();
    emit errorsChanged();
    return text;
}
