/*
 * Checks what reaches a log target when events are dispatched and commands run, and what the
 * filter holds back. The fixture builds a context with the logging extensions and a target that
 * writes into one shared list. The test commands write into the same list, so the order of log
 * lines and command runs can be compared. The filter and the console target are also tested alone,
 * without a context.
 */
#include <gtest/gtest.h>

#include "Log.h"
#include "rigwork/Context.h"
#include "rigwork/EventCommandMap.h"
#include "zel/rigwork/extensions/commandmap/CommandMapLoggingExtension.h"
#include "zel/rigwork/extensions/eventdispatching/IMuteableEvent.h"
#include "zel/rigwork/extensions/eventdispatching/LoggingEventDispatcher.h"
#include "zel/rigwork/extensions/eventdispatching/LoggingEventDispatcherExtension.h"
#include "zel/rigwork/extensions/logging/KestRuneLoggingExtension.h"
#include "zel/rigwork/extensions/logging/KestRuneTraceLoggingTarget.h"
#include "zel/rigwork/extensions/logging/KestruneLogFilterer.h"

namespace zel::fb {
struct FbNxManagerNative {};
struct Friends {};
}  // namespace zel::fb

namespace game {

using base::Value;
using rigwork::EventType;
namespace extensions = zel::rigwork::extensions;
using extensions::eventdispatching::LoggingEventDispatcher;
using extensions::logging::KestruneLogFilterer;

std::vector<std::string> told;

// Joins the message and its parameters with bars and leaves the placeholders unfilled, so a test
// sees the template and each parameter apart.
struct Target : rigwork::ILogTarget {
    void log(const Log::Entry& entry) override {
        std::string line = entry.message;
        for (const Value& param : entry.params) line += "|" + param.toText();
        told.push_back(line);
    }
};

struct QuestEvent : rigwork::Event {
    static constexpr EventType<QuestEvent> VIEW{"QuestEvent_VIEW"};
    QuestEvent(int id, Value more) : Event(VIEW), quest(id), extra(std::move(more)) {}
    Value fields() const override {
        // Counts how often the event is turned into a value, which shows whether a log line was
        // prepared at all.
        ++written;
        return Value::object({{"quest", quest}, {"extra", extra}});
    }
    int quest;
    Value extra;
    static inline int written = 0;
};

struct TickEvent : rigwork::Event, extensions::eventdispatching::IMuteableEvent {
    static constexpr EventType<TickEvent> TICK{"TickEvent_TICK"};
    using Event::Event;
    bool isMuted() const override { return true; }
};

struct FirstCommand : rigwork::Command {
    void execute() override { told.push_back("first runs"); }
};
struct SecondCommand : rigwork::Command {
    void execute() override { told.push_back("second runs"); }
};

struct LoggingTest : testing::Test {
    LoggingTest() {
        Log::cachedEntries.clear();
        // There is no target in this context yet, so the entry waits in the cache until the
        // logging extension passes it on.
        Log::info(this, "early", 1);
        context.install<extensions::eventdispatching::LoggingEventDispatcherExtension>();
        context.logManager().addTarget(std::make_shared<Target>());
        // Drops what the target has heard so far, so the first test sees just what installing the
        // next two extensions brings.
        told.clear();
        context.install<extensions::logging::KestRuneLoggingExtension>();
        context.install<extensions::commandmap::CommandMapLoggingExtension>();
    }

    template <class T>
    T& get() {
        return context.injector().getInstance<T>();
    }
    void dispatch(const rigwork::Event& event) { get<rigwork::EventDispatcher>().dispatchEvent(event); }

