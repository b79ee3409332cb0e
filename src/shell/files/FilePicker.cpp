#include "FilePicker.h"

#include "SystemFileDialog.h"

#include "l10n/AppLocalizations.h"
#include "shell/Registry.h"

#include <QGuiApplication>
#include <QSaveFile>

FilePicker::FilePicker(Bus bus) : m_bus(std::move(bus))
{
}

FilePicker *FilePicker::create(QQmlEngine *, QJSEngine *)
{
    return sharedService<FilePicker>();
}

void FilePicker::pickFile(QObject *context, Chosen chosen)
{
    ask({FileRequest::OpenFile, {}, {}, {}, {QStringLiteral("jpg"), QStringLiteral("jpeg")}}, context, chosen);
}

void FilePicker::pickDirectory(const QString &title, const QString &initialFolder, QObject *context, Chosen chosen)
{
    ask({FileRequest::OpenFolder, title, initialFolder, {}, {}}, context, chosen);
}

void FilePicker::saveToFile(const QString &fileName, const QString &text, const QStringList &extensions)
{
    ask({FileRequest::SaveFile, AppLocalizations::current().btn_save_as(), {}, fileName, extensions}, this,
        [this, text](const QString &path) { save(path, text); });
}

void FilePicker::ask(const FileRequest &request, QObject *context, const Chosen &chosen)
{
    auto *dialog = new SystemFileDialog(m_bus(), this);
    connect(dialog, &SystemFileDialog::chosen, context, chosen);
    connect(dialog, &SystemFileDialog::unavailable, context, [=, this] { browse(request, context, chosen); });
    dialog->open(request, QGuiApplication::focusWindow());
}

void FilePicker::browse(const FileRequest &request, QObject *context, const Chosen &chosen)
{
    auto *browser = new FileBrowser(request, this);
    connect(browser, &FileBrowser::chosen, context, chosen);
    connect(browser, &FileBrowser::closed, browser, &QObject::deleteLater);
    emit browserOpened(browser);
}

// When the disk fills up, the first write takes what fits, and only the next one says why there is no more.
static bool writeAll(QSaveFile &file, QByteArrayView bytes)
{
    while (!bytes.isEmpty()) {
        const qint64 written = file.write(bytes.data(), bytes.size());
        if (written < 0)
            return false;
        bytes = bytes.sliced(written);
    }
    return true;
}

void FilePicker::save(const QString &path, const QString &text)
{
    // It writes beside the file and takes its place only when everything is there. With a buffer it wouldn't notice that
    // the last bytes found no room.
    QSaveFile file(path);
    if (!file.open(QFile::WriteOnly | QFile::Unbuffered) || !writeAll(file, text.toUtf8()) || !file.commit())
        emit saveFailed(file.errorString());
}
