/*
 * Runs one tour on each pairing of a classic machine and a screen shape: a small win, free spins
 * down to the last two, and the pay table, with pictures on the way. The balance is checked after
 * the free spins have come to rest.
 */
#include "support/PayTableSheet.h"

namespace {

// The name goes into both picture files and test names, so it has to be unique and made of letters
// and digits.
struct ClassicMachine {
    const char* name;
    int id;

    friend void PrintTo(const ClassicMachine& machine, std::ostream* out) { *out << machine.name; }
};

// Those with line buttons and a bonus game.
constexpr ClassicMachine CLASSIC_MACHINES[] = {
    {"beach", support::MachineVisit::CRAB_COVE},         {"dino", support::MachineVisit::VOLCANO_VALLEY},
    {"egypt", support::MachineVisit::LAPIS_TOMB},        {"farm", support::MachineVisit::HARVEST_HILL},
    {"olympus", support::MachineVisit::MARBLE_THUNDER},  {"dog", support::MachineVisit::PUPPY_PATCH},
    {"africa", support::MachineVisit::AMBER_SAVANNA},    {"sunkentreasure", support::MachineVisit::CORAL_WRECK},
    {"soundgirls", support::MachineVisit::MIDNIGHT_MIX}, {"vodivivavoziz", support::MachineVisit::RATTLEBONE_RUINS},
    {"ashtaria2", support::MachineVisit::DRAGONS_HOARD}, {"ashtaria", support::MachineVisit::LANTERN_BAZAAR},
};

using Visit = std::tuple<ClassicMachine, support::Shape>;

class ClassicMachinesTest : public testing::TestWithParam<Visit>, public support::MachineVisit {};

TEST_P(ClassicMachinesTest, ItFitsTheScreenAndPaysItsWinsAndFreeSpins) {
    const auto& [which, shape] = GetParam();
    const auto picture = [&](const char* what) { return std::string(which.name) + "-" + what + "-" + shape.name; };
    if (shape.width == support::TABLET.width) language = "fr_FR";
    unlock(which.id);
    open(shape, which.id);
    // Not each machine opens with the bets showing.
    if (shows("BetSelectorPopout")) back();
    run(1);
    shoot(picture("rest"));
    spin(SMALL_WIN);
    waitForReels();
    run(1);
    shoot(picture("win"));
    comeToRest();

    spin(FREE_SPINS);
    // Losses keep the free spins from winning or adding to themselves while they run down.
    force(LOSS, 60);
    // Has to come before the next wait: until the spins are awarded the count is 0, which would
    // pass as ten or fewer at once.
    waitUntil([this] { return machine().getFreeSpinCount() > 0; }, "the free spins");
    waitUntil([this] { return machine().getFreeSpinCount() <= 10; }, "the last ten of them");
    waitUntil([this] { return machine().getFreeSpinCount() == 2; }, "the last two");
    run(1);
    shoot(picture("free-spins"));
    comeToRest();
    expectBalancedBooks();

    support::shootPayTable(*this, picture("paytable"));
}

INSTANTIATE_TEST_SUITE_P(, ClassicMachinesTest, testing::Combine(testing::ValuesIn(CLASSIC_MACHINES), support::SHAPES),
                         [](const auto& visit) {
                             return std::string(std::get<0>(visit.param).name) + std::get<1>(visit.param).name;
                         });

}  // namespace
