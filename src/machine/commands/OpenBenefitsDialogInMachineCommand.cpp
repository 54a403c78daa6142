#include "machine/commands/OpenBenefitsDialogInMachineCommand.h"

#include "machine/MachineBase.h"

namespace machine::commands {

void OpenBenefitsDialogInMachineCommand::execute() {
    const auto machine = MachineBase::open();
    if (!machine) return;
    machine->closeWin();
}

}  // namespace machine::commands
