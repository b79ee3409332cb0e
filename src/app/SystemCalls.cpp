#include "Original.h"

#include <atomic>
#include <cerrno>
#include <chrono>
#include <cstdarg>

#include <linux/futex.h>
#include <sys/syscall.h>

using namespace std::chrono_literals;

namespace {

// Threads that load views and make them share locks, each for a moment. Falling asleep and waking up again takes far longer.
constexpr auto moment = 100us;

bool isOverInAMoment(const std::atomic<int> &word, int waited)
{
    const auto end = std::chrono::steady_clock::now() + moment;
    do {
        if (word.load(std::memory_order_acquire) != waited)
            return true;
    } while (std::chrono::steady_clock::now() < end);
    return false;
}

} // namespace

// Qt finds this function before the system's.
//
// QML's engine gives each piece of its memory a name, for which it makes it of a file. The kernel then keeps every page
// twice, one in the file and one that was written to, and makes both when the page is first used. Without a file it takes
// plain memory.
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
    if (number == SYS_futex && (values[1] & FUTEX_CMD_MASK) == FUTEX_WAIT
        && isOverInAMoment(*reinterpret_cast<const std::atomic<int> *>(values[0]), int(values[2])))
        return 0;
    static auto *const call = original<long(long, ...)>("syscall");
    return call(number, values[0], values[1], values[2], values[3], values[4], values[5]);
}
