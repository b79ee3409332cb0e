#include "Original.h"

#include <cerrno>
#include <cstdarg>

#include <sys/syscall.h>

// QML's engine gives each piece of its memory a name, for which it makes it of a file. The kernel then keeps every page
// twice, one in the file and one that was written to, and makes both when the page is first used. Qt finds this function
// first; without a file it takes plain memory.
extern "C" long syscall(long number, ...) noexcept
{
    if (number == SYS_memfd_create) {
        errno = ENOSYS;
        return -1;
    }
    std::va_list arguments;
    va_start(arguments, number);
    long values[6];
    for (long &value : values)
        value = va_arg(arguments, long);
    va_end(arguments);
    static auto *const call = original<long(long, ...)>("syscall");
    return call(number, values[0], values[1], values[2], values[3], values[4], values[5]);
}
