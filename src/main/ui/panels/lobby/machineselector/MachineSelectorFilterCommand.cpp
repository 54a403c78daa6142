/*
 * Works out the list for the wanted filter and puts it into the model if it has entries. An empty
 * result opens a tip and dispatches a failure that names the filter in force.
 */
#include "main/ui/panels/lobby/machineselector/MachineSelectorFilterCommand.h"

#include "main/ui/panels/lobby/LobbyTip.h"

namespace client::ui::panels::lobby::machineselector {

void MachineSelectorFilterCommand::execute() {
    const std::string wanted = _event.filterType.empty() ? _model.filterType : _event.filterType;
    MachineList list = _filterer.getFilteredList(wanted);
    if (!list.empty()) return apply(wanted, std::move(list));

    // The filter in force has itself run empty, so FIVE_REEL replaces it before the event below
    // reads the model. If another filter was wanted, the model stays as it was.
    if (wanted == _model.filterType) apply(MachineSelectorFilterTypes::FIVE_REEL, _filterer.getFilteredList());
    LobbyTip::open("There are no machines in this selection");
    _eventBus.dispatchEvent(MachineSelectorEvent(MachineSelectorEvent::FILTER_CHANGE_FAIL, _model.filterType));
}

void MachineSelectorFilterCommand::apply(std::string_view filterType, MachineList list) {
    _model.filterType = filterType;
    _model.filteredList(std::move(list));
    _model.storeFilterType();
}

}  // namespace client::ui::panels::lobby::machineselector
