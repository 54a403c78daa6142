/*
 * Measures two costs of the wiring: fetching a singleton through a child injector whose parent has
 * the mapping, and sending one event to ten listeners. Each benchmark builds its objects first and
 * gives measure() only the call to be repeated.
 */
#include "Allocations.h"
#include "rigwork/EventDispatcher.h"
#include "rigwork/Injector.h"

namespace {

struct Service {};

struct TickEvent : rigwork::Event {
    static constexpr rigwork::EventType<TickEvent> TICK{"TickEvent_TICK"};
    using Event::Event;
};

struct Listener : base::Object {
    void heardH() { benchmark::DoNotOptimize(++heard); }
    int heard = 0;
};

void resolveSingleton(benchmark::State& state) {
    rigwork::Injector injector;
    injector.mapSingleton<Service>();
    const auto child = injector.createChild();
    // Asked for once beforehand, so that creating the service is not measured with the lookups.
    child->getInstance<Service>();
    measure(state, [&] { benchmark::DoNotOptimize(&child->getInstance<Service>()); });
}
BENCHMARK(resolveSingleton);

void dispatchEventToTen(benchmark::State& state) {
    std::vector<std::shared_ptr<Listener>> listeners;
    const auto bus = base::create<rigwork::EventDispatcher>();
    for (int i = 0; i < 10; ++i) {
        listeners.push_back(base::create<Listener>());
        bus->add(TickEvent::TICK, listeners.back().get(), &Listener::heardH);
    }
    measure(state, [&] { bus->dispatchEvent(TickEvent(TickEvent::TICK)); });
}
BENCHMARK(dispatchEventToTen);

}  // namespace
