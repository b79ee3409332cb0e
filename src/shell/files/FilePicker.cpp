#include "FilePicker.h"

#include "SystemFileDialog.h"

#include "l10n/AppLocalizations.h"
#include "platform/storage/ReplaceFile.h"

#include <QGuiApplication>

FilePicker::FilePicker(Bus bus) : m_bus(std::move(bus))
{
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
    auto *browser = new FileBrowser(request);
    QQmlEngine::setObjectOwnership(browser, QQmlEngine::JavaScriptOwnership);
    connect(browser, &FileBrowser::chosen, context, chosen);
    emit browserOpened(browser);
}

void FilePicker::save(const QString &path, const QString &text)
{
    if (const std::optional<QString> reason = replaceFile(path, text.toUtf8()))
        emit saveFailed(*reason);
}
