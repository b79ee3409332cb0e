#include "support/IdleTime.h"

#include <QtGlobal>

#include <algorithm>
#include <atomic>
#include <cstdint>
#include <cstdio>
#include <cstring>
#include <ctime>

#include <dirent.h>
#include <dlfcn.h>
#include <fcntl.h>
#include <poll.h>
#include <sys/prctl.h>
#include <sys/time.h>
#include <sys/wait.h>
#include <unistd.h>

namespace {

constexpr std::int64_t second = 1'000'000'000;
constexpr std::int64_t millisecond = 1'000'000;

std::atomic<bool> isOn = false;
// What has passed without work.
std::atomic<std::int64_t> waited = 0;

template <typename Function> Function *next(const char *name)
{
    return reinterpret_cast<Function *>(dlsym(RTLD_NEXT, name));
}

std::int64_t count(const timespec &time)
{
    return time.tv_sec * second + time.tv_nsec;
}

timespec fromCount(std::int64_t time)
{
    return {time_t(time / second), long(time % second)};
}

int readClock(clockid_t clock, timespec *time)
{
    static const auto read = next<int(clockid_t, timespec *)>("clock_gettime");
    return read(clock, time);
}

std::int64_t now(clockid_t clock)
{
    timespec time;
    readClock(clock, &time);
    return count(time);
}

std::int64_t passed()
{
    return now(CLOCK_PROCESS_CPUTIME_ID) + waited;
}

bool hasOtherProcesses()
{
    siginfo_t child;
    return waitid(P_ALL, 0, &child, WEXITED | WNOHANG | WNOWAIT | __WALL) == 0;
}

bool isAtWork(const char *thread)
{
    char text[512];
    std::snprintf(text, sizeof text, "/proc/self/task/%s/stat", thread);
    const int file = open(text, O_RDONLY | O_CLOEXEC);
    if (file < 0)
        return false;
    const ssize_t size = read(file, text, sizeof text - 1);
    close(file);
    text[std::max<ssize_t>(size, 0)] = '\0';
    const char *const name = std::strrchr(text, ')');
    return name && (name[2] == 'R' || name[2] == 'D');
}

bool areOtherThreadsAtWork()
{
    DIR *const threads = opendir("/proc/self/task");
    bool found = false;
    while (const dirent *thread = threads && !found ? readdir(threads) : nullptr)
        found = thread->d_name[0] != '.' && std::atoi(thread->d_name) != getpid() && isAtWork(thread->d_name);
    if (threads)
        closedir(threads);
    return found;
}

// The time of other threads is their own matter.
bool isSkipped()
{
    return isOn && gettid() == getpid();
}

// `wait` waits in earnest, for as long as it is told, and answers 0 when nothing has happened.
template <typename Wait> int pass(std::int64_t time, Wait wait)
{
    const std::int64_t end = passed() + time;
    for (int happened = wait(0);; happened = wait(0)) {
        const std::int64_t left = end - passed();
        if (happened != 0 || left <= 0)
            return happened;
        const bool isReal = hasOtherProcesses();
        if (!isReal && !areOtherThreadsAtWork()) {
            waited += left;
            return 0;
        }
        // However long the machine takes for it.
        const std::int64_t atMost = std::min(left, (isReal ? 10 : 1) * millisecond);
        const std::int64_t before = now(CLOCK_MONOTONIC);
        happened = wait(atMost);
        if (isReal)
            waited += std::min(atMost, now(CLOCK_MONOTONIC) - before);
        if (happened != 0)
            return happened;
    }
}

} // namespace

void skipIdleTime()
{
    // The processes of a program that has gone are to be waited for too.
    prctl(PR_SET_CHILD_SUBREAPER, 1);
    isOn = true;
}

// What Qt and the standard library call, here before the C library's own.
extern "C" {

int clock_gettime(clockid_t clock, timespec *time) noexcept
{
    const bool isWall = clock == CLOCK_REALTIME || clock == CLOCK_REALTIME_COARSE;
    if (!isOn || clock == CLOCK_PROCESS_CPUTIME_ID || clock == CLOCK_THREAD_CPUTIME_ID)
        return readClock(clock, time);
    static const std::int64_t wallStart = now(CLOCK_REALTIME) - passed();
    static const std::int64_t start = now(CLOCK_MONOTONIC) - passed();
    *time = fromCount((isWall ? wallStart : start) + passed());
    return 0;
}

int gettimeofday(timeval *time, void *) noexcept
{
    timespec precise;
    clock_gettime(CLOCK_REALTIME, &precise);
    *time = {precise.tv_sec, precise.tv_nsec / 1000};
    return 0;
}

time_t time(time_t *result) noexcept
{
    timespec precise;
    clock_gettime(CLOCK_REALTIME, &precise);
    if (result)
        *result = precise.tv_sec;
    return precise.tv_sec;
}

int nanosleep(const timespec *time, timespec *left)
{
    static const auto sleep = next<int(const timespec *, timespec *)>("nanosleep");
    if (!isSkipped())
        return sleep(time, left);
    return pass(count(*time), [](std::int64_t step) {
        const timespec real = fromCount(step);
        return step > 0 ? sleep(&real, nullptr) : 0;
    });
}

int ppoll(pollfd *files, nfds_t number, const timespec *timeout, const sigset_t *mask)
{
    static const auto wait = next<int(pollfd *, nfds_t, const timespec *, const sigset_t *)>("ppoll");
    if (!isSkipped() || !timeout)
        return wait(files, number, timeout, mask);
    return pass(count(*timeout), [=](std::int64_t step) {
        const timespec real = fromCount(step);
        return wait(files, number, &real, mask);
    });
}

int poll(pollfd *files, nfds_t number, int timeout)
{
    if (timeout < 0)
        return ppoll(files, number, nullptr, nullptr);
    const timespec precise = fromCount(timeout * millisecond);
    return ppoll(files, number, &precise, nullptr);
}
}
