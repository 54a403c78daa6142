/*
 * Sets up a machine with four rows, free spins and a bonus game, and fits both the reels and the
 * bonus game to the shape of the window. The reels are fitted once, in the constructor; the bonus
 * game is fitted anew each time one is created. After loading, the free spin rule and the pay
 * table are filled in. Awards and the end of a round each open a dialog of the theme's own, and a
 * round is signalled as won only after its first dialog has closed.
 */
#include "machine/theme/rurazazazude/MachineRurazaZazude.h"

#include "bonus/rurazazazude/BonusRurazaZazude.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/ThemePayTable.h"
#include "machine/theme/rurazazazude/RurazaZazudeDialogs.h"
#include "main/Core.h"
#include "main/Dialog.h"

namespace machine::theme::rurazazazude {

namespace {

constexpr const char* LINK_COLOR = "#ffb400";

// Five lists of four numbers per result, in step with the row count of 4 set in the constructor.
std::vector<TestSpins::Test> testSpins() {
    return {
        {"fs_true", "FREE SPINS ANT", {"[[2, 1, 3, 10], [5, 6, 9, 1], [1, 8, 5, 2], [3, 6, 9, 5], [5, 6, 9, 1]]"}},
        {"fs_false", "FREE SPINS NO ANT", {"[[1, 1, 3, 10], [1, 1, 9, 7], [1, 8, 5, 4], [3, 6, 9, 5], [5, 6, 9, 2]]"}}};
}

using Zone = DesignViewSafeZone;

// Only the last two bounds and the vertical reel offset depend on the shape. For example, 3:2 gets
// 180 and 700 where the default has 200 and 739, with the same offset of -20.
void fitMachine(MachineSettings& settings) {
    switch (Zone::getSnappedDesignRatioConstant()) {
        case Zone::ASPECT_RATIO_4_3:
        case Zone::ASPECT_RATIO_WEB:
            settings.boundSettings = {-298, -274, 205, 739};
            settings.reelOffset = {0, -18};
            break;
        case Zone::ASPECT_RATIO_3_2:
            settings.boundSettings = {-298, -274, 180, 700};
            settings.reelOffset = {0, -20};
            break;
        default:
            settings.boundSettings = {-298, -274, 200, 739};
            settings.reelOffset = {0, -20};
    }
}

// Answers its scale.
double fitBonusGame(MachineSettings& settings) {
    const auto shape = Zone::getSnappedDesignRatioConstant();
    const bool isNarrow = shape == Zone::ASPECT_RATIO_4_3 || shape == Zone::ASPECT_RATIO_WEB;
    const bool isBetween = shape == Zone::ASPECT_RATIO_3_2;
    // Both offsets get the same value so that the game and its background move together. Narrow
    // shapes use 0 with a scale of 0.95, 3:2 uses -1 with 0.975, and the others use 18 with 0.89.
    // The two chains of conditions must keep the same order.
    settings.verticalBgBonusOffset = settings.verticalBonusOffset = isNarrow ? 0 : isBetween ? -1 : 18;
    return isNarrow ? 0.95 : isBetween ? 0.975 : 0.89;
}

}  // namespace

MachineRurazaZazude::MachineRurazaZazude(std::shared_ptr<PlayableMachineThemeData> themeData)
    : ThemedRoundsMachine(std::move(themeData)), _tests("dovadu_test_feature", testSpins()) {
    using ::bonus::rurazazazude::Race;
    // The labels count from 1 and the registers from 0, so "Race 1 win" takes entry 0.
    TestSpins::offerBonusSwitches({{"Race 1 win", Race::WIN_REGISTERS[0]},
                                   {"Race 2 win", Race::WIN_REGISTERS[1]},
                                   {"Race 3 win", Race::WIN_REGISTERS[2]}});
    MachineSettings settings;
    settings.rowCount = 4;
    // Five reels take 5 * 115.6 + 4 * 9.2 = 614.8 units across, and four rows take 4 * 98 = 392
    // down.
    settings.symbolWidth = 115.6;
    settings.symbolHeight = 98;
    settings.reelGap = 9.2;
    settings.minSpinTime = 4.8;
    settings.useSymbolTopHack = settings.useSymbolBottomHack = settings.disableReelMask = true;
    settings.useStandardMasterForBonusBg = false;
    settings.styleablePayTableDialog = true;
    settings.showLineNumbers = false;
    settings.useWinBracketSounds = true;
    // Has to come before the settings are moved into the machine, as it writes to the local
    // object.
    fitMachine(settings);
    setMachineSettings(std::move(settings));
}

void MachineRurazaZazude::configureSettingsAfterMachineLoad() {
    MachineSettings& settings = getMachineSettings();
    // The whole object is replaced, so fields that are not named here fall back to their defaults.
    settings.freeSpinSettings = {.mode = machine::settings::FreeSpinSettings::ARRANGEMENT_MODE_CONSECUTIVE,
                                 .symbols = {MachineSymbolData::SRV_ID_SCATTER},
                                 .customAnnounce = true};
    // The box starts with an empty description because its text contains a link and has to be
    // assembled separately. The marker in braces must be the same in the sentence and in the last
    // argument.
    auto feature = ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_SCATTER, "FEATURE", "");
    feature.description = Core::localString->loadHyperlink(
        "5 or more FEATURE symbols on consecutive reels, starting from the leftmost reel, triggers {free spins}. Each "
        "additional FEATURE symbol awards 5 additional free spins, for up to 80 free spins.",
        Core::localString->load("FREE SPINS"), LINK_COLOR, false, "{free spins}");
    settings.payTableSettings = ThemePayTable::withBoxes({
        ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_WILD, "WILD",
                                 "Substitutes for all symbols except DUCK and FEATURE symbols."),
        ThemePayTable::symbolBox(MachineSymbolData::SRV_ID_BONUS, "DUCK",
                                 "3 DUCK symbols anywhere on reels 1, 3 and 5 trigger the DUCK RACING GAME."),
        std::move(feature),
        ThemePayTable::prizeBox(),
    });
    // These two values must follow the assignment above, which would otherwise overwrite them.
    settings.payTableSettings.splitPaytableIndex = 7;
    settings.payTableSettings.showFreeSpins = true;
}

