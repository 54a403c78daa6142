/*
 * Folds the level-ups that have piled up in levelUpList into one LevelData, so that a single
 * dialog shows the sum of the prizes, while each level-up still gets an event of its own. The list
 * is emptied in the same pass.
 */
#include "main/ui/panels/machine/MachinePanelState.h"

#include "main/Core.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/leveling/PlayerLevelingEvent.h"
#include "main/ui/dialogs/RewardDialogs.h"

namespace client::ui::panels::machine {

LevelData MachinePanelState::mergeLevelUps(const std::vector<std::int64_t>& bets,
                                           const std::vector<int>& betLevels) const {
    const auto sum = [this](auto amountOf) {
        std::int64_t total = 0;
        for (const LevelData& level : levelUpList) total += (level.*amountOf)();
        return total;
    };
    const auto getMaxBetForLevel = [&](int level) {
        std::int64_t most = 0;
        for (std::size_t i = 0; i < std::min(bets.size(), betLevels.size()); ++i) {
            if (betLevels[i] <= level) most = std::max(most, bets[i]);
        }
        return most;
    };
    // The list has to run from the lowest level to the highest, since its two ends stand for the
    // span gained.
    const LevelData& last = levelUpList.back();
    const std::int64_t maxBet = getMaxBetForLevel(last.getLevel());
    // With bets of 100, 200 and 500 open from levels 1, 5 and 9, a rise through 5 and 6 compares
    // 200 with the 100 of level 4, so the flag is set and 200 is reported.
    const bool hasIncreased = maxBet > getMaxBetForLevel(levelUpList.front().getLevel() - 1);
    return LevelData(Value::object({
        {"level", last.getLevel()},
        {"xp", 0},
        {"vip", sum(&LevelData::getVip)},
        {"vipTierId", last.getVipTierId()},
        {"prize", Value::object({{"gems", sum(&LevelData::getGems)}, {"cr", sum(&LevelData::getCoins)}})},
        {"unlockKeys", sum(&LevelData::getUnlockKeys)},
        {"hasMaxBetIncreased", hasIncreased},
        {"maxBetUnlocked", hasIncreased ? maxBet : 0},
    }));
}

void MachinePanelState::showLevelUps(const PlayableMachineThemeData& machine) {
    if (levelUpList.empty()) return;
    Dialog::openLevelUp(mergeLevelUps(machine.getTotalBetOptionList(), machine.getTotalBetOptionLevelList()));
    // Each is reported by the command of its event.
    for (const LevelData& level : std::exchange(levelUpList, {})) {
        Core::eventBus->dispatchEvent(leveling::PlayerLevelingEvent(level));
    }
}

}  // namespace client::ui::panels::machine
