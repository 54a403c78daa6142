/*
 * Lets staff force the outcome of spins through a console register. The constructor checks the
 * tests and installs the page that writes the register; apply reads the register at each request
 * and adds the chosen test to it. Page and tests are linked only by the test's value, so values
 * should differ within a theme.
 */
#include "machine/theme/TestSpins.h"

#include "base/Json.h"
#include "debug/groups/AdvancedSpinGroup.h"

namespace machine::theme {

using debug::Console;
using debug::groups::AdvancedSpinGroup;

namespace {

// A test without a label is left out of the menu but still works if its value is set by hand. "NO"
// under "Cancel All" restores what the register held when the page was built.
struct SpinPage : debug::groups::ToolGroup {
    SpinPage(const std::string& registerName, const std::vector<TestSpins::Test>& tests) {
        std::vector<Choice> choices;
        for (const TestSpins::Test& test : tests) {
            if (test.label) choices.push_back({test.label, Console::quoted(test.value)});
        }
        const Value& present = Console::get(registerName);
        menu({0, 0, 6}, "Test", registerName, choices);
        display({6, 0, 6}, registerName);
        menu({0, ROW, 6}, "Cancel All", registerName,
             {{"YES", "'NA'"}, {"NO", present.isMissing() ? "null" : Console::quoted(present.text())}});
    }
};

struct BonusPage : debug::groups::ToolGroup {
    explicit BonusPage(const std::vector<TestSpins::Switch>& switches) {
        for (const auto& [label, registerName] : switches) toggle({0, getHeight(), 6}, label, registerName);
    }
};

Value readTestJson(const char* json) {
    const std::optional<Value> value = base::json::parse(json);
    if (!value) throw base::Error(std::string("A test spin is no JSON: ") + json);
    return *value;
}

}  // namespace

TestSpins::TestSpins(std::string registerName, std::vector<Test> tests)
    : _registerName(std::move(registerName)), _tests(std::move(tests)) {
    // Parsed only to be checked, so a faulty test fails when the machine is built and not in the
    // middle of a spin.
    for (const Test& test : _tests) {
        std::ranges::for_each(test.results, readTestJson);
        readTestJson(test.requirements);
    }
    Console::set(AdvancedSpinGroup::SPIN_PAGE, zel::debug::view::GroupClass::of<SpinPage>(_registerName, _tests));
}

void TestSpins::offerBonusSwitches(std::vector<Switch> switches) {
    Console::set(AdvancedSpinGroup::BONUS_PAGE, zel::debug::view::GroupClass::of<BonusPage>(std::move(switches)));
}

void TestSpins::apply(Value& request) {
    const std::string chosen = Console::get(_registerName).text();
    // A new choice, even one that matches no test, starts again at the first result.
    if (std::exchange(_chosen, chosen) != chosen) _step = 0;
    const auto test = std::ranges::find(_tests, chosen, &Test::value);
    if (test == _tests.end()) return;

    Value requirements = request["requirements"];  // shared with the request
    const Value wanted = readTestJson(test->requirements);
    for (const auto& [key, value] : wanted.members()) requirements.set(key, value);
    // A test may have requirements alone; leaving here also keeps the modulo below from dividing
    // by zero.
    if (test->results.empty()) return;

    const char* const result = test->results[_step];
    Log::debug(this, "Force Debug Spin Request from machine " + std::to_string(_step + 1) + " " + result);
    request.set("forcedSpinResult", readTestJson(result));
    // With three results, the steps run 0, 1, 2 and then 0 again.
    _step = (_step + 1) % test->results.size();
}

}  // namespace machine::theme
