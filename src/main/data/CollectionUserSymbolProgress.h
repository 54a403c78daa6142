#pragma once
#include "Vocabulary.h"

namespace client::data {

class CollectionUserMachineProgress;

// The prizes that the player has of one symbol of a machine. Whoever holds it holds that machine's progress with it.
class CollectionUserSymbolProgress {
public:
    using Changed = Signal<CollectionUserSymbolProgress&>;

    CollectionUserSymbolProgress(CollectionUserMachineProgress& machineProgress, int symbolId, const Value& record);

    int symbolId() const { return _symbolId; }
    CollectionUserMachineProgress& machineProgress() const { return _machineProgress; }
    int numPrizes() const { return _numPrizes; }                  // of all tiers together
    int lastTierCollected() const { return _lastTierCollected; }  // 0: no set ever

    int getNumPrizesThisSet() const;
    int getNumPrizesTillSetComplete() const;  // may be below 0
    bool isAwaitingCollection() const;        // the set is complete, its reward not yet asked for

    void addPrize(bool awardCoins);  // one too many for the set is not counted; it is worth coins instead
    void collect();
    void undoCollect();  // its reward did not come

    Changed signalProgress;
    Changed signalSetComplete;
    Changed signalPrizeAdded;  // counted or not
    Changed signalCollect;     // dispatched by whoever has paid the set's reward

private:
    CollectionUserMachineProgress& _machineProgress;
    const int _symbolId;
    int _numPrizes;
    int _lastTierCollected;
};

}  // namespace client::data
