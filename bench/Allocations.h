#pragma once
#include <benchmark/benchmark.h>

#include "support/Allocations.h"

// Runs the rounds, and reports the allocations of each.
template <class F>
void measure(benchmark::State& state, F round) {
    const std::size_t before = allocations;
    for (auto _ : state) round();
    state.counters["allocations"] =
        benchmark::Counter(static_cast<double>(allocations - before), benchmark::Counter::kAvgIterations);
}
