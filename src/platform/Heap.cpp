#include "platform/Heap.h"

// The sanitizers have a heap of their own.
#if defined(__linux__) && defined(__GLIBC__) && !defined(__SANITIZE_ADDRESS__)
#define GLIBC_HEAP
#include <malloc.h>
#include <sys/mman.h>
#include <unistd.h>

#include <cstdlib>
#endif

namespace platform::heap {

#ifdef GLIBC_HEAP

namespace {

constexpr std::size_t ROOM = 512 << 20;  // for all that the game takes. Only what is used becomes memory
constexpr std::size_t LARGE_PAGE = 2 << 20;

// Lets the heap grow once and far, into memory pages of the large kind: a picture's pixels would else be thousands of
// small ones, and each costs the system more time than to fill it.
void makeRoom() {
    const auto end = [] { return reinterpret_cast<std::uintptr_t>(sbrk(0)); };
    const std::uintptr_t start = (end() + LARGE_PAGE - 1) / LARGE_PAGE * LARGE_PAGE;
    mallopt(M_MMAP_MAX, 0);  // it is to come from the heap, large as it is
    void* volatile room = std::malloc(ROOM);
    std::free(room);
    mallopt(M_MMAP_MAX, 1 << 16);
    if (end() > start) madvise(reinterpret_cast<void*>(start), end() - start, MADV_HUGEPAGE);
}

}  // namespace

void keepFreedMemory() {
    mallopt(M_ARENA_MAX, 1);  // or each thread would keep the pages of pictures that it has once read
    mallopt(M_TRIM_THRESHOLD, ROOM + (256 << 20));
    mallopt(M_MMAP_THRESHOLD, 32 << 20);
    makeRoom();
}

void giveBackFreedMemory() {
    malloc_trim(0);
    makeRoom();
}

Use use() {
    const auto info = mallinfo2();
    return {.taken = info.uordblks + info.hblkhd, .spare = info.fordblks};
}

#else

void keepFreedMemory() {}
void giveBackFreedMemory() {}
Use use() {
    return {};
}

#endif

}  // namespace platform::heap
