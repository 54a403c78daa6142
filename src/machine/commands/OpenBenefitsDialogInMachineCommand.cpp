/*
 * Makes the open machine close its win and stop the count of its announcement; without a machine
 * it does nothing.
 */
#include "machine/commands/OpenBenefitsDialogInMachineCommand.h"

#include "machine/MachineBase.h"
#include "machine/component/announcement/AnnounceComponent.h"

namespace machine::commands {

void OpenBenefitsDialogInMachineCommand::execute() {
    const auto machine = MachineBase::open();
    if (!machine) return;
    machine->closeWin();
    machine->getAnnounceComponent().killWinAnnouncementCountup();
}

}  // namespace machine::commands
