/*
 * Runs the file window for one remote computer, with a folder browser for each side and a queue of
 * copies between them. begin() must come first, since change() and add() refuse without the
 * browsers. Actions on a folder go through change(), which has that side listed again. Copies join
 * the queue in add(), and a timer calls carry() to move a few of them on within a speed limit. A
 * transfer leaves through end(), which drops what is half done and tells the window, while the
 * caller takes it off the queue.
 */
#include "FileTransfer.h"

#include "FileError.h"

#include <QElapsedTimer>
#include <QSysInfo>

using namespace std::chrono_literals;

namespace {

constexpr auto step = 20ms;
// At 20 ms a step, progress goes out about ten times a second.
constexpr int stepsPerProgress = 5;
// The others wait.
constexpr size_t atOnce = 3;

// The person has been told why. Names of files don't belong on the console.
[[noreturn]] void refuse()
{
    throw MessageError(QStringLiteral("It can't be done with these files"));
}

} // namespace

FileTransfer::FileTransfer(FeatureWindow &window, const Device &remote)
    : Feature(window), m_folders(window.host.files), m_remoteComputer(remote),
      m_actions(window.link, QStringLiteral("com.ostrane.viewer/fopsActions")),
      m_data(window.link, QStringLiteral("com.ostrane.viewer/fopsData"))
{
    m_carrying.setInterval(step);
    connect(&m_carrying, &QTimer::timeout, this, &FileTransfer::carry);
    for (const bool isLocal : {true, false}) {
        QTimer &listing = isLocal ? m_localListing : m_remoteListing;
        // Starting a single-shot timer that still waits begins its wait anew, so quick changes on
        // one side can share one listing.
        listing.setSingleShot(true);
        listing.setInterval(10ms);
        connect(&listing, &QTimer::timeout, this,
                [this, isLocal] { m_data.call(QLatin1StringView("directoryChanged"), browser(isLocal).listing()); });
    }

    m_actions.on("start", [this](bool) { begin(); });
    m_actions.on("fetchRoot", [this](bool isLocal) { change(isLocal, [](FolderBrowser &it) { it.goTo({}); }); });
    m_actions.on("home", [this](bool isLocal) { change(isLocal, &FolderBrowser::goHome); });
    m_actions.on("upFolder", [this](bool isLocal) { change(isLocal, &FolderBrowser::goUp); });
    // Does nothing to the browser; change() has the side listed afterwards anyway.
    m_actions.on("refresh", [this](bool isLocal) { change(isLocal, [](FolderBrowser &) {}); });
    m_actions.on("enterFolder", [this](bool isLocal, const QString &name) {
        change(isLocal, [&](FolderBrowser &it) { it.enter(name); });
    });
    m_actions.on("sortBy", [this](bool isLocal, const QString &key, bool flag) {
        change(isLocal, [&](FolderBrowser &it) { it.sortBy(key, flag); });
    });
    m_actions.on("setShowHiddenFiles",
                 [this](bool isLocal, bool show) { change(isLocal, [&](FolderBrowser &it) { it.showHidden(show); }); });
    m_actions.on("createFolder", [this](bool isLocal, const QString &name) {
        change(isLocal, [&](FolderBrowser &it) { it.createFolder(name); });
    });
    m_actions.on("renameItem", [this](bool isLocal, const QString &name, const QString &newName) {
        change(isLocal, [&](FolderBrowser &it) { it.rename(name, newName); });
    });
    m_actions.on("deleteItem", [this](bool isLocal, const QString &name) {
        change(isLocal, [&](FolderBrowser &it) { it.remove(name); });
    });
    m_actions.on("transferItem", [this](bool isLocal, const QString &name, const QString &from, const QString &to) {
        add(isLocal, name, from, to);
    });
    m_actions.on("cancelTransfer", [this](qint64 idA, qint64 idB) { cancel(idA, idB); });
}

void FileTransfer::loseDesktop()
{
    m_carrying.stop();
    for (const Transfer &transfer : m_transfers)
        end(transfer, QLatin1StringView("failedTransfer"));
    m_transfers.clear();
    m_data.call(QLatin1StringView("enable"), false);
}

void FileTransfer::begin()
{
    // A second start replaces both browsers, so what they had open before is forgotten.
    m_local.emplace(true, m_folders.root());
    m_remote.emplace(false, m_folders.root(m_remoteComputer.uuid));
    m_data.call(QLatin1StringView("initFileManager"),
                QVariantList{QSysInfo::machineHostName(), QVariant(), m_remoteComputer.name, QVariant()});
}

