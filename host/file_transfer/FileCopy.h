#pragma once

#include <QFile>
#include <QStringList>

// One file or folder on its way into the other computer's folder, piece by piece. A file gets its name there only once
// all of it has arrived, and never takes the place of another. Throws a FileError when it can't go on.
class FileCopy
{
public:
    // `arrivals` is a folder on the same disk for what is under way.
    FileCopy(const QString &from, const QString &to, const QString &arrivals);
    ~FileCopy() { drop(); }

    // Carries at most so many bytes, and takes them off. True once everything has arrived.
    bool goOn(qint64 &most);
    // Gives up the file that is half there. Those that have arrived stay.
    void drop();

    bool isFolder() const { return m_isFolder; }
    qint64 size() const { return m_size; }
    qint64 done() const { return m_arrived + m_target.size(); }

private:
    void list(const QString &name);
    void begin(const QString &name);
    void finish(const QString &name);

    QString m_from;
    QString m_to;
    QString m_arrivals;
    bool m_isFolder;
    qint64 m_size = 0;
    qint64 m_arrived = 0;
    // What is left, below `m_from`; a folder comes before what is in it.
    QStringList m_left;
    QFile m_source;
    QFile m_target;
};
