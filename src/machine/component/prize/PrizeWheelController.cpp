#include "machine/component/prize/PrizeWheelController.h"

#include "machine/component/symbolsfx/SymbolSfxComponent.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/Dialog.h"
#include "main/data/CollectionUserProgress.h"

namespace machine::component::prize {

void PrizeWheelController::setup(Symbols prizes, int machineId) {
    _prizes = std::move(prizes);
    _machineId = machineId;
}

}  // namespace machine::component::prize
