/*
 * Lays several pictures of one size behind each other in a memory file that other processes can
 * open through path(). The pictures draw straight into the shared mapping.
 */
#include "PictureFile.h"

#include <fcntl.h>
#include <sys/mman.h>
#include <sys/stat.h>
#include <unistd.h>

namespace {

constexpr int serials = 64;

// The path holds the descriptor's number, which the system would otherwise give again at once.
int withNumberOfItsOwn(int file, int serial)
{
    // Takes the lowest free number from the given one on: serial 3 asks for 152, and serial 64
    // starts again at 128. If that fails, the old descriptor stays in use.
    const int renamed = fcntl(file, F_DUPFD_CLOEXEC, 128 + serial % serials * 8);
    if (renamed < 0)
        return file;
    ::close(file);
    return renamed;
}

} // namespace

// The serial also shifts the first picture, by 192 bytes for serial 3, and the file is longer by
// as much.
PictureFile::PictureFile(QSize size, int serial)
    : m_shift(serial % serials * 64), m_bytes(qsizetype(size.width()) * size.height() * 4),
      m_length(m_shift + count * m_bytes)
{
    m_file = memfd_create("ostrane-picture", MFD_CLOEXEC);
    // Filled at once: running out of memory later would end whoever writes into it.
    if (m_file < 0 || fchmod(m_file, S_IRUSR | S_IWUSR) != 0 || posix_fallocate(m_file, 0, m_length) != 0)
        qFatal("No memory for a picture of %d by %d", size.width(), size.height());
    m_file = withNumberOfItsOwn(m_file, serial);
    void *const data = mmap(nullptr, size_t(m_length), PROT_READ | PROT_WRITE, MAP_SHARED, m_file, 0);
    if (data == MAP_FAILED)
        qFatal("A picture of %d by %d can't be mapped", size.width(), size.height());
    m_data = static_cast<uchar *>(data);
    for (int i = 0; i < count; ++i) {
        m_pictures[i] = QImage(m_data + offset(i), size.width(), size.height(), size.width() * 4, QImage::Format_RGB32);
    }
}

PictureFile::~PictureFile()
{
    // The pictures don't own their pixels, so none may be used after this.
    munmap(m_data, size_t(m_length));
    ::close(m_file);
}

QString PictureFile::path() const
{
    return QStringLiteral("/proc/%1/fd/%2").arg(getpid()).arg(m_file);
}

int PictureFile::at(quint64 offset) const
{
    for (int i = 0; i < count; ++i) {
        if (offset == this->offset(i))
            return i;
    }
    return -1;
}
