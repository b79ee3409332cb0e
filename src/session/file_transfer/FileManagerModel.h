#pragma once

#include "FileDrag.h"
#include "FileView.h"
#include "TransferView.h"

#include "platform/link/HostList.h"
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
    // Something has failed, and there is a moment to tell of it: an open question comes first.
    Q_PROPERTY(bool hasErrorToTell READ hasErrorToTell NOTIFY errorsChanged)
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

    Q_INVOKABLE void refresh(FileView *view);
    Q_INVOKABLE void navigateHome(FileView *view) { navigate(view, QLatin1StringView("home"), view->isLocal()); }
    Q_INVOKABLE void navigateFolderUp(FileView *view)
    {
        navigate(view, QLatin1StringView("upFolder"), view->isLocal());
    }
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

    bool hasErrorToTell() const;
    // The next one to tell. A whole flood of them comes as one text, a line each.
    Q_INVOKABLE QString takeError();

signals:
    void stateChanged();
    void errorsChanged();
    // Also while it is on show: then people look for it.
    void lookedFor();

private:
    struct Pane
    {
        FileView view;
        // The host knows files by their names in the folder that it has gone to, so these wait until that one is on show.
        // A new start begins another list: nothing that still waits for the old one is meant for it.
        std::shared_ptr<HostList> list = {};
        // After transfers, one listing is under way at most, and one follows for all that ended meanwhile.
        bool isRefreshing = false;
        bool isStale = false;
    };

    void enable(bool enabled);
    void empty(Pane &pane);
    void start(const QString &localName, const QString &remoteName, const MethodChannel::Respond &respond);
    void finishStart(const QString &localName, const QString &remoteName);
    void moveToHistory(const TransferId &id, FileTransferStatus::Status status);
    void refreshAfterTransfer(Pane &pane);
    void transfer(FileView *view, const QStringList &names);

    // The host goes to another folder.
    void navigate(FileView *view, QLatin1StringView method, const QVariant &arguments);
    // Does something to those of the chosen files that are still there, once the host means the folder that shows them.
    void edit(FileView *view, const FileChoice &choice, const std::function<void(const QString &name)> &what);
    // Something that a person asks for. `name` is what people call that which stays as it was when the host refuses.
    void order(
        QLatin1StringView method, const QVariant &arguments, const QString &name,
        const std::function<void(bool isDone)> &answered = [](bool) {});
    void addError(const QString &error);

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
    // What a person has confirmed last, until the host has answered.
    QVariantList m_askedRename;
    QStringList m_errors;
    // How often the host itself has told why something failed.
    int m_reasons = 0;
};
