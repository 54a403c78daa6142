/*
 * Counts the prizes of one symbol and tracks whether its set's reward has been asked for. The
 * prize count runs on over the tiers, and the machine's set range tells which part belongs to the
 * present set. addPrize() fills the set, collect() marks it as collected and announces it, and
 * undoCollect() takes the mark back.
 */
#include "main/data/CollectionUserSymbolProgress.h"

#include "main/Core.h"
#include "main/data/CollectionUserMachineProgress.h"
#include "main/data/Record.h"
#include "main/data/UserData.h"
#include "main/prizes/events/CollectUserSymbolEvent.h"

namespace client::data {

CollectionUserSymbolProgress::CollectionUserSymbolProgress(CollectionUserMachineProgress& machineProgress, int symbolId,
                                                           const Value& record)
    : _machineProgress(machineProgress),
      _symbolId(symbolId),
      _numPrizes(toInt(record["np"])),
      _lastTierCollected(toInt(record["c"])) {}

// With 15 prizes in a set from 10 to 30, this gives 5, and 15 are still to come.
int CollectionUserSymbolProgress::getNumPrizesThisSet() const {
    return static_cast<int>(_numPrizes - _machineProgress.getSetRange().start);
}

int CollectionUserSymbolProgress::getNumPrizesTillSetComplete() const {
    return static_cast<int>(_machineProgress.getSetRange().end - _numPrizes);
}

bool CollectionUserSymbolProgress::isAwaitingCollection() const {
    return getNumPrizesTillSetComplete() <= 0 && _lastTierCollected <= _machineProgress.getTier();
}

void CollectionUserSymbolProgress::addPrize(bool awardCoins) {
    // Keeps the machine's progress alive, and this symbol within it, in case a listener drops the
    // last other pointer.
    const auto owner = sharedFrom(&_machineProgress);
    // Read before the count goes up, so 1 means that this prize completes the set.
    const int needed = getNumPrizesTillSetComplete();
    if (needed > 0) {
        ++_numPrizes;
        signalProgress.dispatch(*this);
        if (needed == 1) signalSetComplete.dispatch(*this);
    } else if (awardCoins && Core::userData) {
        Core::userData->getPlayerData().getCoins()->add(static_cast<double>(owner->getPrizePotValue()));
    }
    signalPrizeAdded.dispatch(*this);
}

void CollectionUserSymbolProgress::collect() {
    if (!isAwaitingCollection()) return;
    // Marked before the event goes out, so a repeated call ends at the check above. At tier 2 the
    // mark becomes 3.
    _lastTierCollected = _machineProgress.getTier() + 1;
    Core::eventBus->dispatchEvent(
        prizes::events::CollectUserSymbolEvent(_machineProgress.getSymbolProgress(_symbolId)));
}

void CollectionUserSymbolProgress::undoCollect() {
    // At tier 2 a mark of 3 falls back to 2, and the set awaits collection again. If the tier has
    // already risen to 3, the mark stays.
    _lastTierCollected = std::min(_lastTierCollected, _machineProgress.getTier());
    signalProgress.dispatch(*this);
}

}  // namespace client::data
