#pragma once

#include <QCborMap>
#include <QObject>
#include <QStringList>
#include <QTimer>

#include <optional>

// The program's own layout and view preferences. Reads come from memory. Several windows use the same file at once, so
// each writes only the keys that it has changed. A file that can't be read is set aside, and every feature runs on its
// defaults until people choose anew. Where there can't be a file, nothing is taken.
class StorageManager : public QObject
{
    Q_OBJECT

public:
    explicit StorageManager(QString file = userFile());
    ~StorageManager() override;

    // In the user's configuration, unless OSTRANE_PREFERENCES names another file.
    static QString userFile();

    void init();

    // Nothing when the key is absent. Each key is read with the type that it was written with: 15 is no double.
    std::optional<bool> getBool(const QString &key) const;
    std::optional<qint64> getInt(const QString &key) const;
    std::optional<double> getDouble(const QString &key) const;
    std::optional<QStringList> getStringList(const QString &key) const;
    bool containsKey(const QString &key) const;

    // False when the store isn't open. The file follows a moment later, so these may be called during a drag.
    bool setBool(const QString &key, bool value);
    bool setInt(const QString &key, qint64 value);
    bool setDouble(const QString &key, double value);
    bool setStringList(const QString &key, const QStringList &value);
    bool remove(const QString &key);

private:
    void open();
    bool set(const QString &key, const QCborValue &value);
    void save();
    void saveAtLast();

    QString m_file;
    bool m_isOpen = false;
    QCborMap m_values;
    // Not in the file yet; undefined for a removed key.
    QCborMap m_changed;
    QTimer m_saving;
};
