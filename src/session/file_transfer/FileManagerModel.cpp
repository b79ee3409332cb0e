#include "FileManagerModel.h"

#include "shell/base/EnumName.h"

FileManagerModel::FileManagerModel(BinaryMessenger &host)
    : m_actions(host, QStringLiteral("com.ostrane.viewer/fopsActions")),
      m_data(host, QStringLiteral("com.ostrane.viewer/fopsData"))
{
    m_data.on("enable", [this](bool enabled) { enable(enabled); });
    m_data.on("showUi", [this] { startFileManager(true); });
    m_data.on("initFileManager",
              [this](const QString &localName, const QVariant &, const QString &remoteName, const QVariant &,
                     const MethodChannel::Respond &respond) { start(localName, remoteName, respond); });
    m_data.on("directoryChanged",
              [this](const DirectoryListing &listing) { pane(listing.isLocal).view.show(listing); });
    m_data.on("transferProgress", [this](qint64 idA, qint64 idB, const QString &name, qint64 size, qint64 bytesDone) {
        m_queue.showProgress({idA, idB}, name, size, bytesDone);
    });
    for (const auto &[method, status] : {std::pair("finishedTransfer", FileTransferStatus::IsComplete),
                                         std::pair("failedTransfer", FileTransferStatus::HasFailed),
                                         std::pair("cancelledTransfer", FileTransferStatus::WasCancelled)})
        m_data.on(method, [this, status = status](qint64 idA, qint64 idB) {
            moveToHistory({idA, idB}, status);
            refreshAfterTransfer(m_local);
            refreshAfterTransfer(m_remote);
        });
    m_data.on("fileOperationError", [this](const QString &error) {
        m_local.view.setOpeningFolder(false);
        m_remote.view.setOpeningFolder(false);
        m_errors.append(error);
        emit errorsChanged();
    });
}

void FileManagerModel::startFileManager(bool show)
{
    m_visible = show;
    emit stateChanged();
    if (show && !m_ready)
        m_actions.call(QLatin1StringView("start"), true);
}

void FileManagerModel::enable(bool enabled)
{
    m_enabled = enabled;
    if (!enabled) {
        ++m_timesSwitchedOff;
        m_ready = false;
        m_visible = false;
        while (m_queue.count() > 0)
            moveToHistory(m_queue.transfers().first().id, FileTransferStatus::WasCancelled);
    }
    emit stateChanged();
}

// The host answers for the roots while it waits for the answer to this.
void FileManagerModel::start(const QString &localName, const QString &remoteName, const MethodChannel::Respond &respond)
{
    const auto fetchRoot = [this](bool isLocal, const std::function<void()> &then, const std::function<void()> &fail) {
        m_actions.call(QLatin1StringView("fetchRoot"), isLocal, this,
                       [then, fail, before = m_timesSwitchedOff, this](const MethodReply &reply) {
                           if (before == m_timesSwitchedOff && reply.isSuccess())
                               then();
                           else
                               fail();
                       });
    };
    const auto giveUp = [respond] { respond({}); };
    const auto finish = [=, this] {
        finishStart(localName, remoteName);
        respond({});
    };
    fetchRoot(
        true, [=] { fetchRoot(false, finish, giveUp); }, giveUp);
}

void FileManagerModel::finishStart(const QString &localName, const QString &remoteName)
{
    for (Pane *pane : {&m_local, &m_remote}) {
        navigateHome(&pane->view);
        pane->view.clearSelection();
    }
    m_queue.clearSelection();
    m_history.clearSelection();
    m_local.view.setMachineName(localName);
    m_remote.view.setMachineName(remoteName);
    m_ready = true;
    emit stateChanged();
}

void FileManagerModel::navigateToFolder(FileView *view, const QString &name)
{
    const FileData *file = view->find(name);
    if (!file || !file->isDirectory)
        return view->clearSelection();
    // Whoever opens it once more because nothing has happened yet doesn't mean a folder of that name within it.
    if (view->isOpeningFolder())
        return;
    view->setOpeningFolder(true);
    m_actions.call(QLatin1StringView("enterFolder"), values(view->isLocal(), name), this,
                   [view](const MethodReply &reply) {
                       if (!reply.isSuccess())
                           view->setOpeningFolder(false);
                   });
}

