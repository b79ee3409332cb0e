#pragma once

#include "LanguageChoice.h"

#include <QFileSystemWatcher>

// Follows a change of the system's language while the program runs. The environment keeps the language that the program
// was started with, so the system's own setting is read again when it changes. Who has chosen another language for the
// program than the system's keeps that.
class SystemLanguage : public QObject
{
    Q_OBJECT

public:
    explicit SystemLanguage(QObject *parent, QString file = QStringLiteral("/etc/default/locale"),
                            const LocaleSetting &environment = environmentSetting);

private:
    void fileChanged();
    QByteArray content() const;

    QString m_file;
    QByteArray m_known;
    QFileSystemWatcher m_watcher;
};
