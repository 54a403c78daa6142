// A short visit of the monkey. VQ_SEED and VQ_MONKEY_SPINS make it another, or a long one: see tools/soak.
#include <gtest/gtest.h>

#include "faults/LongRun.h"
#include "faults/Monkey.h"
#include "support/FixtureVisit.h"
#include "support/SocialPlayer.h"

namespace {

// Seeds the monkey in both tests and also picks their variant by remainder: the default 2 gives 2
// % 4 == 2, a signed-in launch, and 2 % 3 == 2, free spins instead of a respin.
const int MONKEY_SEED = support::setting("VQ_SEED", 2);
const int SPINS = support::setting("VQ_MONKEY_SPINS", 25);
const int MACHINE = support::setting("VQ_MONKEY_MACHINE", 0);

TEST(MonkeyTest, BreaksNothingInTheLobbyAndItsMachines) {
    support::SocialPlayer visit;
    if (MONKEY_SEED % 4 == 2) visit.launchSignedIn();
    support::Monkey monkey(visit, MONKEY_SEED);
    // 0 leaves the monkey's own list of machines alone; another id is unlocked first and becomes
    // the whole list.
    if (MACHINE != 0) {
        visit.unlock(MACHINE);
        monkey.machines = {MACHINE};
    }
    support::printTally(monkey.play(SPINS));
}

TEST(MonkeyTest, BreaksNothingOnAMachineWithEveryReelFeature) {
    support::FixtureVisit visit;
    visit.changeTables = [](server::slots::Tables& tables) {
        tables.bonus.reset();  // it has no pictures for one
        for (auto& strip : tables.reels) std::erase(strip, server::slots::BONUS);
        // Copied only after the bonus symbol is gone, so the free spin strips lack it too.
        tables.freeSpinReels = tables.reels;
        if (MONKEY_SEED % 3 == 0) {
            tables.respin.emplace();
            // Only the free spin strips lose this symbol; the base reels keep theirs.
            for (auto& strip : tables.freeSpinReels) std::erase(strip, server::slots::MYSTERY);
        } else {
            tables.freeSpins = {.awards = {0, 0, 0, 3}, .inRun = true, .locksWilds = true};
        }
    };
    visit.install();
    support::Monkey monkey(visit, MONKEY_SEED);
    monkey.machines = {visit.FIXTURE};
    support::printTally(monkey.play(SPINS));
}

}  // namespace