void FileTransfer::tellError(const FileError &error)
{
    m_data.call(QLatin1StringView("fileOperationError"), error.text());
}

void FileTransfer::change(bool isLocal, const std::function<void(FolderBrowser &)> &what)
{
    if (!m_local)
        throw MessageError(QStringLiteral("Expected a start first"));
    try {
        what(browser(isLocal));
    } catch (const FileError &error) {
        tellError(error);
        // Listed after a failure too, as the folder may differ from what the window shows.
        // refuse() throws, so it comes last.
        listSoon(isLocal);
        refuse();
    }
    listSoon(isLocal);
}

void FileTransfer::add(bool isLocal, const QString &name, const QString &from, const QString &to)
{
    if (!m_local)
        throw MessageError(QStringLiteral("Expected a start first"));
    try {
        // The copy goes from the named side to the other. If the constructor throws, no id is used
        // up and nothing joins the queue.
        auto copy = std::make_unique<FileCopy>(browser(isLocal).place(from, name), browser(!isLocal).place(to, name),
                                               m_folders.arrivals());
        const qint64 id = ++m_lastId;
        // The first number says that it's a folder.
        m_transfers.push_back({copy->isFolder() ? id : 0, id, name, std::move(copy)});
        showProgress(m_transfers.back());
        m_carrying.start();
    } catch (const FileError &error) {
        tellError(error);
        refuse();
    }
}

void FileTransfer::carry()
{
    // The limit for one step, a fiftieth of a second: 1000000 bytes a second would give 20000.
    qint64 most = bytesPerSecond * step.count() / 1000;
    // Many small files take long for their size.
    QElapsedTimer time;
    time.start();
    size_t i = 0;
    // Stopping after half the step leaves time for other events. The clock is read between
    // transfers, so a share once begun is carried out.
    while (i < std::min(atOnce, m_transfers.size()) && most > 0 && time.elapsed() < step.count() / 2) {
        const Transfer &transfer = m_transfers[i];
        // Divided by the places left: of 30000, the first gets a third, the second half of the
        // remaining 20000, and the third the rest. A lone transfer that doesn't finish therefore
        // gets 10000.
        qint64 share = std::max<qint64>(1, most / qint64(atOnce - i));
        most -= share;
        try {
            if (!transfer.copy->goOn(share)) {
                ++i;
                continue;
            }
            // What a finished copy didn't use goes to the next ones. It's below 0 when small files
            // counted for more than was left.
            most += share;
            end(transfer, QLatin1StringView("finishedTransfer"));
        } catch (const FileError &error) {
            tellError(error);
            end(transfer, QLatin1StringView("failedTransfer"));
        }
        // The index stays, as the next transfer has moved into this place and may begin in the
        // same step.
        m_transfers.erase(m_transfers.begin() + qsizetype(i));
    }
    if (++m_steps % stepsPerProgress == 0) {
        for (size_t running = 0; running < std::min(atOnce, m_transfers.size()); ++running)
            showProgress(m_transfers[running]);
    }
    // add() starts the timer again.
    if (m_transfers.empty())
        m_carrying.stop();
}

void FileTransfer::cancel(qint64 idA, qint64 idB)
{
    const auto transfer = std::find_if(m_transfers.begin(), m_transfers.end(),
                                       [&](const Transfer &it) { return it.idA == idA && it.idB == idB; });
    // The transfer may have ended before the request came, so this is no error.
    if (transfer == m_transfers.end())
        return;
    end(*transfer, QLatin1StringView("cancelledTransfer"));
    m_transfers.erase(transfer);
}

void FileTransfer::showProgress(const Transfer &transfer)
{
    m_data.call(QLatin1StringView("transferProgress"),
                values(transfer.idA, transfer.idB, transfer.name, transfer.copy->size(), transfer.copy->done()));
}

// Dropping comes first, so the last progress counts whole files: three of 100 bytes, stopped
// halfway through the third, show 200 and not 250. The caller must still take the transfer off the
// queue.
void FileTransfer::end(const Transfer &transfer, QLatin1StringView how)
{
    // What has arrived by then stays, and is said to.
    transfer.copy->drop();
    showProgress(transfer);
    m_data.call(how, values(transfer.idA, transfer.idB));
}
