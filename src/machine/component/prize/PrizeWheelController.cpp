/*
 * Gathers what the prize wheel dialog needs (prizes, progress on this machine, the won symbol with
 * its win sound, the height of its row) and opens it. The prizes and the machine id have to come
 * from setup first.
 */
#include "machine/component/prize/PrizeWheelController.h"

#include "machine/component/symbolsfx/SymbolSfxComponent.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/data/CollectionUserProgress.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "main/ui/dialogs/prizewheel/PrizeWheelDialog.h"

namespace machine::component::prize {

void PrizeWheelController::setup(Symbols prizes, int machineId) {
    _prizes = std::move(prizes);
    _machineId = machineId;
}

std::shared_ptr<DisplayDialog> PrizeWheelController::openPrizeWheel(const MachineSymbol& won, int prizeRow) {
    SoundItem* const sound = _symbolSfx.getWinSfx(won.getId());
    // A symbol without a win sound passes null for it.
    return Dialog::openPrizeWheel(_prizes, *Core::collectionUserProgress->getMachineProgress(_machineId), won,
                                  sound ? sharedFrom(sound) : nullptr, _settings.getSymbolY(prizeRow, true));
}

}  // namespace machine::component::prize
