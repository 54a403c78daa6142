#pragma once
#include "Vocabulary.h"
#include "machine/autoadjust/MachineAdjustBetModel.h"

namespace machine::autoadjust {

// The player has chosen a bet himself, or left the machine: what he once agreed to no longer holds.
class MachineAutoAdjustAllowPromptCommand : public Command {
public:
    explicit MachineAutoAdjustAllowPromptCommand(MachineAdjustBetModel& model) : _model(model) {}

    void execute() override { _model = {}; }

private:
    MachineAdjustBetModel& _model;
};

}  // namespace machine::autoadjust
