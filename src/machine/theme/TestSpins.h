#pragma once
#include "Vocabulary.h"

namespace machine::theme {

// Results that are worth seeing on one theme, which staff choose under "Spin", "Adv", "Machine Spin Adv":
//
//     TestSpins _tests{"olympus_test_feature", {
//         {"bonus_mega", "Bonus Mega", {"[[7, 11, 10], [11, 10, 0], [10, 5, 8], [5, 10, 4], [9, 5, 10]]"}},
//         {"mystery", "Mystery", {R"({"symbols": [], "indexes": [10, 64, 8, 30, 100], "mys": [8]})"}},
//         {"respin", "Respin", {}, R"({"prp": 60, "p": 110})"},
//     }};
//     void setMachineDebugRequest(Value& request) override { _tests.apply(request); }
//
// The page and the choice outlive the machine.
class TestSpins {
public:
    struct Test {
        const char* value;                 // of the register
        const char* label;                 // null: for the console only
        std::vector<const char*> results;  // JSON; one for each spin, and then the first again
        const char* requirements = "{}";
    };
    struct Switch {
        const char* label;
        const char* registerName;
    };

    TestSpins(std::string registerName, std::vector<Test> tests);  // faulty JSON is an error

    void apply(Value& request);

    // A page of switches under "Machine Bonus Adv", for the bonus game to read.
    static void offerBonusSwitches(std::vector<Switch> switches);

private:
    const std::string _registerName;
    const std::vector<Test> _tests;
    std::string _chosen;  // at the last request
    std::size_t _step = 0;
};

}  // namespace machine::theme

using machine::theme::TestSpins;
