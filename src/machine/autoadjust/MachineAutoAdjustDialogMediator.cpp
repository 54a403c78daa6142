#include "machine/autoadjust/MachineAutoAdjustDialogMediator.h"

namespace machine::autoadjust {

void MachineAutoAdjustDialogMediator::initialize() {
    _view.autoAdjustTrigger.add(this, &MachineAutoAdjustDialogMediator::acceptedH);
    // The dialog owns this one: a mediator may be gone by then.
    _view.signalPostClose.add(&_view, [&model = _model] { model.autoAdjustPrompted = true; });
}

void MachineAutoAdjustDialogMediator::acceptedH() {
    _model.autoAdjustEnabled = true;
    if (const auto machine = _provider.machineAutoAdjuster()) machine->autoAdjustBet();
    _view.close();
}

}  // namespace machine::autoadjust
