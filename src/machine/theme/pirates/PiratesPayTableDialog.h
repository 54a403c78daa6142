#pragma once
#include "machine/theme/pirates/PiratesPayTablePageSpecial.h"
#include "main/paytable/views/PayTableDialog.h"

namespace machine::theme::pirates {

// The paytable of the machines with locked wilds. It has a page more, on their free spins, and rules of its own.
class PiratesPayTableDialog : public PayTableDialog {
public:
    PiratesPayTableDialog(MachineBase& machine, std::shared_ptr<PayTablePage> pageSpecial);
};

}  // namespace machine::theme::pirates
