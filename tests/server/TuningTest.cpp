/*
 * Checks that machines play as they were designed to. A design in JSON goes to the Tuner, which
 * finds reels for it; the exact expectation of those reels is compared with the design's targets
 * and then with a simulation of many rounds. The second half applies the same comparison to the
 * machines of the built content, and also checks their returns and bets against the prizes and
 * lengths of levels. Those tests read the content's place from the environment variable
 * VQ_CONTENT, which must be set.
 */
#include <gtest/gtest.h>

#include <cstdlib>
#include <sstream>

#include "base/Json.h"
#include "server/Catalogue.h"
#include "server/Economy.h"
#include "server/Fields.h"
#include "server/tuning/Simulation.h"
#include "server/tuning/Tuner.h"

namespace {

using namespace server::tuning;
using server::slots::Tables;

// The permitted errors below shrink with the root of this number: four times as many rounds halve
// them and take four times as long.
constexpr std::int64_t ROUNDS = 300000;

// Plain symbols 3 to 9 and a few lines are added to each.
struct Kind {
    // It becomes the last part of the test's name, so it has to be unique and may hold only
    // letters, digits and underscores.
    const char* name;
    int reels;
    const char* design;

    // GoogleTest finds this by its name and prints the short name for a failed case instead of the
    // bytes of the struct.
    friend void PrintTo(const Kind& kind, std::ostream* out) { *out << kind.name; }
};

// Each kind joins rules that could disturb one another, such as locked wilds with mystery symbols.
// Awards are listed by the number of symbols that trigger them, from zero: in the first kind three
// bring 10 free spins and four bring 15.
constexpr Kind KINDS[] = {
    {"BonusAndRicherFreeSpins", 5, R"({
        "rules": {"freeSpins": {"awards": [0,0,0,10,15]},
                  "bonus": {"script": "pots", "prizes": [{"value": 1, "weight": 4}, {"value": 3}, {"value": 7}]}},
        "symbols": [{"id": 0, "count": 3}, {"id": 1}, {"id": 2, "reels": [1,2,3]}],
        "targets": {"freeSpins": 20}})"},
    {"LockedWildsAndMystery", 5, R"({
        "rules": {"rows": 4, "mystery": [{"value": 0}, {"value": 4, "weight": 3}, {"value": 9, "weight": 5}],
                  "freeSpins": {"awards": [0,0,0,0,0,5,10,15,20], "from": 5, "retriggerFrom": 5, "inRun": true,
                                "locksWilds": true}},
        "symbols": [{"id": 0, "count": 1}, {"id": 1, "stack": 2}, {"id": 14, "count": 2}, {"id": 16, "count": 2, "stack": 3}],
        "targets": {"freeSpinsEvery": 60}, "lockedRounds": 15000})"},
    {"RespinsBumpsAndDoubleWilds", 3, R"({
        "rules": {"freeSpins": {"awards": [0,0,4,8], "retriggerFrom": 2}, "respin": {"from": 1}, "bumpEvery": 2},
        "symbols": [{"id": 0, "count": 2}, {"id": 1}, {"id": 27, "count": 0, "freeSpinCount": 3}],
        "targets": {"freeSpinsEvery": 200}, "stops": 100})"},
    {"SacksAndMixes", 5, R"({
        "rules": {"sacks": [{"bets": 8, "weight": 2}, {"freeSpins": 5, "multiplier": 3}, {"freeSpins": 10}, {"bonus": true}],
                  "mixes": [{"symbol": 13, "of": [8, 9]}],
                  "bonus": {"script": "pots", "prizes": [{"value": 1}, {"value": 2}, {"value": 5}]}},
        "symbols": [{"id": 0, "count": 6, "reels": [1,2,3]}, {"id": 2, "reels": [3]}, {"id": 13, "count": 0, "rank": 12}],
        "targets": {"bonus": 8, "bonusEvery": 400}})"},
};

// Ranks 1 to 7 become the symbols 3 to 9, so a design's own symbols must keep away from those ids.
Design designOf(const Kind& kind) {
    auto design = server::fromValue<Design>(base::json::parse(kind.design).value());
    for (int rank = 1; rank <= 7; ++rank) {
        design.symbols.push_back({.id = server::slots::Symbol(rank + 2), .rank = rank});
    }
    // Only the first line names its type, which is enough for the compiler to deduce the list.
    // Each is copied, as it is cut to the number of reels: on three, {0, 1, 2, 1, 0} becomes {0,
    // 1, 2}, and the five lines still differ.
    for (Tables::Line line :
         {Tables::Line{1, 1, 1, 1, 1}, {0, 0, 0, 0, 0}, {2, 2, 2, 2, 2}, {0, 1, 2, 1, 0}, {2, 1, 0, 1, 2}}) {
        line.resize(kind.reels);
        design.rules.lines.push_back(line);
    }
    return design;
}

// The engine, the reckoning and the dice check each other; the simulation also holds each spin to its promises.
void expectToPlayAsReckoned(const Tables& tables, const Expectation& exact) {
    const Simulation simulation(tables, ROUNDS, 1);
    std::ostringstream report;
    simulation.print(report, exact);
    SCOPED_TRACE(report.str());
    const Expectation measured = simulation.measured();
    // Four standard deviations of a rare event's measured share. For a chance of 1 in 60 that is 4
    // * sqrt(0.01667 / 300000), about 0.0009. For a chance of zero it is zero, so the event must
    // not happen at all.
    const auto spreadOf = [](double chance) { return 4 * std::sqrt(chance / ROUNDS); };
    EXPECT_NEAR(measured.total(), exact.total(), 1.5 * simulation.margin());
    EXPECT_NEAR(measured.freeSpinChance, exact.freeSpinChance, spreadOf(exact.freeSpinChance));
    EXPECT_NEAR(measured.bonusChance, exact.bonusChance, spreadOf(exact.bonusChance));
    EXPECT_LT(simulation.unevenness(), 2.58);
    EXPECT_LT(simulation.serialCorrelation(), 2.58);
}

