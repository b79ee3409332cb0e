#pragma once

#include <QString>
#include <QVariantMap>

// What the host remembers from one run to the next. A file that can't be read or written costs the memory, nothing else.
class StateFile
{
public:
    StateFile() : StateFile(usualPath()) {}
    explicit StateFile(QString path);

    QVariant value(const QString &key, const QVariant &fallback = {}) const { return m_values.value(key, fallback); }
    void setValue(const QString &key, const QVariant &value);

private:
    static QString usualPath();

    QString m_path;
    QVariantMap m_values;
};
