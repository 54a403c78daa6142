#pragma once
#include "Vocabulary.h"

namespace client::data {

struct CollectionTierData {
    int tierNumber = 0;
    int numPrizes = 0;      // that each symbol needs in this tier
    int runningPrizes = 0;  // and in all tiers up to its end
    std::int64_t coinRewards = 0;
    std::int64_t tierCompletionShareCoins = 0;
    std::int64_t setCompletionShareCoins = 0;
    std::int64_t askForPrizeCost = 0;
    std::int64_t prizePotValue = 0;  // paid for a prize whose set is full
};

// As the server tells it. Some of these names are given, and nobody reads them.
struct CollectionMysteryPackData {
    int tierID = 0;
    int numSymbols = 0;
    std::optional<double> price;
    Value fbcCurrencyConversions;
};

// The tiers that a machine's prize collection climbs. Past the last one, sets go on at its size, without a reward.
class CollectionData {
public:
    // The prizes that a symbol has at the start of a set, and at its end.
    struct SetRange {
        std::int64_t start;
        std::int64_t end;
    };

    void initData(const Value& collections);

    int getNumTiers() const { return static_cast<int>(_tiers.size()) - 1; }
    const std::vector<CollectionTierData>& tiers() const { return _tiers; }  // by number; the first is all 0
    const CollectionTierData& getTier(int tierNumber) const;                 // or the nearest that there is
    int getTotalPrizesNeeded() const { return _tiers.back().runningPrizes; }
    std::int64_t getTotalPrizePotValue(int tierId) const { return getTier(tierId).prizePotValue; }
    SetRange getSetRange(int tiersCollected) const;

    const std::vector<CollectionMysteryPackData>& mysteryPacks() const { return _mysteryPacks; }
    bool allowAsking() const { return _allowAsking; }

    static constexpr bool enabled = true;

private:
    std::vector<CollectionTierData> _tiers{1};
    std::vector<CollectionMysteryPackData> _mysteryPacks;
    bool _allowAsking = false;
};

}  // namespace client::data
