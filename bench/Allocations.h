// Counts what a benchmark allocates: each is a program of one source, so the counting operators stand here.
#pragma once
#include <benchmark/benchmark.h>

#include <cstdlib>
#include <new>

inline std::size_t allocations = 0;

[[gnu::noinline]] void* operator new(std::size_t size) {
    ++allocations;
    if (void* memory = std::malloc(size)) return memory;
    throw std::bad_alloc();
}
[[gnu::noinline]] void operator delete(void* memory) noexcept {
    std::free(memory);
}
[[gnu::noinline]] void operator delete(void* memory, std::size_t) noexcept {
    std::free(memory);
}

// Runs the rounds, and reports the allocations of each.
template <class F>
void measure(benchmark::State& state, F round) {
    const std::size_t before = allocations;
    for (auto _ : state) round();
    state.counters["allocations"] =
        benchmark::Counter(static_cast<double>(allocations - before), benchmark::Counter::kAvgIterations);
}
