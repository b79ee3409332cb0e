#pragma once

#include "LanguageChoice.h"

#include <QDateTime>
#include <QFileSystemWatcher>

// Follows the system's language. The environment keeps the one that the host was started with, so the system's own setting
// is read again when it changes, also for windows that open later. Who has chosen another language for the program than
// the system's keeps that.
class SystemLanguage : public QObject
{
    Q_OBJECT

public:
    explicit SystemLanguage(QObject *parent, QString file = QStringLiteral("/etc/default/locale"),
                            const LocaleSetting &environment = environmentSetting,
                            const QDateTime &environmentTime = hostStart());

private:
    // The environment is as old as the process that hands it down.
    static QDateTime hostStart();
    void follow();
    void fileChanged();
    QByteArray content() const;

    QString m_file;
    QByteArray m_known;
    QFileSystemWatcher m_watcher;
};
