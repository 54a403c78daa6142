#include "machine/models/MachineModel.h"

#include "machine/models/MachineModelEvent.h"

namespace machine::models {

void MachineModel::setMode(std::string_view mode) {
    if (mode != _mode) _eventBus.dispatchEvent(MachineModelEvent(MachineModelEvent::MODE_CHANGE));
    _mode = mode;
}

void MachineModel::reset() {
    _mode = MODE_DEFAULT;
    _states = {{MachineStateTypes::STATE_SALE, false}};
}

}  // namespace machine::models
