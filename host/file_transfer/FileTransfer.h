#pragma once

#include "FileCopy.h"
#include "FileError.h"
#include "FolderBrowser.h"

#include "host/devices/Device.h"
#include "host/windows/Feature.h"

#include <QTimer>

#include <memory>
#include <vector>

// Lets a session's window look through the files of both computers, change them, and carry them across as fast as a line
// between two offices would.
class FileTransfer : public Feature
{
    Q_OBJECT

public:
    FileTransfer(FeatureWindow &window, const Device &remote);

    void showDesktop() override { m_data.call(QLatin1StringView("enable"), true); }
    void loseDesktop() override;

    static inline qint64 bytesPerSecond = 8'000'000;

private:
    struct Transfer
    {
        qint64 idA;
        qint64 idB;
        QString name;
        std::unique_ptr<FileCopy> copy;
    };

    void begin();
    // Tells the user when it can't be done, and shows the folder as it is then.
    void change(bool isLocal, const std::function<void(FolderBrowser &)> &what);
    // Of many changes at once only the last state is listed.
    void listSoon(bool isLocal) { (isLocal ? m_localListing : m_remoteListing).start(); }
    void add(bool isLocal, const QString &name, const QString &from, const QString &to);
    void carry();
    void cancel(qint64 idA, qint64 idB);
    void showProgress(const Transfer &transfer);
    void end(const Transfer &transfer, QLatin1StringView how);
    void tellError(const FileError &error);
    FolderBrowser &browser(bool isLocal) { return isLocal ? *m_local : *m_remote; }

    SharedFolders &m_folders;
    const Device &m_remoteComputer;
    HostChannel m_actions;
    HostChannel m_data;
    std::optional<FolderBrowser> m_local;
    std::optional<FolderBrowser> m_remote;
    QTimer m_localListing;
    QTimer m_remoteListing;
    std::vector<Transfer> m_transfers;
    qint64 m_lastId = 0;
    QTimer m_carrying;
    int m_steps = 0;
};
