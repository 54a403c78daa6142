#pragma once
#include "machine/autoadjust/MachineAdjustBetModel.h"
#include "machine/autoadjust/MachineAutoAdjustDialog.h"
#include "machine/autoadjust/MachineAutoAdjustProvider.h"

namespace machine::autoadjust {

// Keeps the player's answer, and lowers his bet when it is yes.
class MachineAutoAdjustDialogMediator : public Mediator {
public:
    MachineAutoAdjustDialogMediator(MachineAutoAdjustDialog& view, MachineAutoAdjustProvider& provider,
                                    MachineAdjustBetModel& model)
        : _view(view), _provider(provider), _model(model) {}

    void initialize() override;

private:
    void acceptedH();

    MachineAutoAdjustDialog& _view;
    MachineAutoAdjustProvider& _provider;
    MachineAdjustBetModel& _model;
};

}  // namespace machine::autoadjust
