#pragma once
#include "main/data/LevelData.h"

namespace client::ui::panels::machine {

// What a machine's screen leaves to the next visit of that machine.
struct MachinePanelState {
    std::vector<LevelData> levelUpList;  // not yet shown, and so not yet paid
};

}  // namespace client::ui::panels::machine
