#pragma once
#include <cstdlib>
#include <new>

// Counts what the calling thread allocates, and what it has not freed yet. The operators stand here: one source of a
// program may include this.
inline thread_local std::size_t allocations = 0;
inline thread_local std::size_t liveAllocations = 0;

[[gnu::noinline]] void* operator new(std::size_t size) {
    ++allocations;
    ++liveAllocations;
    if (void* memory = std::malloc(size)) return memory;
    throw std::bad_alloc();
}
[[gnu::noinline]] void* operator new(std::size_t size, const std::nothrow_t&) noexcept {
    ++allocations;
    ++liveAllocations;
    return std::malloc(size);
}
[[gnu::noinline]] void operator delete(void* memory) noexcept {
    if (memory) --liveAllocations;
    std::free(memory);
}
[[gnu::noinline]] void operator delete(void* memory, std::size_t) noexcept {
    operator delete(memory);
}
