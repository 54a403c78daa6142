/*
 * Declares the command that answers a filter request by changing the model or reporting failure.
 */
#pragma once
#include "main/ui/panels/lobby/machineselector/MachineSelectorEvent.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorFilterer.h"

namespace client::ui::panels::lobby::machineselector {

// Applies a filter, unless it would leave the lobby empty.
class MachineSelectorFilterCommand : public Command {
public:
    MachineSelectorFilterCommand(const MachineSelectorEvent& event, MachineSelectorModel& model,
                                 const MachineSelectorFilterer& filterer, EventDispatcher& eventBus)
        : _event(event), _model(model), _filterer(filterer), _eventBus(eventBus) {}

    void execute() override;

private:
    // Sets the type, the list and the stored choice together, so that they agree. It doesn't test
    // for an empty list; execute does that for the wanted filter.
    void apply(std::string_view filterType, MachineList list);

    const MachineSelectorEvent& _event;
    MachineSelectorModel& _model;
    const MachineSelectorFilterer& _filterer;
    EventDispatcher& _eventBus;
};

}  // namespace client::ui::panels::lobby::machineselector
