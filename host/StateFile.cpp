/*
 * Keeps values by key in a JSON file, with a copy in memory from which value() answers. Each
 * change reads the file again, alters one key and writes the whole, so that keys which another
 * host has written meanwhile are taken over.
 */
#include "StateFile.h"

#include "platform/storage/ReplaceFile.h"

#include <QDir>
#include <QFileInfo>
#include <QJsonDocument>
#include <QJsonObject>
#include <QStandardPaths>

QString StateFile::usualPath()
{
    return QStandardPaths::writableLocation(QStandardPaths::AppDataLocation) + QStringLiteral("/state.json");
}

StateFile::StateFile(QString path) : m_path(std::move(path))
{
    read();
}

void StateFile::setValue(const QString &key, const QVariant &value)
{
    // Compared with the copy in memory, so a value set again costs no access to the file.
    if (m_values.value(key) == value)
        return;
    read();
    m_values.insert(key, value);
    write();
}

void StateFile::change(const QString &key, const std::function<void(QVariantMap &)> &function)
{
    read();
    // A missing key, or one that holds no map, starts as an empty map.
    QVariantMap value = m_values.value(key).toMap();
    function(value);
    m_values.insert(key, value);
    write();
}

void StateFile::read()
{
    QFile file(m_path);
    // Without a file, as on a first run, the values in memory stay; they also stay when the
    // content is no JSON object.
    if (!file.open(QIODevice::ReadOnly))
        return;
    QJsonParseError error;
    const QJsonDocument content = QJsonDocument::fromJson(file.readAll(), &error);
    if (content.isObject())
        m_values = content.object().toVariantMap();
    else
        setAside(m_path, qPrintable(QStringLiteral("The host's state can't be read: ") + error.errorString()));
}

void StateFile::write() const
{
    QDir().mkpath(QFileInfo(m_path).path());
    // It knows a proxy's password.
    const auto onlyOwner = QFile::ReadOwner | QFile::WriteOwner;
    if (const auto reason = replaceFile(m_path, QJsonDocument::fromVariant(m_values).toJson(), onlyOwner))
        qWarning("The host's state can't be kept: %s", qPrintable(*reason));
}
