#pragma once
#include "machine/Forward.h"

namespace machine::commands {

// The benefits dialog opens over the machine, which gives up the win that it is showing.
class OpenBenefitsDialogInMachineCommand : public Command {
public:
    void execute() override;
};

}  // namespace machine::commands
