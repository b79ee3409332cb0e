#pragma once

#include <QFileSystemWatcher>

// Follows a change of the system's language while the program runs. The environment keeps the language that the program
// was started with, so the system's own setting is read again when it changes.
class SystemLanguage : public QObject
{
    Q_OBJECT

public:
    explicit SystemLanguage(QObject *parent, QString file = QStringLiteral("/etc/default/locale"));

private:
    void fileChanged();
    QByteArray content() const;

    QString m_file;
    QByteArray m_known;
    QFileSystemWatcher m_watcher;
};
