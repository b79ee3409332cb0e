#pragma once

#include <QString>

class MessageReader;

// An entry of a folder.
struct FileData
{
    QString name;
    bool isDirectory = false;
    qint64 size = 0;
    // In 100-nanosecond ticks since 1601, UTC.
    qint64 modified = 0;

    static FileData read(MessageReader &reader);
    friend bool operator==(const FileData &, const FileData &) = default;
};

// With its dot. A name that begins with its only dot has none.
inline QString fileExtension(const QString &name)
{
    const qsizetype dot = name.lastIndexOf(u'.');
    return dot > 0 ? name.sliced(dot) : QString();
}
