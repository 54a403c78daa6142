/*
 * Opens the standard paytable with its first tab's page replaced by this theme's own.
 */
#pragma once
#include "machine/theme/zazavizuriro/WildPayTablePageSpecial.h"
#include "main/paytable/views/PayTableDialog.h"

namespace machine::theme::zazavizuriro {

// The standard paytable, with the canyon's own special symbols.
class WildPayTableDialog : public PayTableDialog {
public:
    explicit WildPayTableDialog(MachineBase& machine) : PayTableDialog(machine, tabsOf(machine)) {}

private:
    // Static, because it runs before the base class is constructed.
    static std::vector<Tab> tabsOf(const MachineBase& machine) {
        std::vector<Tab> tabs = standardTabs(machine);
        // Relies on the special symbols being the first standard tab; the tab's other fields stay.
        tabs[0].page = create<WildPayTablePageSpecial>(machine);
        return tabs;
    }
};

}  // namespace machine::theme::zazavizuriro
