/*
 * Times one dispatch of a signal to zero, one or ten listeners and counts its allocations; the
 * listeners are added before measuring starts, so their own allocations stay out of the count.
 */
#include "Allocations.h"
#include "zel/signals/Signal.h"

namespace {

struct Listener : base::Object {
    void heardH(int value) { sum += value; }
    int sum = 0;
};

// One dispatch to as many listeners as the argument says.
void dispatch(benchmark::State& state) {
    zel::signals::Signal<int> signal;
    std::vector<std::shared_ptr<Listener>> listeners;
    for (int i = 0; i < state.range(0); ++i) {
        listeners.push_back(base::create<Listener>());
        signal.add(listeners.back().get(), &Listener::heardH);
    }
    measure(state, [&] { signal.dispatch(1); });
}
BENCHMARK(dispatch)->Arg(0)->Arg(1)->Arg(10);

}  // namespace
