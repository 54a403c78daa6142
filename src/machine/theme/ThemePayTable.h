#pragma once
#include "machine/settings/paytable/PayTableSettings.h"
#include "main/paytable/views/PayTableDialog.h"

namespace machine::theme {

// The standard paytable with a theme's own boxes and rules. All texts are given in English, and translated here.
struct ThemePayTable {
    using Box = settings::paytable::SpecialSymbolInfoBoxes;

    static constexpr const char* ADJACENT_REELS_RULE =
        "All wins begin with leftmost reel and pay left to right on adjacent reels on active paylines, except BONUS.";
    static constexpr const char* ALL_WINS_RULE =
        "All wins begin with leftmost reel and pay left to right on adjacent reels on active paylines, except BONUS "
        "and SCATTER.";
    static constexpr const char* HIGHEST_WIN_RULE = "Only the highest paying win is awarded on each payline.";

    static Box symbolBox(int symbolId, const char* title, const char* description);
    static Box prizeBox();
    static Box awardsBox(Box::Type type, const char* title);
    // The wild, the prize, and the BONUS symbol with the free spins that it brings.
    static std::vector<Box> bonusSpinsBoxes();
    // For pays in two rows, the wild's among them, and no table of free spins beside them.
    static settings::paytable::PayTableSettings withBoxes(std::vector<Box> boxes);

    // They end with the house's two reservations.
    static std::shared_ptr<PayTablePage> rulesPage(std::vector<const char*> rules);
    // Without a page of pays, it has the standard one.
    static std::shared_ptr<PayTableDialog> createDialog(MachineBase& machine, std::vector<const char*> rules,
                                                        std::shared_ptr<PayTablePage> pays = nullptr);
};

}  // namespace machine::theme
