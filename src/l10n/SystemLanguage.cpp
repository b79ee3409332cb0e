#include "SystemLanguage.h"

#include "LocalizationContext.h"

#include <QFile>
#include <QFileInfo>
#include <QHash>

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

SystemLanguage::SystemLanguage(QObject *parent, QString file, const LocaleSetting &environment)
    : QObject(parent), m_file(std::move(file)), m_known(content())
{
    if (!isSilent(environment) && systemLocales(environment) != localesIn(m_known))
        return;
    // The file is replaced rather than written, which only its folder tells.
    m_watcher.addPaths({m_file, QFileInfo(m_file).path()});
    connect(&m_watcher, &QFileSystemWatcher::fileChanged, this, &SystemLanguage::fileChanged);
    connect(&m_watcher, &QFileSystemWatcher::directoryChanged, this, &SystemLanguage::fileChanged);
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
    LocalizationContext::instance().setPreferredLocales(localesIn(now));
}
