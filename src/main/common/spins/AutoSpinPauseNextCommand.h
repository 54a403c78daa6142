#pragma once
#include "machine/MachineBase.h"

namespace client::common::spins {

// Holds the next free spin of the open machine, and ends its auto spin.
class AutoSpinPauseNextCommand : public Command {
public:
    void execute() override {
        const auto machine = MachineBase::open();
        if (!machine) return;
        machine->setPauseSelfSpins(true);
        machine->cancelAutoSpin();
    }
};

}  // namespace client::common::spins
