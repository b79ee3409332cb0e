#include "LargePages.h"

#include <cstdint>
#include <cstdlib>
#include <thread>

#include <malloc.h>
#include <sys/mman.h>

namespace {

constexpr size_t pageSize = 2 << 20;
// Only what is written to takes memory.
constexpr size_t room = 64 << 20;

// The heap of the calling thread goes on at the next large page. What lies before that is in use already, in small ones;
// the block that fills it up is returned, to be kept.
void *goOnInLargePages()
{
    constexpr size_t more = 256 << 10; // than the heap has left
    void *volatile block = std::malloc(more);
    const auto begin = reinterpret_cast<uintptr_t>(block);
    const uintptr_t next = (begin + more + pageSize) / pageSize * pageSize;
    madvise(reinterpret_cast<void *>(next), room - 2 * pageSize, MADV_HUGEPAGE);
    std::free(block);
    return std::malloc(next - begin - 4 * sizeof(void *));
}

} // namespace

void takeMemoryInLargePages()
{
    mallopt(M_TOP_PAD, room);
    mallopt(M_MMAP_THRESHOLD, room / 4);
    // One heap for this thread, and one for all others. The first of them, which loads the views, takes over what the
    // thread here leaves.
    mallopt(M_ARENA_MAX, 2);
    static void *kept[] = {goOnInLargePages(), nullptr};
    std::thread([] { kept[1] = goOnInLargePages(); }).join();
}

void returnSpareMemory()
{
    constexpr size_t little = 128 << 10;
    mallopt(M_TOP_PAD, little);
    malloc_trim(0);
    // The other heap gives back its end only when a large block is freed beside it. New threads take turns with the heaps.
    for (int heap = 0; heap < 2; ++heap) {
        std::thread([] {
            void *volatile block = std::malloc(little);
            std::free(block);
        }).join();
    }
}