void FileManagerModel::sortBy(FileView *view, FileViewSortKeys::Key key)
{
    view->clearSelection();
    const bool flag = view->order().key == key && !view->order().flag;
    m_actions.call(QLatin1StringView("sortBy"), values(view->isLocal(), enumName(key), flag));
}

void FileManagerModel::toggleHiddenFiles(FileView *view)
{
    view->clearSelection();
    view->setShowHiddenFiles(!view->showHiddenFiles());
    m_actions.call(QLatin1StringView("setShowHiddenFiles"), values(view->isLocal(), view->showHiddenFiles()));
}

void FileManagerModel::attempt(const char *what, QLatin1StringView method, const QVariant &arguments,
                               const std::function<void()> &succeeded)
{
    m_actions.call(method, arguments, this, [what, succeeded](const MethodReply &reply) {
        if (reply.isSuccess())
            succeeded();
        else
            qWarning("Failed to %s: '%s'.", what, qPrintable(reply.errorMessage()));
    });
}

void FileManagerModel::createFolder(FileView *view, const QString &name)
{
    attempt("create folder", QLatin1StringView("createFolder"), values(view->isLocal(), name),
            [view, name, path = view->path()] {
                view->clearSelection();
                if (view->path() == path)
                    view->goTo(name);
            });
}

void FileManagerModel::startRename(FileView *view, const QString &name)
{
    (view == &m_local.view ? m_remote : m_local).view.endRename();
    view->startRename(name);
}

void FileManagerModel::rename(FileView *view, const QString &newName)
{
    const QString name = view->renamed();
    if (name.isEmpty())
        return;
    attempt("rename item", QLatin1StringView("renameItem"), values(view->isLocal(), name, newName),
            [view, name, newName, path = view->path()] {
                if (view->path() != path || view->renamed() != name)
                    return;
                view->endRename();
                view->goTo(newName);
            });
}

void FileManagerModel::deleteAsked(FileView *view)
{
    const QStringList names = view->namesToDelete();
    view->stopAsking();
    for (const QString &name : names)
        attempt("delete item", QLatin1StringView("deleteItem"), values(view->isLocal(), name),
                [view, name, path = view->path()] { view->deselect(path, name); });
}

void FileManagerModel::transferSelected(FileView *view)
{
    transfer(view, view->selection().names);
}

void FileManagerModel::drop(FileView *onto)
{
    FileView *source = m_drag.source();
    const QStringList names = m_drag.names();
    m_drag.end();
    if (source && source != onto)
        transfer(source, names);
}

void FileManagerModel::transfer(FileView *view, const QStringList &names)
{
    const QString from = view->path();
    const QString to = pane(!view->isLocal()).view.path();
    for (const QString &name : names)
        attempt("transfer item", QLatin1StringView("transferItem"), values(view->isLocal(), name, from, to),
                [=] { view->deselect(from, name); });
}

void FileManagerModel::moveToHistory(const TransferId &id, FileTransferStatus::Status status)
{
    std::optional<Transfer> transfer = m_queue.take(id);
    if (!transfer)
        return;
    transfer->status = status;
    transfer->time = QDateTime::currentDateTime();
    m_history.add(*transfer);
}

void FileManagerModel::refreshAfterTransfer(Pane &pane)
{
    pane.isStale = pane.isRefreshing;
    if (pane.isRefreshing)
        return;
    pane.isRefreshing = true;
    m_actions.call(QLatin1StringView("refresh"), pane.view.isLocal(), this, [this, &pane](const MethodReply &) {
        pane.isRefreshing = false;
        if (pane.isStale)
            refreshAfterTransfer(pane);
    });
}

void FileManagerModel::stopSelectedTransfer()
{
    if (const Transfer *transfer = m_queue.selected())
        m_actions.call(QLatin1StringView("cancelTransfer"), values(transfer->id.a, transfer->id.b));
}

QString FileManagerModel::takeError()
{
    constexpr qsizetype mostOneByOne = 3;
    QString text;
    if (m_errors.size() > mostOneByOne)
        text = std::exchange(m_errors, {}).join(u'\n');
    else if (!m_errors.isEmpty())
        text = m_errors.takeFirst();
    emit errorsChanged();
    return text;
}
