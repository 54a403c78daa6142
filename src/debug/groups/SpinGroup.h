/*
 * Ties a grid of toggles and two menus to the spin_cheat registers, and opens the finer settings
 * in a popup. There are no handlers: a press changes a register and nothing more, so the register
 * names are the whole contract with whoever reads them.
 */
#pragma once
#include "debug/groups/AdvancedSpinGroup.h"

namespace debug::groups {

// What the next spins are to bring. SpinCheats writes these registers into each request.
class SpinGroup : public ToolGroup {
public:
    SpinGroup() {
        toggle({0, 0, 3}, "Bonus", "spin_cheat_bonus");
        toggle({0, 2, 3}, "Free", "spin_cheat_freespin");
        toggle({3, 0, 3}, "Five", "spin_cheat_fiar");
        toggle({3, 2, 3}, "Prize", "spin_cheat_prize");
        toggle({6, 2, 3}, "Sticker", "spin_cheat_sticker");
        toggle({9, 2, 3}, "Jackpot", "spin_cheat_jackpot");
        // Each choice becomes a command such as spin_cheat_tapMe='forceRvTapMe', so text needs its
        // inner quotes, while a bare null clears the register.
        menu({6, 0, 5}, "TapMeNow", "spin_cheat_tapMe",
             {{"Auto", "null"}, {"forceRvTapMe", "'forceRvTapMe'"}, {"forceInstaTapMe", "'forceInstaTapMe'"}});
        display({11, 0, 5}, "spin_cheat_tapMe");
        menu({0, 4, 3}, "Win", "spin_cheat_win",
             {{"Auto", "null"},
              {"None", "'none'"},
              {"Win", "'win'"},
              {"Big", "'big'"},
              {"Super", "'super'"},
              {"Mega", "'mega'"}});
        display({3, 4, 3}, "spin_cheat_win");
        popup({0, 6, 3}, "Adv").setGroupClass(GroupClass::of<AdvancedSpinGroup>());
    }
};

}  // namespace debug::groups
