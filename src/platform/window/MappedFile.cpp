#include "MappedFile.h"

#include "platform/messages/MessageError.h"

#include <QFile>
#include <QScopeGuard>

#include <cerrno>

#include <fcntl.h>
#include <sys/mman.h>
#include <sys/stat.h>
#include <unistd.h>

std::shared_ptr<const MappedFile> MappedFile::open(const QString &path)
{
    // Not blocking, in case the name is that of a pipe.
    const int file = ::open(QFile::encodeName(path).constData(), O_RDONLY | O_CLOEXEC | O_NONBLOCK);
    if (file < 0)
        throw MessageError(qt_error_string(errno));
    const auto closing = qScopeGuard([file] { ::close(file); });

    struct stat status = {};
    if (::fstat(file, &status) != 0)
        throw MessageError(qt_error_string(errno));
    if (!S_ISREG(status.st_mode) || status.st_size == 0)
        throw MessageError(QStringLiteral("nothing that can be mapped"));
    if (status.st_mode & (S_IRWXG | S_IRWXO))
        throw MessageError(QStringLiteral("others than its owner have access to the file"));

    void *data = ::mmap(nullptr, size_t(status.st_size), PROT_READ, MAP_SHARED, file, 0);
    if (data == MAP_FAILED)
        throw MessageError(qt_error_string(errno));
    return std::shared_ptr<const MappedFile>(
        new MappedFile(path, static_cast<const uchar *>(data), quint64(status.st_size)));
}

MappedFile::~MappedFile()
{
    ::munmap(const_cast<uchar *>(m_data), size_t(m_size));
}
