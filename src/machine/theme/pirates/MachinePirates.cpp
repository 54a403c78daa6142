/*
 * Builds a machine of four rows and runs the start and end of its free spins.
 * getAnnounceFreeSpinsDialog() opens a retrigger card during a round, or else an award card that
 * beginRound() prepares; closing the award card sends signalGotFreeSpins. openEndFreeSpinsDialog()
 * stops the music and, once its card closes, restores the normal look. Derived themes come in
 * through the protected constructor with their own test spins, and edit the settings afterwards.
 */
#include "machine/theme/pirates/MachinePirates.h"

#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/pirates/PiratesDialogs.h"
#include "machine/theme/pirates/PiratesPayTableDialog.h"
#include "main/Dialog.h"

namespace machine::theme::pirates {

namespace {

// Where the last chord of each tune stands, in seconds.
constexpr std::pair<const char*, double> JUMP_POINTS[] = {
    {"Win4", 1.167},  {"Win5", 1.972},   {"Win6", 3.1},     {"Win7", 5.065},   {"Win8", 6.895},   {"Win9", 7.813},
    {"Win10", 8.625}, {"Win11", 10.514}, {"Win12", 15.136}, {"Win13", 19.236}, {"Win14", 25.876}, {"Win15", 30.201},
};

// A test may hold several spins. The two locked_change tests share their first spin, and their
// second differs only in the last symbol of the first reel, 1 against 4. The mystery test gives
// indexes and a "mys" value instead of a grid.
std::vector<TestSpins::Test> testSpins() {
    const char* const threeLock = "[[4,4,4,1],[3,7,3,14],[8,6,9,14],[4,8,5,1],[4,6,9,1]]";
    const char* const cornersLock = "[[14,1,7,8],[1,6,3,10],[1,6,9,11],[1,8,5,9],[1,6,9,14]]";
    return {
        {"spec_feat_true", "Special Feature", {"[[14,3,3,3],[13,6,14,3],[6,6,9,14],[6,8,5,9],[6,6,9,14]]"}},
        {"free_spin_fail", "Free Spin Lose", {"[[14,1,7,8],[1,6,3,10],[8,6,9,11],[9,8,5,9],[4,6,9,3]]"}},
        {"locked_change_true",
         "Locked Change True",
         {threeLock, "[[4,5,6,1],[3,7,3,14],[8,6,9,1],[5,8,5,9],[4,6,9,5]]"}},
        {"locked_change_false",
         "Locked Change False",
         {threeLock, "[[4,5,6,4],[3,7,3,14],[8,6,9,1],[5,8,5,9],[4,6,9,5]]"}},
        {"mystery", "Mystery", {R"({"symbols": [], "indexes": [42, 62, 9, 70, 4], "mys": [6]})"}},
        {"locked_wild_prize",
         "Locked Wild Prize",
         {cornersLock, "[[15,11,6,15],[9,6,3,10],[8,5,4,15],[9,10,13,13],[11,12,9,0]]"}},
        {"free_spin_win", "Free Spin Win", {cornersLock, "[[5,11,6,15],[5,6,3,10],[6,5,4,15],[6,10,13,13],[6,3,4,5]]"}},
        {"spec_feat_locked_win_true", nullptr, {"[[14,1,1,1],[3,7,3,1],[8,6,9,1],[1,8,5,9],[1,6,9,14]]"}},
        {"spec_feat_spec_locked_win_true", nullptr, {"[[14,14,14,14],[3,7,3,14],[8,6,9,7],[7,8,5,9],[14,6,9,14]]"}},
        {"wild_sequence",
         nullptr,
         {"[[7,0,7,7],[9,0,9,9],[3,0,3,3],[4,11,4,4],[5,11,5,5]]",
          "[[7,0,7,7],[9,0,9,9],[3,0,3,3],[4,0,4,4],[5,15,5,5]]", "[[7,0,7,7],[9,0,9,9],[3,0,3,3],[4,0,4,4],[5,0,5,5]]",
          "[[7,11,7,7],[9,11,9,9],[3,0,3,3],[4,0,4,4],[5,0,5,5]]"}},
        {"spec_feat_false", nullptr, {"[[3,3,3,3],[3,3,3,3],[7,6,8,8],[1,8,5,8],[8,5,7,8]]"}},
    };
}

}  // namespace

// Delegates, so that this theme and the derived ones get the same settings.
MachinePirates::MachinePirates(std::shared_ptr<PlayableMachineThemeData> themeData)
    : MachinePirates(std::move(themeData), {"pirates_test_feature", testSpins()}) {}

MachinePirates::MachinePirates(std::shared_ptr<PlayableMachineThemeData> themeData, TestSpins testSpins)
    : ThemedRoundsMachine(std::move(themeData)), _testSpins(std::move(testSpins)) {
    // Filled locally and installed as a whole at the end; a line added after the move would have
    // no effect on the machine.
    MachineSettings settings;
    settings.rowCount = 4;
    settings.symbolWidth = converted(138.5);
    // 104 in the layout file becomes 101.5625 here.
    settings.symbolHeight = converted(104);
    settings.reelGap = converted(6);
    settings.symbolGap = converted(0.0001);
    settings.reelOffset = {0, converted(38)};
    settings.showLineNumbers = false;
    settings.useSymbolTopHack = settings.useSymbolBottomHack = settings.disableReelMask = true;
    settings.minSpinTime = 5.6;

    const bool isTablet = DesignViewSafeZone::getSnappedDesignRatioConstant() == DesignViewSafeZone::ASPECT_RATIO_4_3;
    // The scale is applied twice, before and after the shift by 128. For -385 that gives -375.98,
    // then -247.98, then about -242.16; on a tablet, -425 ends at about -280.31.
    const double logoTop = converted(converted(isTablet ? -425 : -385) + 128);
    settings.boundSettings = {logoTop, converted(-200), converted(260), converted(770)};
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, converted(17));

