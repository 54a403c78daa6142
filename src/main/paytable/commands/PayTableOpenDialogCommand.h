#pragma once
#include "main/paytable/views/PayTableDialog.h"

namespace client::paytable::commands {

// Opens the paytable on its Info page; in the lobby there is none.
class PayTableOpenDialogCommand : public Command {
public:
    void execute() override { PayTableDialog::openAt(PayTableDialog::PAGE_INFO); }
};

}  // namespace client::paytable::commands
