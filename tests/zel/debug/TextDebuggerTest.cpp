/*
 * Checks the text that a TextDebugger writes for log lines, extras and meta data. The fixture
 * holds the clock, and a Storage gathers the output in one string to compare as a whole. Lines
 * logged before setStorageDebugger are kept and come out later, with the time at which they were
 * logged.
 */
#include "zel/debug/TextDebugger.h"

#include <gtest/gtest.h>

#include "platform/Clock.h"
#include "zel/debug/IStorageDebugger.h"

namespace {

using base::Value;
using zel::debug::TextDebugger;

struct Storage : zel::debug::IStorageDebugger {
    void appendText(std::string_view bytes) override { text += bytes; }
    std::string getCurrentLog(std::uint64_t) override { return text; }
    std::vector<std::string> getLogList(std::size_t, std::int64_t) override { return {text}; }
    void writeBackgendLogForDebug() override {}
    void setVars(const Value&) override {}
    std::string text;
};

struct TextDebuggerTest : testing::Test {
    // 1'700'000'000 s of wall time show up as 1700000000000 ms in the expected lines.
    TextDebuggerTest() { platform::Clock::hold(0ms, 1'700'000'000s); }
    ~TextDebuggerTest() override { platform::Clock::release(); }

    std::shared_ptr<TextDebugger> debugger = base::create<TextDebugger>();
    std::shared_ptr<Storage> storage = std::make_shared<Storage>();
};

TEST_F(TextDebuggerTest, WritesEachKindOfLine) {
    debugger->setStorageDebugger(storage);
    debugger->log(typeid(TextDebugger), "a|b\nc", 7);
    debugger->logExtra(typeid(TextDebugger), "opened", Value::list());
    debugger->logMeta("client", Value::object({{"os", "linux"}, {"token", "abc"}}));
    EXPECT_EQ(storage->text,
              "0[1700000000000] zel.debug::TextDebugger: a|b\nc|7|\n"
              "2[1700000000000] zel.debug::TextDebugger: opened|0|[]|\n"
              "3[1700000000000] client: {\"os\":\"linux\",\"token\":\"<hidden>\"}|\n");
}

TEST_F(TextDebuggerTest, LinesWaitForTheStorageWithTheirOwnTime) {
    debugger->log(typeid(TextDebugger), "early");
    platform::Clock::step(5ms);
    debugger->setStorageDebugger(storage);
    // A command leaves two lines, its own text and its result, here 2+3 = 5, both stamped 5 ms
    // after the early one.
    debugger->runCommand("speed=2+3");
    EXPECT_EQ(storage->text,
              "0[1700000000000] zel.debug::TextDebugger: early|0|\n"
              "0[1700000000005] zel.debug::Debugger: speed=2+3|0|\n"
              "0[1700000000005] zel.debug::Debugger:  > 5|0|\n");
}

TEST_F(TextDebuggerTest, ExtrasThatHoldThemselvesStillGiveALine) {
    debugger->setStorageDebugger(storage);
    Value circle = Value::object();
    // The object now holds itself, so it can't be written as JSON, and the line falls back to a
    // plain text without the quotes and braces of the extras.
    circle.set("self", circle);
    debugger->logExtra(typeid(TextDebugger), "circle", Value::list({circle, "it's {x}"}));
    circle.remove("self");
    EXPECT_EQ(storage->text,
              "2[1700000000000] zel.debug::TextDebugger: circle|0|"
              "{ \"textDebugger\": \"could not stringify extras object Objectits x\"}|\n");
}

}  // namespace
