/*
 * Keeps the lobby's filter type in persistent storage, reads it back, and announces each new
 * machine list on the event bus.
 */
#include "main/ui/panels/lobby/machineselector/MachineSelectorModel.h"

#include "main/ui/panels/lobby/machineselector/MachineSelectorEvent.h"

namespace client::ui::panels::lobby::machineselector {

std::string MachineSelectorModel::clientCookieFilterType() const {
    return _store.getData(FILTER_TYPE_PERSISTANCE_KEY).text();
}

void MachineSelectorModel::storeFilterType() {
    _store.setData(FILTER_TYPE_PERSISTANCE_KEY, filterType);
}

void MachineSelectorModel::filteredList(MachineList list) {
    // The list goes in before the event, so a listener that asks for it gets the new one.
    _filteredList = std::move(list);
    _eventBus.dispatchEvent(MachineSelectorEvent(MachineSelectorEvent::FILTER_CHANGED, filterType));
}

}  // namespace client::ui::panels::lobby::machineselector
