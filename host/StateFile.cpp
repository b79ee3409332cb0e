#include "StateFile.h"

#include <QDir>
#include <QFileInfo>
#include <QJsonDocument>
#include <QJsonObject>
#include <QSaveFile>
#include <QStandardPaths>

QString StateFile::usualPath()
{
    return QStandardPaths::writableLocation(QStandardPaths::AppDataLocation) + QStringLiteral("/state.json");
}

StateFile::StateFile(QString path) : m_path(std::move(path))
{
    QFile file(m_path);
    if (file.open(QIODevice::ReadOnly))
        m_values = QJsonDocument::fromJson(file.readAll()).object().toVariantMap();
}

void StateFile::setValue(const QString &key, const QVariant &value)
{
    if (m_values.value(key) == value)
        return;
    m_values.insert(key, value);
    QDir().mkpath(QFileInfo(m_path).path());
    QSaveFile file(m_path);
    // It knows a proxy's password, so it is its owner's before anything stands in it.
    const auto onlyOwner = QFile::ReadOwner | QFile::WriteOwner;
    if (!file.open(QIODevice::WriteOnly) || !file.setPermissions(onlyOwner)
        || file.write(QJsonDocument::fromVariant(m_values).toJson()) < 0 || !file.commit())
        qWarning("The host's state can't be kept: %s", qPrintable(file.errorString()));
}
