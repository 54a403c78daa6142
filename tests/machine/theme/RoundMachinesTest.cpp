/*
 * Takes a list of simple machines through one common visit in every screen shape: a small win, a
 * round of free spins where the machine has one, a loss, and the pay table. Each stage is
 * photographed under a name built from machine, stage and shape. The parameter is a pair of
 * machine and shape, and playFreeSpins handles the round from the award to the end card. A second
 * fixture opens four of the machines with a changed configuration that turns line numbers on.
 */
#include "machine/models/MachineModel.h"
#include "support/MachinePackage.h"
#include "support/PayTableSheet.h"

namespace {

struct RoundMachine {
    const char* name;
    int id;
    bool hasFreeSpins = true;

    friend void PrintTo(const RoundMachine& machine, std::ostream* out) { *out << machine.name; }
};

// Those without line buttons, whose free spins, if any, need nothing that others don't have.
constexpr RoundMachine ROUND_MACHINES[] = {
    {"goldheist", support::MachineVisit::RACCOON_VAULT},
    {"theridurazoz3r", support::MachineVisit::GOLDEN_SEVENS},
    {"darkembrace", support::MachineVisit::MOON_MASQUERADE},
    {"royalribbit", support::MachineVisit::FROG_PRINCE},
    {"teafortwo", support::MachineVisit::PORCELAIN_PARLOUR, false},
    {"leprechaun", support::MachineVisit::EMERALD_GLEN},
    {"rurazazazude", support::MachineVisit::DUCKLING_DECK},
    {"bridalbliss", support::MachineVisit::IVORY_VOWS},
};

using RoundVisit = std::tuple<RoundMachine, support::Shape>;

class RoundMachinesTest : public testing::TestWithParam<RoundVisit>, public support::MachineVisit {
protected:
    static std::string picture(const char* what) {
        const auto& [which, shape] = GetParam();
        return std::string(which.name) + "-" + what + "-" + shape.name;
    }
    void playFreeSpins();
};

void RoundMachinesTest::playFreeSpins() {
    spin(FREE_SPINS);
    // Queued after the paid spin has started, so that these losses go to the free spins. A hundred
    // leaves room for rounds of different lengths.
    force(LOSS, 100);
    waitForReels();
    run(0.2);
    EXPECT_FALSE(canTap("SpinButton"));
    waitUntil([this] { return dialog() != nullptr; }, "the award");
    run(1.2);
    shoot(picture("award"));
    // The themes name the button of their award card differently, so whichever of the two can be
    // tapped is used.
    for (const char* start : {"START", "btnTapToStart"}) {
        if (canTap(start)) tap(start);
    }
    waitUntil([this] { return machine().model().mode() == MachineModel::MODE_FREESPINS && machine().isSpinning(); },
              "the free spins");
    run(1.5);
    shoot(picture("free-spins"));
    // The comparison is <= because a short round may already start below the first number.
    for (const int left : {3, 1}) {  // wins take their time
        waitUntil([&] { return machine().getFreeSpinCount() <= left; }, "the last of them");
    }
    // The count reaches zero while the last spin is still to be finished, so a dialog has to be up
    // as well before the round is over.
    waitUntil([this] { return machine().getFreeSpinCount() == 0 && dialog(); }, "the end of the round");
    run(1);
    shoot(picture("end"));
    comeToRest();
    EXPECT_NE(machine().model().mode(), MachineModel::MODE_FREESPINS);
}

TEST_P(RoundMachinesTest, ItFitsTheScreenAndPaysItsWinsAndFreeSpins) {
    const auto& [which, shape] = GetParam();
    // The language has to be chosen before the game opens.
    if (shape.width == support::TABLET.width) language = "fr_FR";
    unlock(which.id);
    open(shape, which.id);
    if (shows("BetSelectorPopout")) back();
    run(1);
    shoot(picture("rest"));
    spin(SMALL_WIN);
    waitForReels();
    run(1);
    shoot(picture("win"));
    comeToRest();

    if (which.hasFreeSpins) playFreeSpins();
    play(LOSS);
    expectBalancedBooks();

    support::shootPayTable(*this, picture("paytable"));
}

INSTANTIATE_TEST_SUITE_P(, RoundMachinesTest, testing::Combine(testing::ValuesIn(ROUND_MACHINES), support::SHAPES),
                         [](const auto& visit) {
                             // Machine and shape names are joined without the usual hyphen,
                             // because a test name may hold only letters, digits and underscores.
                             return std::string(std::get<0>(visit.param).name) + std::get<1>(visit.param).name;
                         });

class LineNumbersTest : public testing::TestWithParam<RoundMachine>, public support::MachineVisit {};

TEST_P(LineNumbersTest, AConfigurationMayShowThemWhereTheThemeHasNone) {
    // The package has to be changed before the machine is opened, and it stays in scope for the
    // whole visit.
    support::MachinePackage package(server, GetParam().name);
    package.set("<GeneralSettings><showLineNumbers>true</showLineNumbers></GeneralSettings>");
    unlock(GetParam().id);
    open(support::TELEVISION, GetParam().id);
    run(1);
    shoot(std::string(GetParam().name) + "-line-numbers");
}

INSTANTIATE_TEST_SUITE_P(, LineNumbersTest,
                         testing::Values(RoundMachine{"leprechaun", support::MachineVisit::EMERALD_GLEN},
                                         RoundMachine{"bridalbliss", support::MachineVisit::IVORY_VOWS},
                                         RoundMachine{"teafortwo", support::MachineVisit::PORCELAIN_PARLOUR},
                                         RoundMachine{"goldheist", support::MachineVisit::RACCOON_VAULT}),
                         [](const auto& row) { return std::string(row.param.name); });

}  // namespace