class TuningTest : public testing::TestWithParam<Kind> {};

// Chance times interval should be 1. With the tolerance of 0.3, free spins wanted every 60 rounds
// may come every 46 to 86. Returns are shares while their targets are percentages, hence the
// factor 100. Where sacks can give free spins as well, their frequency isn't compared.
TEST_P(TuningTest, MeetsItsTargets) {
    const Design design = designOf(GetParam());
    const Tuner tuner(design);
    const Expectation exact = tuner.expectation();
    EXPECT_NEAR(exact.total(), 0.95, Tuner::TOLERANCE);
    if (design.rules.sacks.empty()) {
        EXPECT_NEAR(exact.freeSpinChance * design.targets.freeSpinsEvery, 1, 0.3);
    }
    if (design.rules.bonus) {
        EXPECT_NEAR(exact.bonusChance * design.targets.bonusEvery, 1, 0.3);
        EXPECT_NEAR(exact.bonus * 100, design.targets.bonus, 2);
    }
    if (design.targets.freeSpins > 0) {
        EXPECT_NEAR(exact.freeSpins * 100, design.targets.freeSpins, 2);
    }
    expectToPlayAsReckoned(tuner.tables(), exact);
}

INSTANTIATE_TEST_SUITE_P(, TuningTest, testing::ValuesIn(KINDS), [](const auto& kind) { return kind.param.name; });

// Each stop of each strip is tried, because whether two triggers meet in a window depends on their
// neighbours on the strip. Symbols 1 and 2 are counted together: one of each would be too many as
// well.
TEST(TunerTest, ShowsOneTriggerInAWindowAndOpensOnNothing) {
    const Tuner tuner(designOf(KINDS[0]));
    for (const server::slots::Strip& strip : tuner.tables().reels) {
        for (int stop = 0; stop < std::ssize(strip); ++stop) {
            const auto window = server::slots::windowAt(strip, stop, 3);
            EXPECT_LE(server::slots::countOf(window, 1) + server::slots::countOf(window, 2), 1);
        }
    }
    EXPECT_EQ(tuner.quietStops(4).size(), 4u);
}

// Three triggers would bring 100 free spins, in which more triggers can follow. The target is set
// to zero, which stands for no target, so the refusal must come from the rules. It comes from the
// constructor, so no half-made Tuner is left to use.
TEST(TunerTest, RefusesFreeSpinsThatHardlyEnd) {
    Design design = designOf(KINDS[0]);
    design.targets.freeSpins = 0;
    design.rules.freeSpins.awards = {0, 0, 0, 100};
    EXPECT_THROW(Tuner{design}, std::invalid_argument);
}

// Under double experience, a level brings its prize for half the bets.
TEST(BuiltMachinesTest, NoneGivesBackAllInTheLongRun) {
    double bets = 0;
    double prizes = 0;
    for (int number = 1; number <= 200; ++number) {
        const auto level = server::economy::Level::at(number);
        bets += double(level.span);
        prizes += 2 * double(level.coins);
    }
    const server::Catalogue catalogue(std::getenv("VQ_CONTENT"));
    for (const auto& [id, machine] : catalogue.all()) {
        double whole = 0.95 + Tuner::TOLERANCE + prizes / bets;
        if (const auto& jackpot = machine.jackpot) {
            const double returned = jackpotReturn(*jackpot, server::slots::Jackpot::highestShare(*jackpot), 1000000, 1);
            EXPECT_NEAR(returned, 0.02, 0.002) << machine.name;
            whole += 0.02;
        }
        EXPECT_LT(whole, 1) << machine.name;
    }
}

// Each new level ends auto spin.
TEST(BuiltMachinesTest, ALevelLastsForSomeSpinsAtTheHighestBetThatItAllows) {
    const server::Catalogue catalogue(std::getenv("VQ_CONTENT"));
    for (const auto& [id, machine] : catalogue.all()) {
        EXPECT_EQ(machine.bets.front().level, 1) << machine.name << ": keys may open it at any";
        for (const auto& bet : machine.bets) {
            if (bet.level == 1) continue;
            const auto total = bet.perLine * machine.tables.lineCount();
            EXPECT_GT(server::economy::Level::at(bet.level).span, 4 * total) << machine.name << ", " << total;
        }
    }
}

TEST(BuiltMachinesTest, PlayAsTheyWereTuned) {
    const server::Catalogue catalogue(std::getenv("VQ_CONTENT"));
    // Without this, an empty catalogue would pass, since the loop would have nothing to check.
    ASSERT_FALSE(catalogue.all().empty()) << "build the content";
    for (const auto& [id, machine] : catalogue.all()) {
        SCOPED_TRACE(machine.name);
        const Expectation exact = Expectation::of(machine.tables, lockedSharesOf(machine.tables, 15000));
        EXPECT_NEAR(exact.total(), 0.95, 0.03) << "none ruins its players, or the house";
        expectToPlayAsReckoned(machine.tables, exact);
    }
}

}  // namespace
