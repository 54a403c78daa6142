// A short visit of the monkey. VQ_MONKEY_SEED and VQ_MONKEY_SPINS make it another, or a long one: see tools/monkey.
#include <gtest/gtest.h>

#include "support/FixtureVisit.h"
#include "support/Monkey.h"

namespace {

// The fallback counts only while the variable is unset. One that is set without leading digits
// gives 0 through atoi, and a seed of 0 takes the respin branch below.
int setting(const char* name, int otherwise) {
    const char* given = std::getenv(name);
    return given ? std::atoi(given) : otherwise;
}

const int SEED = setting("VQ_MONKEY_SEED", 1);
const int SPINS = setting("VQ_MONKEY_SPINS", 12);

TEST(MonkeyTest, BreaksNothingInTheLobbyAndItsMachines) {
    support::MachineVisit visit;
    support::Monkey(visit, SEED).play(SPINS);
}

TEST(MonkeyTest, BreaksNothingOnAMachineWithEveryReelFeature) {
    support::FixtureVisit visit;
    visit.changeTables = [](server::slots::Tables& tables) {
        // The free spins get a copy of the strips, so that the erase below leaves the ordinary
        // reels with their MYSTERY symbols.
        tables.freeSpinReels = tables.reels;
        // The seed also picks the feature: 3 or 6 gives respins, the default 1 gives free spins.
        if (SEED % 3 == 0) {
            tables.respin.emplace();
            for (auto& strip : tables.freeSpinReels) std::erase(strip, server::slots::MYSTERY);
        } else {
            tables.freeSpins = {.awards = {0, 0, 0, 3}, .inRun = true, .locksWilds = true};
        }
    };
    visit.install();
    support::Monkey monkey(visit, SEED);
    monkey.machines = {visit.FIXTURE};
    monkey.play(SPINS);
}

}  // namespace
