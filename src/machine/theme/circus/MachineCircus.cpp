#include "machine/theme/circus/MachineCircus.h"

#include "bonus/circus/BonusCircus.h"
#include "bonus/circus/TestResult.h"
#include "debug/groups/AdvancedSpinGroup.h"
#include "machine/MachineTextureGroup.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/LineButton.h"
#include "main/ui/FontCore.h"

namespace machine::theme::circus {

namespace {

constexpr int STACKED_SYMBOL = 3;

std::vector<TestSpins::Test> testSpins() {
    return {
        {"stack_on",
         "stack_on",
         {"[[3, 3, 3], [3, 3, 3], [3, 6, 2], [1, 8, 5], [2, 5, 3]]",
          "[[3, 3, 3], [3, 3, 3], [3, 6, 2], [3, 8, 5], [2, 5, 3]]",
          "[[3, 3, 3], [3, 3, 3], [3, 6, 2], [3, 8, 5], [3, 5, 7]]",
          "[[3, 3, 3], [3, 3, 3], [3, 3, 3], [1, 8, 5], [2, 5, 3]]",
          "[[3, 3, 3], [3, 3, 3], [3, 3, 3], [3, 3, 3], [2, 5, 7]]",
          "[[3, 3, 3], [3, 3, 3], [3, 3, 3], [3, 3, 3], [3, 3, 3]]"}},
        {"stack_off", "stack_off", {"[[3, 3, 3], [3, 3, 3], [7, 6, 2], [1, 8, 5], [2, 5, 7]]"}},
        {"bonus_fail", "bonus_fail", {"[[6, 7, 8], [9, 5, 2], [5, 8, 2], [6, 6, 3], [5, 6, 8]]"}},
    };
}

struct BonusOptions : debug::groups::ToolGroup {
    BonusOptions() {
        using ::bonus::circus::TestResult;
        menu({0, 0, 6}, "Num of Strikes", TestResult::HITS_REGISTER, {{"4", "4"}, {"8", "8"}});
        display({6, 0, 3}, TestResult::HITS_REGISTER);
        toggle({0, ROW, 6}, "Stage 1 win", TestResult::WIN_REGISTERS[0]);
        toggle({0, 2 * ROW, 6}, "Stage 2 win", TestResult::WIN_REGISTERS[1]);
        toggle({0, 3 * ROW, 6}, "Stage 3 win", TestResult::WIN_REGISTERS[2]);
    }
};

}  // namespace

MachineCircus::MachineCircus(std::shared_ptr<PlayableMachineThemeData> themeData)
    : MachineBase(std::move(themeData)), _tests("btb_cheat", testSpins()) {
    debug::Console::set(debug::groups::AdvancedSpinGroup::BONUS_PAGE, zel::debug::view::GroupClass::of<BonusOptions>());

    MachineSettings settings;
    settings.boundSettings = {-402, -233, 138, 730};
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_16_9, 0.89, -45);
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_16_10, 0.89, -45);
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_3_2, 1, -60);
    settings.boundSettings.adjust(DesignViewSafeZone::ASPECT_RATIO_WEB, 1, -20);
    settings.reelGap = 13;
    settings.symbolGap = 0;
    settings.reelOffset = {0, -53};
    settings.leftLinePoint = {-351, -232};
    settings.rightLinePoint = {358, -232};
    settings.leftLineGap = settings.rightLineGap = 25;
    settings.lineStartInsetLeft = 10;
    settings.lineStartInsetRight = 14;
    settings.minSpinTime = 5.33;
    settings.useSymbolTopHack = settings.useSymbolBottomHack = settings.disableReelMask = true;
    settings.bottomHackSymbols = std::vector<int>{STACKED_SYMBOL};
    settings.useWinBracketSounds = true;
    setMachineSettings(std::move(settings));
    _bonusScale = 0.81;
}

std::shared_ptr<::bonus::BaseBonusGame> MachineCircus::createBonusGame() {
    return create<::bonus::circus::BonusCircus>();
}

std::shared_ptr<Display2d> MachineCircus::createLineButtonState(int id, std::uint32_t color, bool leftSide,
                                                                bool active) {
    const platform::drawing::GlowFilter glow{
        .color = 0, .alpha = 0.4, .blurX = 2, .blurY = 2, .strength = 6, .quality = 2};
    const TextStyle style(FontCore::razevudEzar, 11, 0xF1CD94, platform::drawing::FilterList{glow});
    const auto button = LineButton::create(getMachineTextureGroup(), id, style,
                                           MachineBase::createLineButtonState(id, color, leftSide, active));
    button->setPivot(leftSide ? 5 : 3, 1);  // the columns' points lie right of the frame's middle
    return button;
}

}  // namespace machine::theme::circus
