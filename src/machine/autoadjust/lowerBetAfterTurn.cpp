/*
 * Lowers the bet for a player who has agreed to it; lowerBet needs an open machine, so
 * isLowerBetDue has to be asked first.
 */
#include "machine/MachineBase.h"
#include "machine/autoadjust/MachineAdjustBetModel.h"
#include "main/Core.h"

namespace client {

bool isLowerBetDue() {
    const auto machine = MachineBase::open();
    return machine && machine->canAutoAdjustBet() &&
           Core::injector->getInstance<::machine::autoadjust::MachineAdjustBetModel>().autoAdjustEnabled;
}

void lowerBet() {
    MachineBase::open()->autoAdjustBet();
}

}  // namespace client