    rigwork::Context context;
};

TEST_F(LoggingTest, WhatWasLoggedBeforeFollowsThroughTheFilter) {
    EXPECT_EQ(told, std::vector<std::string>{"early|1"}) << "and the framework's own lines are filtered";
    EXPECT_TRUE(Log::cachedEntries.empty());
}

TEST_F(LoggingTest, EventsAndCommandsAreWrittenOnlyForALogThatTakesThem) {
    auto& commands = get<rigwork::EventCommandMap>();
    commands.map<FirstCommand>(QuestEvent::VIEW);
    commands.map<SecondCommand>(QuestEvent::VIEW);
    told.clear();
    // The counter is static and keeps its value from one test to the next.
    QuestEvent::written = 0;
    dispatch(QuestEvent(5, nullptr));
    // With the filter on, no log takes the line, so the event's fields are not even read.
    EXPECT_EQ(QuestEvent::written, 0);
    EXPECT_EQ(told, (std::vector<std::string>{"first runs", "second runs"}));

    told.clear();
    get<KestruneLogFilterer>().disableFiltering();
    dispatch(QuestEvent(5, Value::object({{"a", Value::list({1})}})));
    // The command lines wrap the event's fields in one more object than the event line does. That
    // puts the inner object one level too deep, and it is written as plain text there. Both
    // command lines come before either command runs.
    EXPECT_EQ(told,
              (std::vector<std::string>{R"({0} '{1}' {2}|QuestEvent|QuestEvent_VIEW|{"quest":5,"extra":{"a":[1]}})",
                                        R"({0} {1}|FirstCommand|{"QuestEvent":{"quest":5,"extra":"[object Object]"}})",
                                        R"({0} {1}|SecondCommand|{"QuestEvent":{"quest":5,"extra":"[object Object]"}})",
                                        "first runs", "second runs"}));
}

TEST_F(LoggingTest, MutedEventsAreDispatchedAndNotLogged) {
    get<KestruneLogFilterer>().disableFiltering();
    auto& bus = get<LoggingEventDispatcher>();
    told.clear();
    int heard = 0;
    const auto listener = base::create<FirstCommand>();
    bus.add(TickEvent::TICK, listener.get(), [&] { ++heard; });
    bus.add(QuestEvent::VIEW, listener.get(), [&] { ++heard; });
    dispatch(TickEvent(TickEvent::TICK));
    bus.mute();
    dispatch(QuestEvent(5, nullptr));
    bus.unmute();
    // One call comes from the event that mutes itself and one from the event sent while the bus
    // was muted: muting stops the log line and not the delivery.
    EXPECT_EQ(heard, 2);
    EXPECT_TRUE(told.empty());
    Value circle = Value::object();
    // An object that contains itself cannot be written out in full, so the expected line falls
    // back to a short text for each field, and even the number 5 appears in quotes.
    circle.set("self", circle);
    dispatch(QuestEvent(5, circle));
    // Breaks the ring before the value goes out of scope.
    circle.remove("self");
    EXPECT_EQ(told, std::vector<std::string>{
                        R"({0} '{1}' {2}|QuestEvent|QuestEvent_VIEW|{"quest":"5","extra":"[object Object]"})"});
}

TEST(KestruneLogFilterer, DropsTheBlackListButWhatTheWhiteListLetsThrough) {
    KestruneLogFilterer filter;
    const Log::Source network = typeid(zel::fb::FbNxManagerNative);
    const Log::Source friends = typeid(zel::fb::Friends);
    const Log::Source own = typeid(QuestEvent);
    EXPECT_FALSE(filter.isFiltered(network, "request sent"));
    EXPECT_TRUE(filter.isFiltered(network, "Constructor"));
    EXPECT_TRUE(filter.isFiltered(friends, "request sent"));
    EXPECT_TRUE(filter.isFiltered(typeid(rigwork::Context), "any"));
    EXPECT_FALSE(filter.isFiltered(own, "any"));

    // The black list entry is just the start of a name, yet it catches game::QuestEvent, while
    // game::TickEvent still passes. The white list entry for game has a text where a list belongs
    // and lets nothing through.
    filter.setFilterLists(Value::object({{"zel.fb::Friends", Value::list({"", "loaded"})}, {"game", "no list"}}),
                          Value::list({"game::Quest", ""}));
    EXPECT_FALSE(filter.isFiltered(friends, "loaded 5"));
    EXPECT_TRUE(filter.isFiltered(friends, "request sent"));
    EXPECT_TRUE(filter.isFiltered(own, "any"));
    EXPECT_FALSE(filter.isFiltered(typeid(TickEvent), "any"));
    filter.appendToWhiteList(Value::object({{"", Value::list({"*"})}}));
    EXPECT_FALSE(filter.isFiltered(friends, "any"));
}

TEST(KestRuneTraceLoggingTarget, FillsTheMessageForTheConsole) {
    std::ostringstream console;
    extensions::logging::KestRuneTraceLoggingTarget target(console, Log::WARN);
    target.log({Log::WARN, typeid(QuestEvent), "{1} before {0} {3}", {"a", 5, "c"}, 1'700'000'000s});
    target.log({Log::INFO, typeid(QuestEvent), "nobody asked", {}, 1'700'000'000s});
    // {1} and {0} take 5 and a, {3} has no parameter and stays, and the unused c is added at the
    // end. The time is written in milliseconds, and the INFO entry is below the target's level.
    EXPECT_EQ(console.str(), "1700000000000 WARN QuestEvent -> 5 before a {3} c\n");
}

}  // namespace game
