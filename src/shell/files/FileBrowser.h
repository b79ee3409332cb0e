#pragma once

#include "FileRequest.h"

#include <QAbstractListModel>
#include <QFileInfo>
#include <QtQml/qqmlregistration.h>

// A file dialog of our own, for desktops without one: a row for each folder and file of the current folder. A view shows
// it until it's closed.
class FileBrowser : public QAbstractListModel
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The FilePicker makes them")
    Q_PROPERTY(QString title READ title CONSTANT)
    Q_PROPERTY(QString folder READ folder NOTIFY folderChanged)
    // The file to open or save; the view lets the user type it only when saving.
    Q_PROPERTY(QString fileName READ fileName WRITE setFileName NOTIFY fileNameChanged)
    Q_PROPERTY(bool saving READ saving CONSTANT)
    Q_PROPERTY(bool canAccept READ canAccept NOTIFY fileNameChanged)
public:
    enum Role { NameRole = Qt::UserRole, IsFolderRole };

    explicit FileBrowser(FileRequest request);

    QString title() const { return m_request.title; }
    QString folder() const { return m_folder; }
    QString fileName() const { return m_fileName; }
    void setFileName(const QString &name);
    bool saving() const { return m_request.kind == FileRequest::SaveFile; }
    bool canAccept() const;

    // Enters a folder, or takes a file's name.
    Q_INVOKABLE void open(int row);
    Q_INVOKABLE void goUp();
    // A file that would be replaced is asked about first.
    Q_INVOKABLE void accept();
    Q_INVOKABLE void replace() { finish(); }
    Q_INVOKABLE void cancel() { emit closed(); }

    int rowCount(const QModelIndex &parent = {}) const override;
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

signals:
    void folderChanged();
    void fileNameChanged();
    // Ask the user, and upon a yes call replace().
    void replaceAsked(const QString &fileName);
    void chosen(const QString &path);
    void closed();

private:
    void enter(const QString &folder);
    // What the user has chosen.
    QString path() const;
    void finish();
    bool hasExtension(const QString &name) const;

    FileRequest m_request;
    QString m_folder;
    QString m_fileName;
    QFileInfoList m_entries;
};