    // Two kinds of symbol count towards the free spins, the scatter and the special one.
    settings.freeSpinSettings = {.mode = machine::settings::FreeSpinSettings::ARRANGEMENT_MODE_CONSECUTIVE,
                                 .symbols = {MachineSymbolData::SRV_ID_SCATTER, MachineSymbolData::SRV_ID_SPECIAL},
                                 .customAnnounce = true};
    settings.freeSpinCycleTimeDelay = 0.1;
    settings.freeSpinAnnounceTime = 4;
    settings.freeSpinsBackground = true;
    settings.legacySpinMusicComponentSettings.freespinsIntroSound = true;

    settings.fiveInARowShareLimitSymbolIDs = {3, 4, 5};
    settings.styleablePayTableDialog = true;
    settings.useWinBracketSounds = true;
    // The keys are the names of the win tunes, so renaming a tune means changing its entry in the
    // table too.
    for (const auto& [tune, seconds] : JUMP_POINTS) settings.takeWinAudioJumpPoints.add(tune, Seconds(seconds));
    setMachineSettings(std::move(settings));
}

void MachinePirates::configureSettingsAfterMachineLoad() {
    // Loaded settings come first, then this theme's paytable choices on top.
    MachineBase::configureSettingsAfterMachineLoad();
    auto& payTable = getMachineSettings().payTableSettings;
    payTable.showWildInPaytable = payTable.showBgTile = true;
    payTable.splitPaytableIndex = 6;
}

std::shared_ptr<Display2d> MachinePirates::createLineButtonState(int /*id*/, std::uint32_t /*color*/, bool /*leftSide*/,
                                                                 bool /*active*/) {
    // An empty container instead of null, so the caller still has an object to place.
    return create<Container2d>();
}

std::shared_ptr<DisplayDialog> MachinePirates::getPayTableDialog() {
    return create<PiratesPayTableDialog>(*this, create<PiratesPayTablePageSpecial>(*this));
}

std::shared_ptr<AnnounceBaseDialog> MachinePirates::getAnnounceFreeSpinsDialog() {
    const int won = getSpinResultComponent().getFreeSpins();
    // Spins won within a round only get a card: the look, the intro music and signalGotFreeSpins
    // are left alone.
    if (!opensRound()) return Dialog::open<AnnouncePirateFreeSpinsRetriggerDialog>(Dialog::Turn::LAST, *this, won);
    const auto award = create<AnnouncePirateFreeSpinsDialog>(*this, won);
    // Runs before the card is queued, so its listener is in place before the card can close.
    beginRound(*award);
    return Dialog::queue(Dialog::Turn::LAST, award);
}

void MachinePirates::beginRound(AnnounceBaseDialog& award) {
    showFreeSpinLook(true);
    const int won = getSpinResultComponent().getFreeSpins();
    // The count is captured now, so a later spin result cannot change what is sent.
    award.signalPostClose.addOnce(this, [this, won] { signalGotFreeSpins.dispatch(won); });
    getSpinMusicComponent().playFreeSpinIntroMusic();
}

std::shared_ptr<DisplayDialog> MachinePirates::openEndFreeSpinsDialog(int freeSpinCount,
                                                                      std::int64_t turnFreeSpinPayout) {
    Log::debug(this, "openEndFreeSpinsDialog");
    const auto end =
        Dialog::open<PiratesEndFreeSpinDialog>(Dialog::Turn::LAST, *this, freeSpinCount, turnFreeSpinPayout);
    // The music stops as the card opens, but the wins and the free spin look stay behind it until
    // it has closed.
    getSpinMusicComponent().stopFreeSpinMusic();
    end->signalPostClose.addOnce(this, [this] {
        clearWins();
        showFreeSpinLook(false);
    });
    return end;
}

}  // namespace machine::theme::pirates
