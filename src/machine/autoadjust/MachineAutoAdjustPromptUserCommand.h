#pragma once
#include "machine/autoadjust/MachineAutoAdjustDialog.h"
#include "main/Dialog.h"

namespace machine::autoadjust {

// Asks whether the bet may be lowered.
class MachineAutoAdjustPromptUserCommand : public Command {
public:
    void execute() override { Dialog::open<MachineAutoAdjustDialog>(Dialog::Turn::LAST); }
};

}  // namespace machine::autoadjust
