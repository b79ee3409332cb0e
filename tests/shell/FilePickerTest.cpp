/*
 * Checks FilePicker both with a desktop portal to ask and without one. Desktop plays the portal
 * over a peer-to-peer D-Bus connection: it remembers what was asked, and the test then sends the
 * answer as a signal. Given a bus that isn't connected, the picker instead hands out a
 * FileBrowser, which the tests operate by rows and names as a user would. The last test follows a
 * save through the question about replacing and through a failed write. Each test works in a
 * temporary folder of its own.
 */
#include "shell/files/FilePicker.h"
#include "l10n/LocalizationContext.h"
#include "support/FullDisk.h"
#include "support/TestCase.h"

#include <QDBusContext>
#include <QDBusMessage>
#include <QDBusObjectPath>
#include <QDBusServer>
#include <QSignalSpy>
#include <QTemporaryDir>

namespace {

// The desktop's service for file dialogs, on a bus of its own.
class Desktop : public QObject, protected QDBusContext
{
    Q_OBJECT
    Q_CLASSINFO("D-Bus Interface", "org.freedesktop.portal.FileChooser")

public:
    Desktop()
    {
        m_server.setAnonymousAuthenticationAllowed(true);
        // There is no bus daemon between the two ends, so the object is registered on each
        // connection as it arrives.
        connect(&m_server, &QDBusServer::newConnection, this, [this](QDBusConnection connection) {
            connection.registerObject(QStringLiteral("/org/freedesktop/portal/desktop"), this,
                                      QDBusConnection::ExportAllSlots);
        });
    }
    // Qt keeps peer connections by name, so this one is released before another Desktop uses the
    // same name.
    ~Desktop() override { QDBusConnection::disconnectFromPeer(name); }

    QDBusConnection bus() { return QDBusConnection::connectToPeer(m_server.address(), name); }

    // Sends the outcome and the chosen URIs from the request path that ask() handed out. A request
    // must have arrived first, since it sets both the connection and the path; the tests make sure
    // by waiting for asked.
    void answer(uint outcome, const QStringList &uris)
    {
        // People take longer than the reply that says where the answer will come from.
        QTest::qWait(100);
        QDBusMessage response = QDBusMessage::createSignal(m_request, QStringLiteral("org.freedesktop.portal.Request"),
                                                           QStringLiteral("Response"));
        response << outcome << QVariantMap{{QStringLiteral("uris"), uris}};
        m_connection->send(response);
    }

    QString asked;
    QVariantMap options;

public slots:
    // Choosing a directory arrives here too, told apart by the directory option.
    QDBusObjectPath OpenFile(const QString &, const QString &title, const QVariantMap &options)
    {
        return ask(QStringLiteral("open ") + title, options);
    }
    QDBusObjectPath SaveFile(const QString &, const QString &title, const QVariantMap &options)
    {
        return ask(QStringLiteral("save ") + title, options);
    }

private:
    QDBusObjectPath ask(const QString &what, const QVariantMap &with)
    {
        asked = what;
        options = with;
        // QDBusContext knows the connection only while a call is being handled, so it is kept for
        // the later signal.
        m_connection = connection();
        m_request = QStringLiteral("/request/") + with.value(QStringLiteral("handle_token")).toString();
        return QDBusObjectPath(m_request);
    }

    const QString name = QStringLiteral("desktop");
    QDBusServer m_server;
    std::optional<QDBusConnection> m_connection;
    QString m_request;
};

// No connection has this name, so the result is a disconnected one.
QDBusConnection noBus()
{
    return QDBusConnection(QStringLiteral("none"));
}

QStringList names(const FileBrowser &browser)
{
    QStringList names;
    for (int row = 0; row < browser.rowCount(); ++row)
        names.append(browser.data(browser.index(row), FileBrowser::NameRole).toString());
    return names;
}

// Gives "none" for a file that can't be opened, which keeps a missing file distinct from an empty
// one.
QByteArray contents(const QString &path)
{
    QFile file(path);
    return file.open(QFile::ReadOnly) ? file.readAll() : QByteArray("none");
}

void write(const QString &path, const QByteArray &bytes)
{
    QFile file(path);
    QVERIFY(file.open(QFile::WriteOnly));
    file.write(bytes);
}

} // namespace

