/*
 * Requests the recent filter again once a machine has loaded, so that its list can be worked out
 * anew.
 */
#pragma once
#include "main/ui/panels/lobby/machineselector/MachineSelectorEvent.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorModel.h"

namespace client::ui::panels::lobby::machineselector {

// Moves the machine that was opened to the front of the recent ones.
class MachineSelectorMachineLoadCompleteCommand : public Command {
public:
    MachineSelectorMachineLoadCompleteCommand(const MachineSelectorModel& model, EventDispatcher& eventBus)
        : _model(model), _eventBus(eventBus) {}

    void execute() override {
        // The other filters don't order by last use, so opening a machine leaves their lists as
        // they are.
        if (_model.filterType != MachineSelectorFilterTypes::RECENT) return;
        _eventBus.dispatchEvent(MachineSelectorEvent(MachineSelectorEvent::FILTER, _model.filterType));
    }

private:
    const MachineSelectorModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::ui::panels::lobby::machineselector