// The window may have another shape by now.
std::shared_ptr<::bonus::BaseBonusGame> MachineRurazaZazude::createBonusGame() {
    // Writes the offsets into the live settings and keeps the scale before the game is created, so
    // that both are up to date when it appears.
    _bonusScale = fitBonusGame(getMachineSettings());
    return create<::bonus::rurazazazude::BonusRurazaZazude>();
}

std::shared_ptr<DisplayDialog> MachineRurazaZazude::getPayTableDialog() {
    return ThemePayTable::createDialog(
        *this, {"All wins begin with leftmost reel and pay left to right on adjacent reels on "
                "active paylines, except FEATURE and DUCK.",
                ThemePayTable::HIGHEST_WIN_RULE, "DUCK and FEATURE wins are added to active payline wins."});
}

// Every award gets the dialog, but only one that opens a round fades the backdrops and sends the
// signal. The signal waits until the dialog has closed, and the number won is copied into the
// handler because the spin result may have changed by then.
std::shared_ptr<AnnounceBaseDialog> MachineRurazaZazude::getAnnounceFreeSpinsDialog() {
    const int won = getSpinResultComponent().getFreeSpins();
    const auto award = Dialog::open<AnnounceDovaduFreeSpinsDialog>(Dialog::Turn::LAST, *this, won);
    if (opensRound()) {
        getFreeSpinsComponent().fadeBackdrops(1);
        award->signalPostClose.addOnce(this, [this, won] { signalGotFreeSpins.dispatch(won); });
    }
    return award;
}

// The house's own dialog waits behind it.
std::shared_ptr<DisplayDialog> MachineRurazaZazude::openEndFreeSpinsDialog(int freeSpinCount,
                                                                           std::int64_t turnFreeSpinPayout) {
    // Called for its effects alone: the dialog it returns is dropped, and the caller receives the
    // theme's own, which is opened with priority.
    ThemedRoundsMachine::openEndFreeSpinsDialog(freeSpinCount, turnFreeSpinPayout);
    return Dialog::open<DovaduEndFreeSpinDialog>(Dialog::Turn::PRIORITY, *this, freeSpinCount, turnFreeSpinPayout);
}

}  // namespace machine::theme::rurazazazude
