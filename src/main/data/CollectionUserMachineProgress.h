#pragma once
#include "Vocabulary.h"
#include "main/data/CollectionData.h"
#include "main/data/CollectionUserSymbolProgress.h"

namespace client::data {

// The player's prize collection of one machine. When the set of every symbol has been collected, it rises by a tier.
class CollectionUserMachineProgress : public Object {
public:
    using Changed = Signal<CollectionUserMachineProgress&>;

    CollectionUserMachineProgress(const CollectionData& collections, std::shared_ptr<PlayableMachineThemeData> machine,
                                  const Value& record);

    int getMachineId() const;
    const std::shared_ptr<PlayableMachineThemeData>& getSlotThemeData() const { return _slotsData; }
    std::shared_ptr<CollectionUserSymbolProgress> getSymbolProgress(int symbolId);  // null: it has no such symbol

    int getTier() const { return _lastTierCollected; }  // grows on past the last that has a reward
    int getNormalisedTier() const { return std::min(_lastTierCollected, _collections.getNumTiers()); }
    int getNextTier() const { return std::min(getNormalisedTier() + 1, _collections.getNumTiers()); }
    CollectionData::SetRange getSetRange() const { return _collections.getSetRange(_lastTierCollected); }
    std::int64_t getPrizePotValue() const { return _collections.getTotalPrizePotValue(getNextTier()); }
    double getTierProgress() const;  // 0 to 1

    bool needsPrizes(int symbolId) const;  // to complete its present set
    int getNumCompletedSymbols() const;
    bool hasCoinRewardsToCollect() const;
    bool hasCollectedAllSymbols() const;
    bool hasTierRewardToCollect() const;

    void checkTierComplete();  // once all sets are collected: the tier's dialog, or past the last tier a silent step up
    void openTierCompleteDialog();
    void tierUp();  // after the tier's coins are paid

    Changed signalProgress;
    Changed signalPrizeAdded;
    Changed signalTierComplete;
    Signal<CollectionUserSymbolProgress&> signalSetComplete;

protected:
    void setUp() override;

private:
    int countSymbols(const auto& matches) const;

    const CollectionData& _collections;
    const std::shared_ptr<PlayableMachineThemeData> _slotsData;
    std::map<int, CollectionUserSymbolProgress> _symbolsProgress;
    int _lastTierCollected;
};

}  // namespace client::data
