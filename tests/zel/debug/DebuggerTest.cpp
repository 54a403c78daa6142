#include "zel/debug/Debugger.h"

#include <gtest/gtest.h>

#include "base/Error.h"

namespace {

using base::Value;
using Lines = std::vector<std::string>;

struct LoggingDebugger : zel::debug::Debugger {
    void logCommand(std::string_view commandString) override { lines.emplace_back(commandString); }

    // What the console answers to a line.
    std::string answer(const std::string& line) {
        lines.clear();
        runCommand(line);
        EXPECT_EQ(lines.at(0), line);
        return lines.size() == 2 ? lines[1] : "";
    }

    Lines lines;
};

struct Listener : base::Object {
    explicit Listener(zel::debug::DebugRegister& heard) {
        heard.signalUpdated.add(this, [this](const Value& value) { calls.push_back("updated " + value.toText()); });
        heard.signalSet.add(this, [this](const Value& value) { calls.push_back("set " + value.toText()); });
    }
    Lines calls;
};

TEST(DebugRegister, TellsOfEverySetAndOfOtherValues) {
    zel::debug::Debugger debugger;
    EXPECT_EQ(debugger.getRegister("speed", true), nullptr);
    auto* speed = debugger.getRegister("speed");
    EXPECT_TRUE(speed->get().isNull());

    const auto listener = base::create<Listener>(*speed);
    debugger.setRegister("speed", 1);
    speed->set("1");
    EXPECT_TRUE(speed->get().isNumber());
    debugger.setRegister("speed");
    EXPECT_EQ(listener->calls, (Lines{"updated 1", "set 1", "set 1", "updated null", "set null"}));
    EXPECT_EQ(debugger.getRegister("speed", true), speed);
}

TEST(Debugger, TheOneMadeLastIsReachedEverywhere) {
    EXPECT_THROW(zel::debug::Debugger::instance(), base::Error);
    const zel::debug::Debugger debugger;
    EXPECT_EQ(&zel::debug::Debugger::instance(), &debugger);
}

TEST(Debugger, ConsoleWorksOnRegistersAndCommands) {
    LoggingDebugger debugger;
    auto owner = base::create<base::Object>();
    debugger.setRegister("fps", "59.94");
    debugger.setRegister("spin", "hidden by the command");
    debugger.addCommand("spin", *owner, [](auto arguments) { return Value::list({arguments[0], 2}); });
    debugger.addCommand("fail", [](auto) -> Value { throw base::Error("of the command"); });

    const std::pair<const char*, const char*> cases[] = {
        {"x = 5", " > 5"},
        {"x", " > 5"},
        {"win='mega'", " > mega"},
        {"win=null", " > null"},
        {"win", " > null"},
        {"fps", " > 59.94"},
        {"spin(1)", " > [1,2]"},
        {"true=false", " > false"},
        {"true", " > true"},
        {"y", " > Parsing Error: Variable 'y' doesn't exist"},
        {"y()", " > Parsing Error: Variable 'y' doesn't exist"},
        {"x='open", " > Parsing Error: String literal missing closing quote"},
        {" ", ""},
    };
    for (const auto& [line, answer] : cases) EXPECT_EQ(debugger.answer(line), answer) << line;
    EXPECT_EQ(debugger.getRegister("x")->get(), 5);
    EXPECT_EQ(debugger.getRegister("true")->get(), false);
    EXPECT_THROW(debugger.runCommand("fail()"), base::Error);

    owner.reset();
    EXPECT_EQ(debugger.answer("spin(1)"), " > undefined");
}

}  // namespace
