#pragma once
#include "machine/MachineBase.h"

namespace client::common::spins {

// Lets the free spins of the open machine go on.
class AutoSpinResumeCommand : public Command {
public:
    void execute() override {
        if (const auto machine = MachineBase::open()) machine->setPauseSelfSpins(false);
    }
};

}  // namespace client::common::spins
