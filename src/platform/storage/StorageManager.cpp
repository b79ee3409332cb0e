#include "StorageManager.h"

#include "ReplaceFile.h"

#include <QCborArray>
#include <QCoreApplication>
#include <QDateTime>
#include <QDeadlineTimer>
#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QStandardPaths>
#include <QThread>

#include <cerrno>
#include <stdexcept>

#include <sys/file.h>

using namespace std::chrono_literals;

namespace {

constexpr int savingDelay = 200;
constexpr auto onlyOwner = QFile::ReadOwner | QFile::WriteOwner;

[[noreturn]] void fail(const QString &file, const QString &reason)
{
    throw std::runtime_error(qPrintable(file + QLatin1StringView(": ") + reason));
}

// A file that isn't there yet holds nothing.
QCborMap read(const QString &name)
{
    QFile file(name);
    if (!file.exists())
        return {};
    if (!file.open(QIODevice::ReadOnly))
        fail(name, file.errorString());
    QCborParserError error;
    const QCborValue content = QCborValue::fromCbor(file.readAll(), &error);
    if (error.error != QCborError::NoError)
        fail(name, error.errorString());
    if (!content.isMap())
        fail(name, QStringLiteral("not a preference file"));
    return content.toMap();
}

void write(const QString &name, const QCborMap &values)
{
    if (const std::optional<QString> reason = replaceFile(name, QCborValue(values).toCbor()))
        fail(name, *reason);
}

// In place of one that got damaged comes what is `known` here.
QCborMap readOrSetAside(const QString &name, const QCborMap &known)
{
    try {
        return read(name);
    } catch (const std::runtime_error &error) {
        if (!setAside(name, (std::string("StorageManager: ") + error.what()).c_str()))
            throw;
        return known;
    }
}

// Keeps the other windows from writing as long as it lives; one that dies lets go.
class Lock
{
public:
    explicit Lock(const QString &name) : m_file(name)
    {
        // Whoever can read it can hold it.
        if (!m_file.open(QIODevice::ReadWrite, onlyOwner) || !m_file.setPermissions(onlyOwner))
            fail(name, m_file.errorString());
    }

    // False while another window writes.
    bool take()
    {
        while (::flock(m_file.handle(), LOCK_EX | LOCK_NB) != 0) {
            if (errno == EWOULDBLOCK)
                return false;
            if (errno != EINTR)
                fail(m_file.fileName(), qt_error_string(errno));
        }
        return true;
    }

private:
    QFile m_file;
};

} // namespace

StorageManager::StorageManager(QString file) : m_file(std::move(file))
{
    m_saving.setSingleShot(true);
    m_saving.setInterval(savingDelay);
    connect(&m_saving, &QTimer::timeout, this, &StorageManager::save);
    connect(qApp, &QCoreApplication::aboutToQuit, this, &StorageManager::saveAtLast);
}

StorageManager::~StorageManager()
{
    saveAtLast();
}

QString StorageManager::userFile()
{
    const QString named = qEnvironmentVariable("OSTRANE_PREFERENCES");
    if (!named.isEmpty())
        return named;
    return QStandardPaths::writableLocation(QStandardPaths::GenericConfigLocation)
        + QLatin1StringView("/ostrane-rarirev/preferences.cbor");
}

void StorageManager::init()
{
    if (m_isOpen)
        return;
    try {
        open();
        return;
    } catch (const std::runtime_error &error) {
        qWarning("StorageManager: Unable to open SharedPreferences, attempting recovery: %s", error.what());
    }
    qWarning("StorageManager: MacOS/iOS preferences corruption - manual intervention required");
    try {
        open();
        qWarning("StorageManager: Recovery successful");
    } catch (const std::runtime_error &error) {
        qWarning("StorageManager: Recovery failed: %s", error.what());
        // The first choice that is made sets the file aside.
        m_isOpen = QFileInfo(m_file).isFile();
    }
}

void StorageManager::open()
{
    const QString folder = QFileInfo(m_file).absolutePath();
    if (!QDir().mkpath(folder))
        fail(folder, QStringLiteral("can't be created"));
    m_values = read(m_file);
    m_isOpen = true;
}

std::optional<bool> StorageManager::getBool(const QString &key) const
{
    const QCborValue value = m_values.value(key);
    return value.isBool() ? std::optional(value.toBool()) : std::nullopt;
}

std::optional<qint64> StorageManager::getInt(const QString &key) const
{
    const QCborValue value = m_values.value(key);
    return value.isInteger() ? std::optional(value.toInteger()) : std::nullopt;
}

std::optional<double> StorageManager::getDouble(const QString &key) const
{
    const QCborValue value = m_values.value(key);
    return value.isDouble() ? std::optional(value.toDouble()) : std::nullopt;
}

std::optional<QStringList> StorageManager::getStringList(const QString &key) const
{
    const QCborValue value = m_values.value(key);
    if (!value.isArray())
        return {};
    QStringList texts;
    for (const QCborValue &text : value.toArray())
        texts.append(text.toString());
    return texts;
}

bool StorageManager::containsKey(const QString &key) const
{
    return m_values.contains(key);
}

bool StorageManager::setBool(const QString &key, bool value)
{
    return set(key, value);
}

bool StorageManager::setInt(const QString &key, qint64 value)
{
    return set(key, value);
}

bool StorageManager::setDouble(const QString &key, double value)
{
    return set(key, value);
}

bool StorageManager::setStringList(const QString &key, const QStringList &value)
{
    return set(key, QCborArray::fromStringList(value));
}

bool StorageManager::remove(const QString &key)
{
    return set(key, QCborValue(QCborValue::Undefined));
}

bool StorageManager::set(const QString &key, const QCborValue &value)
{
    if (!m_isOpen)
        return false;
    if (value.isUndefined())
        m_values.remove(key);
    else
        m_values.insert(key, value);
    m_changed.insert(key, value);
    m_saving.start();
    return true;
}

void StorageManager::save()
{
    m_saving.stop();
    if (m_changed.isEmpty())
        return;
    // What can't be written now goes with the next change.
    try {
        Lock lock(m_file + QLatin1StringView(".lock"));
        if (!lock.take()) {
            m_saving.start();
            return;
        }
        QCborMap values = readOrSetAside(m_file, m_values);
        for (const auto &[key, value] : m_changed) {
            if (value.isUndefined())
                values.remove(key);
            else
                values.insert(key, value);
        }
        write(m_file, values);
        m_changed.clear();
    } catch (const std::runtime_error &error) {
        qWarning("StorageManager: Unable to save: %s", error.what());
    }
}

// There is no later. Windows that end together write one after the other, so this one waits as long as the file changes;
// whoever holds the lock without writing isn't waited for.
void StorageManager::saveAtLast()
{
    constexpr auto patience = 250ms;
    QDeadlineTimer deadline(patience);
    QDateTime lastWrite = QFileInfo(m_file).lastModified();
    for (save(); m_saving.isActive() && !deadline.hasExpired(); save()) {
        QThread::msleep(10);
        const QDateTime write = QFileInfo(m_file).lastModified();
        if (std::exchange(lastWrite, write) != write)
            deadline.setRemainingTime(patience);
    }
    m_saving.stop();
    if (m_changed.isEmpty())
        return;
    QStringList lost;
    for (const auto &[key, value] : std::as_const(m_changed))
        lost.append(key.toString());
    qWarning("StorageManager: Not kept: %s", qPrintable(lost.join(QLatin1StringView(", "))));
    m_changed.clear();
}