class FilePickerTest : public QObject
{
    Q_OBJECT

private slots:
    void init()
    {
        m_folder.emplace();
        // The tests compare texts such as "Save as...", so the language mustn't depend on the
        // machine.
        LocalizationContext::instance().setPreferredLocales({"en"});
    }
    void cleanup() { LocalizationContext::instance().setPreferredLocales({}); }

    void theDesktopsOwnDialogIsAsked()
    {
        Desktop desktop;
        FilePicker picker([&] { return desktop.bus(); });
        QStringList chosen;
        const auto choose = [&](const QString &path) { chosen.append(path); };

        picker.pickFile(this, choose);
        // The portal's slots run in this thread's event loop, so the request only arrives while
        // QTRY_COMPARE is turning it.
        QTRY_COMPARE(desktop.asked, QStringLiteral("open "));
        QVERIFY(desktop.options.contains(QStringLiteral("filters")));
        // The answer is a URL and the caller gets a path, so %20 has to come back as a space.
        desktop.answer(0, {QStringLiteral("file:///tmp/a%20b.jpg")});
        QTRY_COMPARE(chosen, QStringList{"/tmp/a b.jpg"});

        picker.pickDirectory(QStringLiteral("Where?"), QStringLiteral("/tmp"), this, choose);
        QTRY_COMPARE(desktop.asked, QStringLiteral("open Where?"));
        QCOMPARE(desktop.options.value(QStringLiteral("directory")), true);
        // The portal takes the folder as bytes with a closing null; the length of 5 counts it
        // after the four of /tmp.
        QCOMPARE(desktop.options.value(QStringLiteral("current_folder")), QByteArray("/tmp\0", 5));
        // Outcome 1 means that the user cancelled. The callback must not run, so chosen still has
        // one entry at the end.
        desktop.answer(1, {});

        const QString path = m_folder->filePath(QStringLiteral("ü.txt"));
        picker.saveToFile(QStringLiteral("info.txt"), QStringLiteral("é"), {QStringLiteral("txt")});
        QTRY_COMPARE(desktop.asked, QStringLiteral("save Save as..."));
        QCOMPARE(desktop.options.value(QStringLiteral("current_name")), QStringLiteral("info.txt"));
        // Fully encoded, the ü in the path becomes %C3%BC, so this also checks that names outside
        // ASCII are decoded.
        desktop.answer(0, {QUrl::fromLocalFile(path).toString(QUrl::FullyEncoded)});
        QTRY_COMPARE(contents(path), QByteArray("é"));
        QCOMPARE(chosen.size(), 1);
    }

    void withoutOneOurOwnOpens()
    {
        QDir folder(m_folder->path());
        for (const char *name : {"sub", "empty"})
            folder.mkdir(QLatin1String(name));
        for (const char *name : {"b.JPG", "a.jpeg", "c.txt", "sub/d.jpg"})
            write(folder.filePath(QLatin1String(name)), "x");

        FileBrowser browser({FileRequest::OpenFile, {}, folder.path(), {}, {"jpg", "jpeg"}});
        QSignalSpy chosen(&browser, &FileBrowser::chosen);
        // Folders come before files, each group sorted by name. Endings match whatever their case,
        // so b.JPG is listed, and c.txt is left out.
        QCOMPARE(names(browser), (QStringList{"empty", "sub", "a.jpeg", "b.JPG"}));
        QVERIFY(!browser.canAccept());
        // Row 3 is the file b.JPG, and opening it selects it. Row 1 is the folder sub: opening it
        // goes inside and drops the selection, so accept() has nothing to report until d.jpg, the
        // only row there, is opened.
        browser.open(3);
        QVERIFY(browser.canAccept());
        browser.open(1);
        QVERIFY(!browser.canAccept());
        browser.accept();
        QCOMPARE(chosen.size(), 0);
        browser.open(0);
        browser.accept();
        QCOMPARE(chosen.takeFirst(), QVariantList{folder.filePath(QStringLiteral("sub/d.jpg"))});
        browser.goUp();
        QCOMPARE(browser.folder(), folder.path());

        FilePicker picker(noBus);
        QSignalSpy opened(&picker, &FilePicker::browserOpened);
        QString path;
        picker.pickDirectory(QStringLiteral("Where?"), folder.path(), this, [&](const QString &to) { path = to; });
        QTRY_COMPARE(opened.size(), 1);
        // The browser comes as a bare pointer in the signal, and the test takes it over to delete
        // it.
        const std::unique_ptr<FileBrowser> folders(opened.takeFirst().first().value<FileBrowser *>());
        QCOMPARE(names(*folders), (QStringList{"empty", "sub"}));
        // When picking a directory, accept() gives the folder the browser is standing in, so empty
        // is entered first.
        folders->open(0);
        folders->accept();
        QCOMPARE(path, folder.filePath(QStringLiteral("empty")));
    }

