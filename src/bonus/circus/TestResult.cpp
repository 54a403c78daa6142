/*
 * Makes up a result from debug registers, in the same form as the server's, so that
 * CircusResult::read can take either. One register switches it on and sizes the first stage; the
 * other three say which stages are won.
 */
#include "bonus/circus/TestResult.h"

#include "base/Json.h"
#include "debug/Console.h"

namespace bonus::circus {

namespace {

constexpr int USUAL_TEST_HITS = 4;

bool winsStage(int stage) {
    return debug::Console::get(TestResult::WIN_REGISTERS[stage - 1]).toBool();
}

Value testHits(double count) {
    Value picks = Value::list();
    const auto add = [&picks](const char* strength, std::int64_t win) {
        picks.push(Value::object({{"strength", strength}, {"win", win}}));
    };
    add("w", 0);
    add("m", 500);
    add("s", 1000);
    // A count above four adds four very large hits, which makes eight in all.
    for (int more = 0; count > USUAL_TEST_HITS && more < 4; ++more) add("s", 10'000'000'000);
    winsStage(1) ? add("c", 500) : add("w", 0);
    return Value::object({{"picks", picks}});
}

Value testStage(const char* json, Value chosen) {
    Value stage = base::json::parse(json).value();
    stage.set("chosen", std::move(chosen));
    return stage;
}

}  // namespace

std::optional<Value> TestResult::fromRegisters() {
    const double hits = debug::Console::get(HITS_REGISTER).number();
    // Written this way round, the test also turns away a value that is not a number.
    if (!(hits > 0)) return std::nullopt;
    // The wheel stops first on 1, the slot to spin again, then on 8, a hat that leads to the next
    // stage, or on 0, the collect slot.
    const Value wheel = testStage(R"({
        "payTable": {"0": 0, "1": 0, "2": 40, "3": 45, "4": 50, "5": 50, "6": 55, "7": 55, "8": 60, "9": 65, "10": 70, "11": 75},
        "symbols": [2, 0, 11, 6, 3, 9, 7, 5, 10, 1, 4, 8], "nextStageSymbols": [1, 5, 8, 9, 11]})",
                                  Value::list({1, winsStage(2) ? 8 : 0}));
    const Value hats = testStage(R"({"payTable": {"0": 0, "1": 0, "2": 4000000000000000, "3": 4000000000000000}})",
                                 Value::list({winsStage(3) ? 2 : 0}));
    // A stage that is not reached is an empty list: it has no chosen ids and so reads as not
    // played.
    const Value stages =
        Value::list({testHits(hits), winsStage(1) ? wheel : Value::list(), winsStage(2) ? hats : Value::list()});
    return Value::object({{"winAmount", 100'500}, {"betAmount", 1}, {"stages", stages}});
}

}  // namespace bonus::circus
