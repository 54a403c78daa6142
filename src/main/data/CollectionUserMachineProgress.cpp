/*
 * Follows the collection of one machine: it owns the progress of each symbol, passes their signals
 * on as its own, and decides when the tier rises. A symbol's signalCollect leads to
 * checkTierComplete(), which waits until no symbol is left uncollected. Then either the tier
 * dialog is requested through the event bus, with tierUp() left to whoever pays the reward, or the
 * tier rises at once. The symbols read the present tier and set range back from here, so a change
 * of _lastTierCollected shifts the state of them all.
 */
#include "main/data/CollectionUserMachineProgress.h"

#include "main/Core.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/data/Record.h"
#include "main/net/GameRequestManager.h"
#include "main/prizes/events/TierRewardEvent.h"

namespace client::data {

// A negative tier is raised to 0, since the set ranges are counted from there.
CollectionUserMachineProgress::CollectionUserMachineProgress(const CollectionData& collections,
                                                             std::shared_ptr<PlayableMachineThemeData> machine,
                                                             const Value& record)
    : _collections(collections), _slotsData(std::move(machine)), _lastTierCollected(std::max(0, toInt(record["ltc"]))) {
    for (const auto& [key, symbol] : record["symbols"].members()) {
        const int id = base::number::toInt32(key);
        _symbolsProgress.try_emplace(id, *this, id, symbol);
    }
    // Adds the machine's symbols that the record lacks. try_emplace leaves an entry that is
    // already there untouched, so recorded prizes are not lost.
    for (const int id : _slotsData->getPrizeSymbolList()) _symbolsProgress.try_emplace(id, *this, id, Value());
}

void CollectionUserMachineProgress::setUp() {
    for (auto& [id, symbol] : _symbolsProgress) {
        symbol.signalProgress.add(this, [this] { signalProgress.dispatch(*this); });
        symbol.signalPrizeAdded.add(this, [this] { signalPrizeAdded.dispatch(*this); });
        symbol.signalSetComplete.add(this,
                                     [this](CollectionUserSymbolProgress& full) { signalSetComplete.dispatch(full); });
        symbol.signalCollect.add(this, &CollectionUserMachineProgress::checkTierComplete);
    }
}

int CollectionUserMachineProgress::getMachineId() const {
    return _slotsData->getId();
}

std::shared_ptr<CollectionUserSymbolProgress> CollectionUserMachineProgress::getSymbolProgress(int symbolId) {
    const auto found = _symbolsProgress.find(symbolId);
    if (found == _symbolsProgress.end()) return nullptr;
    // The pointer shares ownership of this whole object but points at the symbol in its map. A
    // holder thus keeps the machine's progress alive, and with it the reference that the symbol
    // has to it.
    return {shared_from_this(), &found->second};
}

// Prizes beyond the end of the set do not count. For a set from 10 to 30 and three symbols with
// 15, 30 and 35 prizes, it is (5 + 20 + 20) / 60 = 0.75.
double CollectionUserMachineProgress::getTierProgress() const {
    const auto [start, end] = getSetRange();
    const double needed = static_cast<double>(end - start) * _slotsData->getNumberofSymbols();
    if (needed <= 0) return 0;
    double held = 0;
    for (const auto& [id, symbol] : _symbolsProgress) {
        held += static_cast<double>(std::min<std::int64_t>(end, symbol.numPrizes()) - start);
    }
    return std::clamp(held / needed, 0.0, 1.0);
}

int CollectionUserMachineProgress::countSymbols(const auto& matches) const {
    return static_cast<int>(
        std::ranges::count_if(_symbolsProgress, [&](const auto& entry) { return matches(entry.second); }));
}

// A symbol that is not in the map counts as needing prizes.
bool CollectionUserMachineProgress::needsPrizes(int symbolId) const {
    const auto found = _symbolsProgress.find(symbolId);
    return found == _symbolsProgress.end() || found->second.getNumPrizesTillSetComplete() > 0;
}

int CollectionUserMachineProgress::getNumCompletedSymbols() const {
    return countSymbols([](const auto& symbol) { return symbol.getNumPrizesTillSetComplete() == 0; });
}

bool CollectionUserMachineProgress::hasCoinRewardsToCollect() const {
    return countSymbols([](const auto& symbol) { return symbol.isAwaitingCollection(); }) > 0;
}

// A collected symbol stands one above the machine's tier: at tier 2, each must have reached 3.
bool CollectionUserMachineProgress::hasCollectedAllSymbols() const {
    return countSymbols([this](const auto& symbol) { return symbol.lastTierCollected() <= getTier(); }) == 0;
}

bool CollectionUserMachineProgress::hasTierRewardToCollect() const {
    return hasCollectedAllSymbols() && getTier() < _collections.getNumTiers();
}

void CollectionUserMachineProgress::checkTierComplete() {
    if (!hasCollectedAllSymbols()) return;
    // This must come before the tier rises, as the set range moves with it. In a set from 10 to
    // 30, a further prize for a symbol with 30 pays coins now, but would count towards the next
    // set afterwards.
    Core::collectionUserProgress->awardAllPendingPrizes();  // the server has counted them to this tier
    // With two tiers, the dialog opens at tiers 0 and 1; from tier 2 on, the request is sent and
    // the tier rises directly.
    if (hasTierRewardToCollect()) return openTierCompleteDialog();
    Core::gameRequestManager->sendEach("collectTierReward", {{"sm", getMachineId()}});
    tierUp();
}

void CollectionUserMachineProgress::openTierCompleteDialog() {
    Core::eventBus->dispatchEvent(prizes::events::TierRewardEvent(sharedFrom(this)));
}

void CollectionUserMachineProgress::tierUp() {
    // Raised before the signal, so that listeners already read the new tier and its range.
    ++_lastTierCollected;
    signalTierComplete.dispatch(*this);
}

}  // namespace client::data
