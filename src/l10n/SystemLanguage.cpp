#include "SystemLanguage.h"

#include "LocalizationContext.h"

#include <QFile>
#include <QFileInfo>
#include <QHash>

#include <ctime>

#include <unistd.h>

namespace {

QStringList localesIn(const QByteArray &file)
{
    QHash<QByteArray, QString> settings;
    for (const QByteArray &line : file.split('\n')) {
        const qsizetype equals = line.indexOf('=');
        if (equals > 0 && !line.startsWith('#'))
            settings.insert(line.first(equals).trimmed(),
                            QString::fromUtf8(line.sliced(equals + 1)).remove(u'"').trimmed());
    }
    return systemLocales([&](const char *name) { return settings.value(name); });
}

bool isSilent(const LocaleSetting &environment)
{
    for (const char *name : {"LC_ALL", "LC_MESSAGES", "LANG", "LANGUAGE"}) {
        if (!environment(name).isEmpty())
            return false;
    }
    return true;
}

} // namespace

SystemLanguage::SystemLanguage(QObject *parent, QString file, const LocaleSetting &environment,
                               const QDateTime &environmentTime)
    : QObject(parent), m_file(std::move(file)), m_known(content())
{
    const bool isChosen = !isSilent(environment) && systemLocales(environment) != localesIn(m_known);
    if (isChosen && !(QFileInfo(m_file).lastModified() > environmentTime))
        return;
    follow();
    // The file is replaced rather than written, which only its folder tells.
    m_watcher.addPaths({m_file, QFileInfo(m_file).path()});
    connect(&m_watcher, &QFileSystemWatcher::fileChanged, this, &SystemLanguage::fileChanged);
    connect(&m_watcher, &QFileSystemWatcher::directoryChanged, this, &SystemLanguage::fileChanged);
}

QDateTime SystemLanguage::hostStart()
{
    // In ticks since the computer was started, as the 20th value behind the program's name.
    QFile process(QStringLiteral("/proc/%1/stat").arg(getppid()));
    process.open(QFile::ReadOnly);
    const QByteArray state = process.readAll();
    const qint64 ticks = state.sliced(state.lastIndexOf(')') + 1).simplified().split(' ').value(19).toLongLong();
    timespec sinceBoot = {};
    clock_gettime(CLOCK_BOOTTIME, &sinceBoot);
    return QDateTime::currentDateTime().addSecs(ticks / sysconf(_SC_CLK_TCK) - sinceBoot.tv_sec);
}

QByteArray SystemLanguage::content() const
{
    QFile file(m_file);
    return file.open(QFile::ReadOnly) ? file.readAll() : QByteArray();
}

void SystemLanguage::fileChanged()
{
    if (!m_watcher.files().contains(m_file))
        m_watcher.addPath(m_file);
    const QByteArray now = content();
    if (now == m_known || now.isEmpty())
        return;
    m_known = now;
    follow();
}

void SystemLanguage::follow()
{
    if (!m_known.isEmpty())
        LocalizationContext::instance().setPreferredLocales(localesIn(m_known));
}
