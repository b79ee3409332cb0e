#pragma once

#include <QString>
#include <QVariantMap>

#include <functional>

// What the host remembers from one run to the next. Several hosts may use it at once. A file that can't be read or written
// costs the memory, nothing else.
class StateFile
{
public:
    StateFile() : StateFile(usualPath()) {}
    explicit StateFile(QString path);

    QVariant value(const QString &key, const QVariant &fallback = {}) const { return m_values.value(key, fallback); }
    void setValue(const QString &key, const QVariant &value);
    // Changes a part of a value: another host may have changed the others.
    void change(const QString &key, const std::function<void(QVariantMap &value)> &function);

private:
    static QString usualPath();
    void read();
    void write() const;

    QString m_path;
    QVariantMap m_values;
};