    void savingReplacesAFileOnlyWhole()
    {
        const QString path = m_folder->filePath(QStringLiteral("info.txt"));
        write(path, "old");
        // A folder called info must not be mistaken for the target when that name is typed without
        // its ending.
        QVERIFY(QDir(m_folder->path()).mkdir(QStringLiteral("info")));
        const QByteArray home = qgetenv("HOME");
        // saveToFile() isn't given a folder, so the home directory is pointed at the one that
        // holds info.txt.
        qputenv("HOME", m_folder->path().toUtf8());
        FilePicker picker(noBus);
        QSignalSpy opened(&picker, &FilePicker::browserOpened);
        QSignalSpy failed(&picker, &FilePicker::saveFailed);
        // Saves text under a typed name up to the point of replacing. Since info.txt exists, the
        // browser suggests "info (2).txt"; the typed name leads back to info.txt, either directly
        // or by adding the ending. accept() may then only ask, leaving the old contents as they
        // were until replace().
        const auto save = [&](const QString &text, const QString &name) {
            const QByteArray before = contents(path);
            picker.saveToFile(QStringLiteral("info.txt"), text, {QStringLiteral("txt")});
            QTRY_COMPARE(opened.size(), 1);
            const std::unique_ptr<FileBrowser> browser(opened.takeFirst().first().value<FileBrowser *>());
            QCOMPARE(browser->fileName(), QStringLiteral("info (2).txt"));
            browser->setFileName(name);
            QSignalSpy asked(browser.get(), &FileBrowser::replaceAsked);
            browser->accept();
            // value(0) gives an empty list if nothing was asked, so the comparison fails instead
            // of reading past the end.
            QCOMPARE(asked.value(0), QVariantList{"info.txt"});
            QCOMPARE(contents(path), before);
            browser->replace();
        };
        save(QStringLiteral("new"), QStringLiteral("info"));
        QCOMPARE(contents(path), QByteArray("new"));

        {
            // While this object lives, the write fails with EFBIG. The save must report that and
            // leave the earlier "new" in place.
            const FullDisk full;
            save(QStringLiteral("too long"), QStringLiteral("info.txt"));
        }
        qputenv("HOME", home);

        QCOMPARE(failed.size(), 1);
        QCOMPARE(failed.first().first().toString(), qt_error_string(EFBIG));
        QCOMPARE(contents(path), QByteArray("new"));
        // Hidden files are listed as well, so a partly written file left beside the target would
        // show up here.
        QCOMPARE(QDir(m_folder->path()).entryList(QDir::Files | QDir::Hidden), QStringList{"info.txt"});
    }

private:
    // Optional so that init() can make a new folder before each test; replacing the old one
    // removes it from the disk.
    std::optional<QTemporaryDir> m_folder;
};

TEST_CASE(FilePickerTest)
#include "FilePickerTest.moc"
