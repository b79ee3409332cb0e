#pragma once

#include "FileDrag.h"
#include "FileView.h"
#include "TransferView.h"

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

// Carries files between this computer and the other one. The host lists the folders, changes them and moves the bytes;
// here is what people see of it and what they ask for.
class FileManagerModel : public QObject, public Shared<FileManagerModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Whether the session offers it.
    Q_PROPERTY(bool enabled READ enabled NOTIFY stateChanged)
    Q_PROPERTY(bool visible READ visible NOTIFY stateChanged)
    // Whether the host has told of both computers since it was switched on.
    Q_PROPERTY(bool ready READ ready NOTIFY stateChanged)
    Q_PROPERTY(FileView *localView READ localView CONSTANT)
    Q_PROPERTY(FileView *remoteView READ remoteView CONSTANT)
    Q_PROPERTY(TransferView *transferQueue READ transferQueue CONSTANT)
    Q_PROPERTY(TransferView *transferHistory READ transferHistory CONSTANT)
    Q_PROPERTY(FileDrag *drag READ drag CONSTANT)
    // Failed operations that nobody has been told of yet.
    Q_PROPERTY(bool hasErrors READ hasErrors NOTIFY errorsChanged)
public:
    explicit FileManagerModel(BinaryMessenger &host);

    bool enabled() const { return m_enabled; }
    bool visible() const { return m_visible; }
    bool ready() const { return m_ready; }
    FileView *localView() { return &m_local.view; }
    FileView *remoteView() { return &m_remote.view; }
    TransferView *transferQueue() { return &m_queue; }
    TransferView *transferHistory() { return &m_history; }
    FileDrag *drag() { return &m_drag; }

    Q_INVOKABLE void startFileManager(bool show);

    Q_INVOKABLE void refresh(FileView *view) { command(QLatin1StringView("refresh"), view); }
    Q_INVOKABLE void navigateHome(FileView *view) { command(QLatin1StringView("home"), view); }
    Q_INVOKABLE void navigateFolderUp(FileView *view) { command(QLatin1StringView("upFolder"), view); }
    // Of a file it only ends the selection.
    Q_INVOKABLE void navigateToFolder(FileView *view, const QString &name);
    // By the same again: the other way round.
    Q_INVOKABLE void sortBy(FileView *view, FileViewSortKeys::Key key);
    Q_INVOKABLE void toggleHiddenFiles(FileView *view);

    Q_INVOKABLE void createFolder(FileView *view, const QString &name);
    // At most one entry of both panes is being renamed.
    Q_INVOKABLE void startRename(FileView *view, const QString &name);
    Q_INVOKABLE void rename(FileView *view, const QString &newName);
    // Those that the question was about.
    Q_INVOKABLE void deleteAsked(FileView *view);
    // What is selected there, into the folder that the other pane shows.
    Q_INVOKABLE void transferSelected(FileView *view);
    Q_INVOKABLE void drop(FileView *onto);

    Q_INVOKABLE void stopSelectedTransfer();

    bool hasErrors() const { return !m_errors.isEmpty(); }
    // The next one to tell. A whole flood of them comes as one text, a line each.
    Q_INVOKABLE QString takeError();

signals:
    void stateChanged();
    void errorsChanged();

private:
    struct Pane
    {
        FileView view;
        // After transfers, one listing is under way at most, and one follows for all that ended meanwhile.
        bool isRefreshing = false;
        bool isStale = false;
    };

    void enable(bool enabled);
    void start(const QString &localName, const QString &remoteName, const MethodChannel::Respond &respond);
    void finishStart(const QString &localName, const QString &remoteName);
    void moveToHistory(const TransferId &id, FileTransferStatus::Status status);
    void refreshAfterTransfer(Pane &pane);
    void transfer(FileView *view, const QStringList &names);

    void command(QLatin1StringView method, FileView *view) { m_actions.call(method, view->isLocal()); }
    // Runs `succeeded` unless the host refuses. It tells the user itself why it does.
    void attempt(const char *what, QLatin1StringView method, const QVariant &arguments,
                 const std::function<void()> &succeeded);

    Pane &pane(bool isLocal) { return isLocal ? m_local : m_remote; }

    MethodChannel m_actions;
    MethodChannel m_data;
    Pane m_local{FileView(true)};
    Pane m_remote{FileView(false)};
    TransferView m_queue;
    TransferView m_history;
    FileDrag m_drag;
    bool m_enabled = false;
    bool m_visible = false;
    bool m_ready = false;
    // A start that the host had begun before it switched the feature off is void.
    int m_timesSwitchedOff = 0;
    QStringList m_errors;
};
