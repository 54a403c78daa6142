#pragma once
#include "machine/theme/ThemePayTable.h"
#include "machine/theme/zazavizuriro/WildPayTablePageSpecial.h"
#include "main/paytable/views/PayTableDialog.h"

namespace machine::theme::zazavizuriro {

// The standard paytable, with the canyon's own special symbols and rules.
class WildPayTableDialog : public PayTableDialog {
public:
    explicit WildPayTableDialog(MachineBase& machine) : PayTableDialog(machine, tabsOf(machine)) {}

private:
    static std::vector<Tab> tabsOf(const MachineBase& machine) {
        std::vector<Tab> tabs = standardTabs(machine);
        tabs[0].page = create<WildPayTablePageSpecial>(machine);
        tabs[PAGE_RULES - PAGE_SPECIAL].page = ThemePayTable::rulesPage({
            "All wins begin with the leftmost reel and pay left to right on consecutive reels on active paylines.",
            ThemePayTable::HIGHEST_WIN_RULE,
            "A MIX pays for any mix of the symbols that it shows.",
        });
        return tabs;
    }
};

}  // namespace machine::theme::zazavizuriro
