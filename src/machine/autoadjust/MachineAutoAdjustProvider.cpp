/*
 * Hands out the open machine by its bet-lowering interface, so that callers need not include
 * MachineBase.
 */
#include "machine/autoadjust/MachineAutoAdjustProvider.h"

#include "machine/MachineBase.h"

namespace machine::autoadjust {

std::shared_ptr<IMachineAutoAdjust> MachineAutoAdjustProvider::machineAutoAdjuster() const {
    return MachineBase::open();
}

}  // namespace machine::autoadjust
