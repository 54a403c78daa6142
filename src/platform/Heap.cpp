#include "platform/Heap.h"

#if __has_include(<malloc.h>)
#include <malloc.h>
#endif

namespace platform::heap {

void keepFreedMemory() {
#ifdef __GLIBC__
    mallopt(M_ARENA_MAX, 1);  // or each thread would keep the pages of pictures that it has once read
    mallopt(M_TRIM_THRESHOLD, 256 << 20);
    mallopt(M_MMAP_THRESHOLD, 32 << 20);
#endif
}

void giveBackFreedMemory() {
#ifdef __GLIBC__
    malloc_trim(0);
#endif
}

Use use() {
#ifdef __GLIBC__
    const auto info = mallinfo2();
    return {.taken = info.uordblks + info.hblkhd, .spare = info.fordblks};
#else
    return {};
#endif
}

}  // namespace platform::heap
