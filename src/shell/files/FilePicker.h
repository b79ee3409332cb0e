#pragma once

#include "FileBrowser.h"

#include "platform/window/Shared.h"

#include <QDBusConnection>
#include <QQmlEngine>

#include <functional>

// Lets the user choose a file or folder, and saves texts where they say. Nothing happens when they cancel.
class FilePicker : public QObject, public Shared<FilePicker>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    // Asked for the bus when the first dialog opens, since most windows never open one.
    using Bus = std::function<QDBusConnection()>;
    explicit FilePicker(Bus bus);

    using Chosen = std::function<void(const QString &path)>;
    // A picture.
    void pickFile(QObject *context, Chosen chosen);
    void pickDirectory(const QString &title, const QString &initialFolder, QObject *context, Chosen chosen);
    Q_INVOKABLE void saveToFile(const QString &fileName, const QString &text, const QStringList &extensions);

signals:
    // The desktop has no dialog: show this one, which belongs to the view from here on.
    void browserOpened(FileBrowser *browser);
    // The file is as it was before. The reason is the system's.
    void saveFailed(const QString &reason);

private:
    void ask(const FileRequest &request, QObject *context, const Chosen &chosen);
    void browse(const FileRequest &request, QObject *context, const Chosen &chosen);
    void save(const QString &path, const QString &text);

    Bus m_bus;
};
