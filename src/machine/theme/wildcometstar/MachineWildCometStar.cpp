/*
 * Builds a three-reel machine directly on MachineBase, so the constructor fills a MachineSettings
 * itself and hands it over at the end. The pay table follows after loading, when its boxes replace
 * the stored settings; getPayTableDialog() later adds the rules and a three-reel page. The list
 * from testSpins() goes into _tests, which setMachineDebugRequest() applies to the request data.
 */
#include "machine/theme/wildcometstar/MachineWildCometStar.h"

#include "machine/settings/MachineSettings.h"
#include "machine/theme/ThemePayTable.h"
#include "main/Core.h"
#include "main/paytable/views/PayTablePagePaytable3Reel.h"

namespace machine::theme::wildcometstar {

namespace {

// Symbols rather than stops, which every tuning moves.
std::vector<TestSpins::Test> testSpins() {
    // A test carries either a grid of symbol ids or a JSON object of values. The two free-spin
    // grids differ in where symbol 1 stands: in the middle of each inner list in fs_true, at
    // places 0, 2 and 0 in fs_false. The last test has no label.
    return {
        {"fs_true", "FREE SPINS ANT", {"[[8, 1, 6], [7, 1, 5], [6, 1, 4]]"}},
        {"fs_false", "FREE SPINS NO ANT", {"[[1, 8, 6], [7, 5, 1], [1, 6, 4]]"}},
        {"respin_fs", "RESPIN_FS", {}, R"({"fs": 10, "prp": 10})"},
        {"respin_lose_lose", "RESPIN_LOSE_LOSE", {}, R"({"prp": 10, "p": 10})"},
        {"respin_lose_win", "RESPIN_LOSE_WIN", {}, R"({"prp": 10, "p": 60})"},
        {"respin_win_lose", "RESPIN_WIN_LOSE", {}, R"({"prp": 60, "p": 60})"},
        {"respin_win_win", "RESPIN_WIN_WIN", {}, R"({"prp": 60, "p": 110})"},
        {"wild_highlight", nullptr, {"[[8, 0, 6], [7, 0, 5], [6, 0, 4]]"}},
    };
}

DesignViewSafeZone safeZone() {
    switch (DesignViewSafeZone::getSnappedDesignRatioConstant()) {
        case DesignViewSafeZone::ASPECT_RATIO_16_9:
            return {-207.5, -207.5, 255, 750};
        case DesignViewSafeZone::ASPECT_RATIO_16_10:
        case DesignViewSafeZone::ASPECT_RATIO_3_2:
            return {-213.75, -213.75, 245, 760};
        // Takes 4:3 and web; the constructor then adjusts the zone further for the web.
        default:
            return {-207.5, -207.5, 180, 750};
    }
}

}  // namespace

MachineWildCometStar::MachineWildCometStar(std::shared_ptr<PlayableMachineThemeData> themeData)
    : MachineBase(std::move(themeData)), _tests("wcs_test_feature", testSpins()) {
    MachineSettings settings;
    settings.reelCount = 3;
    settings.symbolWidth = 186.5625;
    settings.symbolHeight = 69.6875;
    settings.reelGap = 48.75;
    settings.reelOffset = {-1, 11.25};
    // Read once, at construction; a later change of the window's shape isn't taken up here.
    settings.boundSettings = safeZone();
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 0.87, -70);
    settings.minSpinTime = 4.8;
    settings.showLineNumbers = false;
    settings.useWinBracketSounds = true;
    settings.blinkStaticSymbols = true;
    settings.freeSpinsBackground = true;
    settings.freeSpinsForeground = true;
    settings.hudComponentEnabled = true;
    settings.styleablePayTableDialog = true;
    // The settings are moved away here, so each of them has to be filled in above this line.
    setMachineSettings(std::move(settings));
}

void MachineWildCometStar::configureSettingsAfterMachineLoad() {
    using Table = ThemePayTable;
    // The assignment yields the stored settings themselves, so table refers to them and not to a
    // copy. The two fields below are set afterwards because the assignment overwrites the whole
    // object.
    auto& table = getMachineSettings().payTableSettings = Table::withBoxes({
        Table::symbolBox(MachineSymbolData::SRV_ID_WILD, "WILD",
                         "Substitutes for all other\nsymbols, except BONUS\nsymbol."),
        Table::symbolBox(MachineSymbolData::SRV_ID_SCATTER, "BONUS",
                         "3 BONUS symbols in any position triggers FREE SPINS.\n\nDuring FREE SPINS, 3 BONUS symbols "
                         "in any position triggers additional FREE SPINS."),
        // A picture ends this sentence.
        Table::symbolBox(MachineSymbolData::SRV_ID_2X_WILD, "2x WILD",
                         "Appears during FREE SPINS only.\n\nSubstitutes for all other symbols, except BONUS "
                         "symbol.\n\nEach 2x WILD multiplies line wins by 2, except for"),
        Table::symbolBox(MachineSymbolData::SRV_ID_PRIZE, "PRIZE",
                         "Appears on reel 3 only.\nAwards a collectible prize.\nCollect them all for a reward!"),
    });
    table.showBgTile = true;
    table.specialPage.spacerTop = 45;
}

std::shared_ptr<DisplayDialog> MachineWildCometStar::getPayTableDialog() {
    return ThemePayTable::createDialog(*this, {ThemePayTable::ALL_WINS_RULE, ThemePayTable::HIGHEST_WIN_RULE},
                                       create<client::paytable::views::PayTablePagePaytable3Reel>(*this));
}

}  // namespace machine::theme::wildcometstar
