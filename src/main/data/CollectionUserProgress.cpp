/*
 * Keeps the collection progress of each playable machine and the prizes that are won but not yet
 * counted. initData() replaces the whole state. After that, pending prizes leave their list
 * through one of the two award methods, and both pass them to addPrize(), which finds the symbol
 * by machine and symbol id. Completed sets come back as a signal and go out as a dialog event.
 */
#include "main/data/CollectionUserProgress.h"

#include "main/Core.h"
#include "main/common/machines/MachinesModel.h"
#include "main/fb/RequestOutManager.h"
#include "main/prizes/events/CollectionPrizesDialogEvent.h"

namespace client::data {

void CollectionUserProgress::initData(const Value& userProgress) {
    _machineProgressById.clear();
    for (const auto& machine : _machines.playableMachineThemeDatas()) {
        const Value& record = userProgress["machines"][std::to_string(machine->getId())];
        const auto progress = create<CollectionUserMachineProgress>(_collections, machine, record);
        progress->signalSetComplete.add(this, &CollectionUserProgress::setCompleteH);
        _machineProgressById.emplace(machine->getId(), progress);
    }
    // Prizes still pending from before are dropped without being awarded.
    _pendingPrizes.clear();
    // This is a new object, so whoever kept the earlier pointer no longer sees the changes; ask
    // getCanGift() again.
    _canGift = std::make_shared<CanGiftActiveBoolean>(true);
}

std::shared_ptr<CollectionUserMachineProgress> CollectionUserProgress::getMachineProgress(int machineId) const {
    const auto found = _machineProgressById.find(machineId);
    return found == _machineProgressById.end() ? nullptr : found->second;
}

bool CollectionUserProgress::hasPendingPrize(int machineId, int symbolId) const {
    return std::ranges::count(_pendingPrizes, PrizeData{machineId, symbolId}) > 0;
}

// Awards one entry at a time: of two equal pending prizes, one stays. Without a match nothing
// happens, so a second call for the same prize does no harm.
void CollectionUserProgress::awardPendingPrize(int machineId, int symbolId, bool awardCoins) {
    const PrizeData prize{machineId, symbolId};
    const auto pending = std::ranges::find(_pendingPrizes, prize);
    if (pending == _pendingPrizes.end()) return;
    // Erased before the award, because addPrize() sets off signals whose listeners may use this
    // list.
    _pendingPrizes.erase(pending);
    addPrize(prize, awardCoins);
}

void CollectionUserProgress::awardAllPendingPrizes() {
    // The list is emptied first, so a prize registered during the awards waits for a later call
    // and does not disturb the loop.
    for (const PrizeData prize : std::exchange(_pendingPrizes, {})) addPrize(prize, true);
}

void CollectionUserProgress::addPrize(PrizeData prize, bool awardCoins) const {
    const auto machine = getMachineProgress(prize.machineId);
    // An unknown machine or symbol is passed over silently.
    if (const auto symbol = machine ? machine->getSymbolProgress(prize.symbolId) : nullptr) {
        symbol->addPrize(awardCoins);
    }
}

void CollectionUserProgress::setCompleteH() const {
    // No dialog is asked for while no machine is current.
    if (_machines.currentPlayableThemeData()) {
        Core::eventBus->dispatchEvent(prizes::events::CollectionPrizesDialogEvent());
    }
}

bool CollectionUserProgress::isAskFriendsEnabled() const {
    return _canGift->get() && fb::RequestOutManager::isSharingEnabled();
}

}  // namespace client::data
