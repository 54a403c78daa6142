/*
 * Gives themes the parts from which they put together their paytable: info boxes, settings that
 * hold them, a page of rules and the finished dialog. The English texts serve as keys for
 * Core::localString, so a changed wording needs a matching translation.
 */
#include "machine/theme/ThemePayTable.h"

#include "machine/MachineBase.h"
#include "machine/MachineSymbolData.h"
#include "main/Core.h"
#include "main/paytable/views/PayTablePageRules.h"

namespace machine::theme {

ThemePayTable::Box ThemePayTable::symbolBox(int symbolId, const char* title, const char* description) {
    return {symbolId, Core::localString->load(title), Core::localString->load(description), {}};
}

ThemePayTable::Box ThemePayTable::prizeBox() {
    return symbolBox(MachineSymbolData::SRV_ID_PRIZE, "PRIZE",
                     "Appears on reel 5 only. Awards a collectible prize. Collect them all for a reward!");
}

// This box shows a table and no symbol, hence the id 0 and the empty description.
ThemePayTable::Box ThemePayTable::awardsBox(Box::Type type, const char* title) {
    return {0, Core::localString->load(title), {}, {.boxType = type, .height = 140}};
}

// The symbol titled BONUS is the server's scatter here, so its box uses the scatter's id and not
// SRV_ID_BONUS.
std::vector<ThemePayTable::Box> ThemePayTable::bonusSpinsBoxes() {
    return {
        symbolBox(MachineSymbolData::SRV_ID_WILD, "WILD", "Substitutes for all symbols except BONUS symbol."),
        prizeBox(),
        symbolBox(MachineSymbolData::SRV_ID_SCATTER, "BONUS",
                  "3 or more BONUS symbols anywhere on screen trigger the BONUS GAME."),
        awardsBox(Box::TYPE_BASE_GAME, "BONUS GAME\nFREE SPINS"),
    };
}

settings::paytable::PayTableSettings ThemePayTable::withBoxes(std::vector<Box> boxes) {
    settings::paytable::PayTableSettings table;
    // The second row of pays begins at symbol id 8.
    table.splitPaytableIndex = 8;
    table.showFreeSpins = false;
    table.showWildInPaytable = true;
    table.specialPage.specialSymbolInfoBoxes = std::move(boxes);
    return table;
}

// The list is taken by value, so the two closing sentences do not reach the caller's own: two
// rules given make four on the page.
std::shared_ptr<PayTablePage> ThemePayTable::rulesPage(std::vector<const char*> rules) {
    rules.push_back("Malfunction voids all pays and plays.");
    rules.push_back(
        "The player is responsible for checking that the correct bet has been selected before commencing play.");
    std::vector<std::string> translated;
    for (const char* rule : rules) translated.push_back(Core::localString->load(rule));
    return create<client::paytable::views::PayTablePageRules>(std::move(translated));
}

std::shared_ptr<PayTableDialog> ThemePayTable::createDialog(MachineBase& machine, std::vector<const char*> rules,
                                                            std::shared_ptr<PayTablePage> pays) {
    auto tabs = PayTableDialog::standardTabs(machine);
    // Tabs are counted from PAGE_SPECIAL, which has index 0, so the standard tabs must stand in
    // the order of their page numbers. The lambda returns a reference, because the assignments
    // below have to replace the page inside tabs.
    const auto pageAt = [&tabs](int page) -> auto& {
        return tabs[page - PayTableDialog::PAGE_SPECIAL].page;
    };
    pageAt(PayTableDialog::PAGE_RULES) = rulesPage(std::move(rules));
    // Null leaves the standard page of pays in place, whereas the rules are replaced in every
    // case.
    if (pays) pageAt(PayTableDialog::PAGE_PAYS) = std::move(pays);
    return create<PayTableDialog>(machine, std::move(tabs));
}

}  // namespace machine::theme
