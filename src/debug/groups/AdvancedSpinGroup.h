#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// How a prize is presented, and the pages of the last theme that has brought any.
class AdvancedSpinGroup : public ToolGroup {
public:
    static constexpr const char* BONUS_PAGE = "machine_bonus_adv";  // registers that hold a GroupClass
    static constexpr const char* SPIN_PAGE = "machine_spin_adv";

    AdvancedSpinGroup() {
        menu({0, 0, 4}, "Prize", "spin_cheat_prize_type",
             {{"Auto", "null"}, {"Vertical", "'vertical'"}, {"Wheel", "'wheel'"}});
        display({4, 0, 3}, "spin_cheat_prize_type");
        popup({0, 2, 8}, "Machine Bonus Adv").setGroupClassRegister(BONUS_PAGE);
        popup({0, 4, 8}, "Machine Spin Adv").setGroupClassRegister(SPIN_PAGE);
    }
};

}  // namespace debug::groups
