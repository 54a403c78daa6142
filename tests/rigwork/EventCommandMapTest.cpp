/*
 * Maps event types to command classes and checks which commands run, in what order and for how
 * long. A dispatched event makes the map build each mapped command, with its arguments from the
 * event and the injector, and execute it. Commands write to a shared list, which the fixture
 * empties before each test.
 */
#include "rigwork/EventCommandMap.h"

#include <gtest/gtest.h>

#include "base/Gate.h"
#include "rigwork/Context.h"

namespace {

using rigwork::Context;
using rigwork::EventCommandMap;
using rigwork::EventDispatcher;
using rigwork::EventType;

std::vector<std::string> told;

// Unnamed namespaces keep these types apart from others of the same name elsewhere in the tests,
// such as First and Second.
struct SpinEvent : rigwork::Event {
    static constexpr EventType<SpinEvent> STARTED{"SpinEvent_STARTED"};
    static constexpr EventType<SpinEvent> STOPPED{"SpinEvent_STOPPED"};
    explicit SpinEvent(EventType<SpinEvent> type, int coins = 0) : Event(type), bet(coins) {}
    int bet;
};

struct First : rigwork::Command {
    First(const SpinEvent& event, EventDispatcher& bus) : _event(event), _bus(bus) {}
    void execute() override {
        told.push_back("first " + std::to_string(_event.bet));
        _bus.dispatchEvent(SpinEvent(SpinEvent::STOPPED));
        told.push_back("first done");
    }
    const SpinEvent& _event;
    EventDispatcher& _bus;
};

struct Second : rigwork::Command {
    explicit Second(const rigwork::Event& event) : _event(event) {}
    void execute() override { told.push_back("second " + std::string(_event.type())); }
    const rigwork::Event& _event;
};

struct CloseMachine : rigwork::Command {
    explicit CloseMachine(EventCommandMap& map) : _map(map) {}
    void execute() override { _map.unmap<Second>(SpinEvent::STARTED); }
    EventCommandMap& _map;
};

// Waits for the next stop.
struct Waiting : rigwork::Command {
    // Keeps its own copy of the event, since it lives on after the dispatch that brought it.
    Waiting(SpinEvent event, Context& context, EventDispatcher& bus) : _event(event), _context(context), _bus(bus) {}
    ~Waiting() override { told.push_back("gone"); }
    void execute() override {
        // Without being detained it would be gone after execute() and could not hear the stop.
        _context.detain(*this);
        _bus.add(SpinEvent::STOPPED, this, &Waiting::stoppedH);
    }
    void stoppedH() {
        // Releasing must not destroy the command on the spot: the next line still reads its event.
        _context.release(*this);
        told.push_back("waited since " + std::to_string(_event.bet));
    }
    SpinEvent _event;
    Context& _context;
    EventDispatcher& _bus;
};

struct EventCommandMapTest : testing::Test {
    EventCommandMapTest() { told.clear(); }

    void spin(int bet = 0) { bus.dispatchEvent(SpinEvent(SpinEvent::STARTED, bet)); }
    void stop() { bus.dispatchEvent(SpinEvent(SpinEvent::STOPPED)); }

    // Must stand first, as the two references below are taken from its injector.
    Context context;
    EventDispatcher& bus = context.injector().getInstance<EventDispatcher>();
    EventCommandMap& map = context.injector().getInstance<EventCommandMap>();
};

TEST_F(EventCommandMapTest, RunsEveryRowOnceInOrderAndNestedEventsToTheirEnd) {
    map.map<First>(SpinEvent::STARTED);
    map.map<Second>(SpinEvent::STARTED);
    // Mapping the same pair again adds no second run.
    map.map<First>(SpinEvent::STARTED);
    map.map<Second>(SpinEvent::STOPPED);
    spin(5);
    EXPECT_EQ(told, (std::vector<std::string>{"first 5", "second SpinEvent_STOPPED", "first done",
                                              "second SpinEvent_STARTED"}));
}

TEST_F(EventCommandMapTest, RowsEndedByACommandRunNoMore) {
    map.map<CloseMachine>(SpinEvent::STARTED);
    // This row comes after the one that removes it, so it is gone before its turn in the same
    // dispatch.
    map.map<Second>(SpinEvent::STARTED);
    spin();
    EXPECT_TRUE(told.empty());
    map.unmap<CloseMachine>(SpinEvent::STARTED);
    // With its last row the map also takes its listener off the bus.
    EXPECT_FALSE(bus.hasListener(SpinEvent::STARTED.name));
}

TEST_F(EventCommandMapTest, DetainedCommandsWorkOnUntilTheyReleaseThemselvesOrARestartDoes) {
    map.map<Waiting>(SpinEvent::STARTED);
    spin(7);
    EXPECT_TRUE(told.empty());
    // Both stops fall within one gate, yet the second must not be heard again by a command already
    // released.
    base::Gate::enter([&] {
        stop();
        stop();
    });
    EXPECT_EQ(told, (std::vector<std::string>{"waited since 7", "gone"}));
    spin(8);
    context.releaseAll();
    stop();
    // The third entry is the second "gone"; no "waited since 8" has come.
    EXPECT_EQ(told.size(), 3u) << "it ended without having heard anything";
}

TEST_F(EventCommandMapTest, RefusesAnEventOfAnotherClassThanItsTypePromises) {
    // Bears the type of a SpinEvent without being one. First would read a bet that is not there,
    // so the dispatch has to throw.
    struct Impostor : rigwork::Event {
        Impostor() : Event(SpinEvent::STARTED) {}
    };
    map.map<First>(SpinEvent::STARTED);
    EXPECT_THROW(bus.dispatchEvent(Impostor()), base::Error);
}

}  // namespace
