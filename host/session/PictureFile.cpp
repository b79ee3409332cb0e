#include "PictureFile.h"

#include <QDir>

#include <fcntl.h>

PictureFile::PictureFile(QSize size, int shift)
    : m_size(size), m_shift(shift * 64), m_bytes(qsizetype(size.width()) * size.height() * 4)
{
    // Memory, where there is enough of it: a file that can't be filled ends whoever writes into it.
    if (!create(QStringLiteral("/dev/shm")) && !create(QDir::tempPath()))
        qFatal("No room for a picture of %d by %d", size.width(), size.height());
}

bool PictureFile::create(const QString &folder)
{
    m_file.setFileTemplate(folder + QStringLiteral("/ostrane-XXXXXX"));
    if (!m_file.open())
        return false;
    const qsizetype length = m_shift + count * m_bytes;
    uchar *const bytes = posix_fallocate(m_file.handle(), 0, length) == 0 ? m_file.map(0, length) : nullptr;
    if (!bytes) {
        m_file.remove();
        return false;
    }
    for (int i = 0; i < count; ++i) {
        m_pictures[i] =
            QImage(bytes + offset(i), m_size.width(), m_size.height(), m_size.width() * 4, QImage::Format_RGB32);
    }
    return true;
}

int PictureFile::at(quint64 offset) const
{
    for (int i = 0; i < count; ++i) {
        if (offset == this->offset(i))
            return i;
    }
    return -1;
}
