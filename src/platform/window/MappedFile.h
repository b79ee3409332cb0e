#pragma once

#include <QString>

#include <memory>

// A file's content in memory, read-only, as long as anybody holds it. Nobody but its owner may have access to the file.
class MappedFile
{
public:
    // Throws a MessageError that says what is wrong.
    static std::shared_ptr<const MappedFile> open(const QString &path);
    ~MappedFile();
    Q_DISABLE_COPY_MOVE(MappedFile)

    const QString &path() const { return m_path; }
    const uchar *data() const { return m_data; }
    quint64 size() const { return m_size; }

private:
    MappedFile(QString path, const uchar *data, quint64 size) : m_path(std::move(path)), m_data(data), m_size(size) {}

    QString m_path;
    const uchar *m_data;
    quint64 m_size;
};
