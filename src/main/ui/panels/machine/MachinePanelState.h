#pragma once
#include "main/data/LevelData.h"

namespace client::ui::panels::machine {

// What a machine's screen leaves to the next one.
struct MachinePanelState {
    // As one level-up with the sum of their prizes; there is at least one. The bets come with the levels that allow
    // them.
    LevelData mergeLevelUps(const std::vector<std::int64_t>& bets, const std::vector<int>& betLevels) const;

    void showLevelUps(const PlayableMachineThemeData& machine);

    std::vector<LevelData> levelUpList;  // not yet shown, and so not yet paid
};

}  // namespace client::ui::panels::machine
