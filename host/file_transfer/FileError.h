#pragma once

#include <QFileInfo>

// Why something couldn't be done with a file, for the person who asked for it.
class FileError
{
public:
    explicit FileError(QString text) : m_text(std::move(text)) {}

    const QString &text() const { return m_text; }

private:
    QString m_text;
};

// Whether something has this name, if only a link to nowhere.
inline bool isThere(const QString &path)
{
    const QFileInfo file(path);
    return file.exists() || file.isSymLink();
}
