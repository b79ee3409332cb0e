#include "ProcessMemory.h"

#include <algorithm>
#include <chrono>
#include <cstdint>
#include <cstdlib>
#include <thread>

#include <malloc.h>
#include <sys/mman.h>
#include <unistd.h>

using namespace std::chrono_literals;

namespace {

constexpr size_t pageSize = 2 << 20;
constexpr size_t smallPageSize = 4 << 10;
// Only what is written to takes memory.
constexpr size_t room = 64 << 20;
// What a window writes to until it can be seen.
constexpr size_t firstNeed = 8 << 20;
// So much goes to the heap's end, since it has less left.
constexpr size_t more = 256 << 10;

// The heap of the calling thread goes on at the next large page. What lies before that is in use already, in small ones;
// the block that fills it up is returned, to be kept.
void *goOnInLargePages()
{
    void *volatile block = std::malloc(more);
    const auto begin = reinterpret_cast<uintptr_t>(block);
    const uintptr_t next = (begin + more + pageSize) / pageSize * pageSize;
    madvise(reinterpret_cast<void *>(next), room - 2 * pageSize, MADV_HUGEPAGE);
    std::free(block);
    return std::malloc(next - begin - 4 * sizeof(void *));
}

// Another thread gets the pages that the heap goes on to before this one writes to them. It takes a few at a time: meanwhile
// nobody can load a library.
void getPagesAhead()
{
    static constexpr size_t step = 16 * smallPageSize;
    mallopt(M_TOP_PAD, firstNeed);
    void *volatile block = std::malloc(more);
    const auto begin = reinterpret_cast<uintptr_t>(block) / smallPageSize * smallPageSize;
    const auto end = reinterpret_cast<uintptr_t>(sbrk(0));
    std::free(block);
    std::thread([begin, end] {
        for (uintptr_t next = begin; next < end; next += step) {
            if (madvise(reinterpret_cast<void *>(next), std::min(step, end - next), MADV_POPULATE_WRITE) != 0)
                return;
            std::this_thread::sleep_for(1us);
        }
    }).detach();
}

// Whether the kernel takes long for each page that is written to for the first time, as some virtual machines do: ten to
// forty microseconds in place of one or two. Elsewhere large pages gain nothing, and clearing one can take longer than all
// the small ones that are needed of it.
bool arePagesSlow()
{
    constexpr size_t count = 16;
    void *const pages =
        mmap(nullptr, count * smallPageSize, PROT_READ | PROT_WRITE, MAP_PRIVATE | MAP_ANONYMOUS, -1, 0);
    if (pages == MAP_FAILED)
        return false;
    const auto begin = std::chrono::steady_clock::now();
    for (size_t i = 0; i < count; ++i)
        static_cast<volatile char *>(pages)[i * smallPageSize] = 1;
    const auto time = std::chrono::steady_clock::now() - begin;
    munmap(pages, count * smallPageSize);
    return time > count * 6us;
}

} // namespace

void prepareMemory()
{
    mallopt(M_MMAP_THRESHOLD, room / 4);
    if (!arePagesSlow()) {
        // One heap for this thread, one for the thread that loads the views, and one for all others: who shares one waits.
        mallopt(M_ARENA_MAX, 3);
        getPagesAhead();
        return;
    }
    // One heap for this thread, and one for all others.
    mallopt(M_ARENA_MAX, 2);
    mallopt(M_TOP_PAD, room);
    // The first of the other threads, which loads the views, takes over what the one here leaves.
    static void *kept[] = {goOnInLargePages(), nullptr};
    std::thread([] { kept[1] = goOnInLargePages(); }).join();
}

void returnSpareMemory()
{
    constexpr size_t little = 128 << 10;
    mallopt(M_TOP_PAD, little);
    malloc_trim(0);
    // The other heap gives back its end only when a large block is freed beside it. New threads take turns with the heaps.
    for (int heap = 0; heap < 3; ++heap) {
        std::thread([] {
            void *volatile block = std::malloc(little);
            std::free(block);
        }).join();
    }
}
