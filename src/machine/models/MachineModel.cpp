/*
 * Switches the open machine's mode with an announcement, or resets it silently.
 */
#include "machine/models/MachineModel.h"

#include "machine/models/MachineModelEvent.h"

namespace machine::models {

void MachineModel::setMode(std::string_view mode) {
    if (mode != _mode) _eventBus.dispatchEvent(MachineModelEvent(MachineModelEvent::MODE_CHANGE));
    // Only a view is stored, so the text must outlive its use here, as the MODE_ constants do.
    _mode = mode;
}

std::int64_t MachineModel::getMaxBet() const {
    Log::debug(this, "MachineModel.getMaxBet() called");
    return bets.empty() ? 0 : bets.back().total;
}

void MachineModel::reset() {
    _mode = MODE_DEFAULT;
    _states = {{MachineStateTypes::STATE_SALE, false}};
}

}  // namespace machine::models
